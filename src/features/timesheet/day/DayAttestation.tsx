import styled from '@emotion/styled';
import { useState } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { AttestationCard } from './AttestationCard';
import { ChangeAttestationSheet } from './ChangeAttestationSheet';
import { BlockTitle } from './DayBlock';
import { NoteSheet } from './NoteSheet';
import { type AttestationOptions, useAttestation } from './useAttestation';
import type { TimesheetNote } from './useTimesheetNote';

/** Lets the worker attest or reject the day, with the sheets in which they change or explain their answer. */
export function DayAttestation({ note, ...options }: AttestationOptions & { note: TimesheetNote }) {
  const { t } = useTexts('timesheet');
  const attestation = useAttestation(options);
  const [sheet, setSheet] = useState<'assess' | 'note'>();
  const close = () => setSheet(undefined);

  const { isReady, hasFailed, isOutdated, timesheetIds } = options.day;
  const timesheetId = timesheetIds?.[0];
  // A day without a timesheet has no hours to attest.
  if (isReady && !timesheetId) return null;

  function reject() {
    attestation.reject();
    setSheet('note');
  }

  return (
    <section>
      {/* A day that is out of date doesn't tell whether the worker has attested it meanwhile. */}
      {!hasFailed && !isOutdated && (
        <>
          <BlockTitle>{t('day-card-title-attestation')}</BlockTitle>
          <AttestationCard attestation={attestation} reject={reject} openChange={() => setSheet('assess')} />
          {note.text && <DraftButton onClick={() => setSheet('note')}>{t('day-add-note')}</DraftButton>}
        </>
      )}
      <ChangeAttestationSheet {...{ attestation, close, reject }} isOpen={sheet === 'assess'} />
      {timesheetId && <NoteSheet {...{ note, timesheetId, attestation, close }} isOpen={sheet === 'note'} />}
    </section>
  );
}

/** Leads back to a note that has not been sent. */
const DraftButton = styled(PlainButton)(({ theme }) => ({
  width: '100%',
  minHeight: 44,
  color: theme.colors.primary,
}));
