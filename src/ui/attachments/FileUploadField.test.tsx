import { useForm } from 'react-hook-form';
import { beforeAll, expect, test, vi } from 'vitest';
import { userEvent } from 'vitest/browser';
import { render } from 'vitest-browser-react';
import { holdBack } from '../../../dev/api/holdBack';
import { rest } from '../../../dev/api/rest';
import { startStandInApi } from '../../../dev/api/testApi';
import { createApiClient } from '../../core/rest/createApiClient';
import { AppContext, type AppContextValue } from '../../core/session/AppContext';
import { startTexts } from '../../i18n/startTexts';
import { ThemeProviders } from '../theme/ThemeProviders';
import { FileUploadField } from './FileUploadField';
import type { UploadedFile } from './uploadedFiles';

/**
 * `t: String` hands back the key itself, and a 401 has no effect here.
 */
const quietApi = createApiClient(() => ({}), { on401: () => {}, t: String });
/**
 * Two dots in the name: only the last part counts as extension, so the list shows "shift.plan".
 */
const shift = new File(['12345'], 'shift.plan.pdf', { type: 'application/pdf' });
const beach = new File(['123'], 'beach.jpg', { type: 'image/jpeg' });

// The tests look for English sentences, so the texts must be there before the first render.
beforeAll(() => startTexts());

test('a second choice while the first one uploads loses neither, and a file removed meanwhile stays away', async () => {
  const standIn = startStandInApi();
  const { held, release } = holdBack();
  let signatures = 0;
  standIn.override(
    rest.post('media/sign', async () => {
      signatures += 1;
      // Holds only the first signing, so the second file can overtake it.
      if (signatures === 1) await held;
      return undefined;
    }),
  );
  const setLoading = vi.fn();
  const screen = await render(<AttachmentForm setLoading={setLoading} />);
  const input = screen.getByLabelText('Add files');
  await userEvent.upload(input, shift);
  // The second choice must wait until the first has asked for its signature; otherwise `beach`
  // might be the one held back.
  await expect.poll(() => signatures).toBe(1);
  await userEvent.upload(input, beach);
  await expect.element(screen.getByRole('list')).toHaveTextContent('old beach');
  await screen.getByRole('button', { name: 'Remove the first' }).click();
  // Anchored at both ends, since a plain "beach" would also match "old beach".
  await expect.element(screen.getByRole('list')).toHaveTextContent(/^beach$/);
  release();
  // `shift` was chosen first but arrives last, so it stands last. It must be added to the list as
  // it is now: the list from the time of its choice would bring "old" back.
  await expect.element(screen.getByRole('list')).toHaveTextContent(/^beach shift.plan$/);
  // Only the last call says false: when `beach` is done, `shift` is still on its way and the form
  // stays covered.
  expect(setLoading.mock.calls.flat()).toEqual([true, true, true, false]);
});

// With a limit of 3 and "old" in place, two of three pictures fit. A forbidden file doesn't keep
// its neighbour out. The limit of 0.01 MB is 10,000 bytes, so 10,001 is one too many.
test.each([
  {
    fault: 'too many',
    files: [beach, beach, beach],
    props: { maxAttachmentsAmount: 3 },
    shown: 'old beach beach',
  },
  {
    fault: 'forbidden',
    files: [beach, new File(['#'], 'a.sh', { type: 'text/x-sh' })],
    shown: 'old beach',
    error: 'a.sh: Forbidden file type cannot be uploaded',
  },
  {
    fault: 'too big',
    files: [new File(['1'.repeat(10_001)], 'plan.pdf', { type: 'application/pdf' })],
    props: { maxFileSizeMb: 0.01 },
    error: 'File size is too big. Maximum file size 0.01MB',
  },
  {
    fault: 'refused',
    files: [shift],
    conditions: ['500@media/v1_1' as const],
    error: 'File cannot be uploaded',
  },
])('files that are $fault', async ({ fault, files, props, conditions = [], shown = 'old', error = '' }) => {
  startStandInApi().conditions = conditions;
  const showSnackbar = vi.fn();
  const screen = await render(<AttachmentForm {...props} showSnackbar={showSnackbar} />);
  await userEvent.upload(screen.getByLabelText('Add files'), files);
  await expect.element(screen.getByRole('alert')).toHaveTextContent(error);
  await expect.element(screen.getByRole('list')).toHaveTextContent(shown);
  // Too many files are reported by the snackbar, the other faults by the alert.
  expect(showSnackbar).toHaveBeenCalledTimes(fault === 'too many' ? 1 : 0);

  // Starts again without the condition, for a good choice afterwards has to clear the old error.
  startStandInApi();
  await userEvent.upload(screen.getByLabelText('Add files'), beach);
  await expect.element(screen.getByRole('alert')).toBeEmptyDOMElement();
});

test('a private video is signed and sent as such', async () => {
  const standIn = startStandInApi();
  const screen = await render(<AttachmentForm isPrivateFile />);
  const video = new File(['123'], 'a.mov', { type: 'video/quicktime' });
  await userEvent.upload(screen.getByLabelText('Add files'), video);
  await expect.element(screen.getByRole('list')).toHaveTextContent('old a');
  // The order matters: the signature is fetched before the file is sent.
  const [sign, upload] = standIn.requests;
  expect(sign?.body).toEqual({ data: { type: 'private', format: 'mp4' } });
  expect(upload?.path).toMatch(/\/video\/upload$/);
  // The pattern spans several lines of the form body and expects `format` before `type`. Both
  // repeat what was signed.
  expect(upload?.body).toMatch(/name="format"\s+mp4[\s\S]+name="type"\s+private/);
});

type FieldProps = Parameters<typeof FileUploadField<{ attachedFiles: Partial<UploadedFile>[] }>>[0];

/**
 * The caller's props come first, so none of them can replace the form or the field name that the
 * list and the alert read.
 */
function AttachmentForm(props: Partial<FieldProps>) {
  const form = useForm({
    defaultValues: { attachedFiles: [{ original_filename: 'old' }] as Partial<UploadedFile>[] },
  });
  const files = form.watch('attachedFiles');
  return (
    <AppContext value={{ quietApi } as AppContextValue}>
      <ThemeProviders>
        <FileUploadField {...props} uploadSource="attachedFiles" form={form}>
          Add files
        </FileUploadField>
        <button type="button" onClick={() => form.setValue('attachedFiles', files.slice(1))}>
          Remove the first
        </button>
        <ul>{files.map((file) => `${file.original_filename} `)}</ul>
        <p role="alert">{form.formState.errors.attachedFiles?.message}</p>
      </ThemeProviders>
    </AppContext>
  );
}
