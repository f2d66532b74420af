import styled from '@emotion/styled';
import { useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { CloseButton } from '../../../ui/buttons/CloseButton';
import { LoadingActionButton } from '../../../ui/buttons/LoadingActionButton';
import { FormErrorText } from '../../../ui/feedback/FormErrorText';
import { BottomSheet } from './BottomSheet';
import type { Attestation } from './useAttestation';
import type { TimesheetNote } from './useTimesheetNote';

interface NoteSheetProps {
  note: TimesheetNote;
  timesheetId: string;
  isOpen: boolean;
  /** The rejection that the note explains: it goes out first. */
  attestation: Attestation;
  close: () => void;
}

/** Asks why the worker rejects the day. It closes once the server has the note. */
export function NoteSheet({ note, timesheetId, isOpen, attestation, close }: NoteSheetProps) {
  const { t } = useTexts('timesheet');

  const [isSubmitting, setIsSubmitting] = useState(false);

  async function submit() {
    setIsSubmitting(true);
    // A note without its rejection would explain nothing: it waits until the server has that.
    const isRejected = !attestation.hasFailedToReject || (await attestation.reject());
    if (isRejected && (note.text === '' || (await note.send(timesheetId)))) close();
    setIsSubmitting(false);
  }

  return (
    <BottomSheet
      isOpen={isOpen}
      title={t('day-add-note')}
      action={<CornerButton onClick={close} />}
      // A tap beside the sheet must not take away what somebody is writing.
      leave={() => note.text === '' && close()}
    >
      <Field
        rows={4}
        aria-label={t('day-add-note')}
        placeholder={t('day-note-placeholder')}
        value={note.text}
        readOnly={isSubmitting}
        onChange={({ target }) => note.write(target.value)}
      />
      <FormErrorText error={{ message: attestation.failure ?? note.failure }} />
      <LoadingActionButton
        block
        variant="outlined"
        shape="round"
        disabled={attestation.isSending}
        loading={isSubmitting}
        onClick={submit}
      >
        {t('day-btn-label-submit')}
      </LoadingActionButton>
    </BottomSheet>
  );
}

const Field = styled.textarea({
  width: '100%',
  padding: 10,
  border: '1px solid #c4cdd5',
  borderRadius: 5,
  fontSize: '0.8125rem',
  resize: 'none',
});

const CornerButton = styled(CloseButton)({ marginBlock: -12, marginInlineEnd: -12 });
