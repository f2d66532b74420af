/*
 * Renders attachments in two ways: with fixed sample data whose remove handlers do nothing, and as
 * a working form that keeps its own list. The exported record maps an exhibit name to a function
 * that draws it. In the form, react-hook-form holds the uploaded files. The upload field gets the
 * form object, and the component watches the same field to list what it holds.
 */
import { useForm } from 'react-hook-form';
import { AttachedFilesPreview } from '../../../src/ui/attachments/AttachedFilesPreview';
import { AttachmentBox } from '../../../src/ui/attachments/AttachmentBox';
import { FileUploadField } from '../../../src/ui/attachments/FileUploadField';
import type { UploadedFile } from '../../../src/ui/attachments/uploadedFiles';
import { FormErrorText } from '../../../src/ui/feedback/FormErrorText';
import { formatFileSize } from '../../../src/ui/text/formatFileSize';
import { drawPicture } from '../../records/drawPicture';
import { Row } from './Row';

/**
 * The entries double as React keys, so an extension may be listed only once. They are passed on
 * exactly as written, which puts the upper-case JPG beside lower-case ones.
 */
const EXTENSIONS = ['pdf', 'JPG', 'mp4', 'zip', 'html', 'mp3', 'pptx', 'xlsx', 'psd'];

/**
 * Built once when the module loads, so both previews below receive the same File objects. The long
 * name of the last one shows how a preview copes with text that may not fit.
 */
const FILES = [
  new File([drawPicture('Beach')], 'beach.svg', { type: 'image/svg+xml' }),
  new File([drawPicture('Harbor')], 'harbor.svg', { type: 'image/svg+xml' }),
  new File(['%PDF'], 'The schedule of the summer season, last version.pdf', { type: 'application/pdf' }),
];

/**
 * AttachmentForm can be named here before its definition because function declarations are
 * hoisted; as a const arrow function it would throw while the module loads.
 */
export const exhibits = {
  AttachmentBox: () => (
    <>
      <Row>
        {EXTENSIONS.map((type) => (
          <AttachmentBox
            key={type}
            type={type}
            name="Safety at the fryer"
            size="1.2"
            url="/tavrin/media/a.svg"
          />
        ))}
      </Row>
      <AttachmentBox type="pdf" name="The schedule of the summer season" size="0.4" onRemove={() => {}} />
    </>
  ),
  AttachedFilesPreview: () => (
    <>
      <AttachedFilesPreview files={FILES} onRemove={() => {}} />
      <AttachedFilesPreview files={FILES} onRemove={() => {}} inline={false} allAsAttached />
    </>
  ),
  FileUploadField: AttachmentForm,
};

function AttachmentForm() {
  // The cast gives the empty list its element type. Without it the inferred type would not
  // describe the file fields read below.
  const form = useForm({
    defaultValues: { attachedFiles: [] as UploadedFile[] },
  });
  // Watching subscribes this component to the field, so it renders again when the list changes, be
  // it through an upload or through the remove button. That button stores a new array from
  // slice(1): of three files the second and third stay, and at zero files the button itself goes.
  const files = form.watch('attachedFiles');
  return (
    <>
      <FileUploadField uploadSource="attachedFiles" form={form} maxAttachmentsAmount={3}>
        <span style={{ display: 'inline-block', padding: 12, border: '1px dashed' }}>Add up to 3 files</span>
      </FileUploadField>
      <FormErrorText error={form.formState.errors.attachedFiles as { message?: string }} />
      {files.map((file) => (
        <AttachmentBox
          key={file.asset_id}
          type={file.fileType}
          name={file.original_filename}
          size={formatFileSize(file.bytes)}
          url={file.secure_url}
          mimeType={`${file.resource_type}/${file.format}`}
          isChat
        />
      ))}
      {files.length > 0 && (
        <button type="button" onClick={() => form.setValue('attachedFiles', files.slice(1))}>
          Remove the first
        </button>
      )}
    </>
  );
}
