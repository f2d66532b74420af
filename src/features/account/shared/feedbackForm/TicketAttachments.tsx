/*
 * Lets people add files to the ticket and take them out again. The list lives in the form's
 * `attachments` value, which `FileUploadField` receives through `control` and `remove` replaces
 * with a filtered copy. Errors from adding a file take a different path, into local state, and are
 * shown in place of the size hint.
 */
import styled from '@emotion/styled';
import { useState } from 'react';
import type { UseFormReturn } from 'react-hook-form';
import { useTexts } from '../../../../i18n/useTexts';
import { AttachedFilesPreview } from '../../../../ui/attachments/AttachedFilesPreview';
import { FileUploadField } from '../../../../ui/attachments/FileUploadField';
import { FormErrorText } from '../../../../ui/feedback/FormErrorText';
import { AddIcon } from '../../../../ui/icons/AddIcon';
import type { TicketFields } from './useCreateSupportTicket';

/**
 * The sixth file of a selection is left out, while the first five stay.
 */
const MAX_FILES = 5;
/**
 * Used for the check and for the hint, so the text names the limit that is applied.
 */
const MAX_FILE_SIZE_MB = 10;

/** Pictures and other files that show the trouble. They are sent with the ticket, not before. */
export function TicketAttachments({ form }: { form: UseFormReturn<TicketFields> }) {
  const { t } = useTexts('feedbackForm');
  // `watch` renders this component again on each change of the list, which keeps the count and the
  // preview current.
  const files = form.watch('attachments');
  // Kept apart from the form's errors: a file that could not be added keeps nobody from sending the rest.
  const [error, setError] = useState<{ message: string }>();
  // Compares the files, not their names: phones give many photos the same one.
  const remove = (removed: File) =>
    form.setValue(
      'attachments',
      files.filter((file) => file !== removed),
      { shouldDirty: true },
    );
  return (
    <section>
      <Heading>{t('attachments')}</Heading>
      <UploadArea>
        <FileUploadField
          form={{
            control: form.control,
            // Stands in for the form's own `setError`. The field name is dropped, as there is one
            // field here. An error without a message still counts as one, because the object
            // itself is checked.
            setError: (_name, { message = '' }) => setError({ message }),
            // Brings the size hint back.
            clearErrors: () => setError(undefined),
          }}
          uploadSource="attachments"
          rawFiles
          maxAttachmentsAmount={MAX_FILES}
          maxFileSizeMb={MAX_FILE_SIZE_MB}
        >
          <UploadBox>
            <AddIcon />
            {t('upload')}
          </UploadBox>
        </FileUploadField>
      </UploadArea>
      {error ? (
        <FormErrorText error={error} />
      ) : (
        <Hint>{t('max-size-label', { count: MAX_FILE_SIZE_MB })}</Hint>
      )}
      {files.length > 0 && (
        <>
          <FilesHeading>{t('uploaded-files-x', { count: files.length })}</FilesHeading>
          <AttachedFilesPreview files={files} onRemove={remove} inline={false} allAsAttached />
        </>
      )}
    </section>
  );
}

const Heading = styled.h2(({ theme }) => ({
  margin: '0 0 8px',
  color: theme.colors.title,
  fontSize: '0.875rem',
  fontWeight: 500,
}));

/**
 * Must stay below `Heading`, which it extends while the module loads. Its top margin overrides the
 * zero in the inherited shorthand.
 */
const FilesHeading = styled(Heading)(({ theme }) => ({
  marginBlockStart: 16,
  paddingBlockEnd: 8,
  borderBlockEnd: `1px solid ${theme.colors.divider}`,
}));

/**
 * Fades the upload label while it contains a disabled control.
 */
const UploadArea = styled.div({ label: { display: 'block' }, 'label:has(:disabled)': { opacity: 0.7 } });

const UploadBox = styled.span(({ theme }) => ({
  ...theme.flexCenter,
  gap: 8,
  minHeight: 64,
  border: `1px dashed ${theme.colors.primary}`,
  borderRadius: 6,
  color: theme.colors.primary,
  fontSize: '0.875rem',
}));

const Hint = styled.p(({ theme }) => ({
  margin: '8px 0 0',
  color: theme.colors.historyRecordDescription,
  fontSize: '0.75rem',
}));
