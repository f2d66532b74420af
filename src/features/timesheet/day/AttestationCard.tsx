/*
 * Draws the card on which a worker answers for the day's hours. It keeps no state: the
 * `attestation` object brings the status, texts and any failure, and the status picks between the
 * question and the two outcomes. Attesting goes straight to that object, while rejecting and
 * changing go through callbacks, because the parent also has to open a sheet for them. A failure
 * shows below whichever content is in view.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { IconButton } from '../../../ui/buttons/IconButton';
import { LoadingActionButton } from '../../../ui/buttons/LoadingActionButton';
import { FormErrorText } from '../../../ui/feedback/FormErrorText';
import { escapeHtml } from '../../../ui/html/escapeHtml';
import { SafeHtml } from '../../../ui/html/SafeHtml';
import { TimesheetCard, TimesheetCardColor } from '../cards/TimesheetCard';
import { TimesheetSpinner } from '../cards/TimesheetSpinner';
import { ErrorRingsIcon, MoreVerticalIcon, PendingIllustration, SuccessRingsIcon } from './attestationIcons';
import type { Attestation } from './useAttestation';

interface AttestationCardProps {
  attestation: Attestation;
  reject: () => void;
  openChange: () => void;
}

/** Asks the worker to attest or reject the day's hours, and then shows what they have said. */
export function AttestationCard({ attestation, reject, openChange }: AttestationCardProps) {
  const { t } = useTexts('timesheet');
  return (
    <TimesheetCard color={TimesheetCardColor.Attest}>
      <Content>
        {attestation.isChangeable && (
          <Corner aria-label={t('global:more-options')} onClick={openChange}>
            <MoreVerticalIcon />
          </Corner>
        )}
        <Answer attestation={attestation} reject={reject} />
        <FormErrorText error={{ message: attestation.failure }} />
      </Content>
    </TimesheetCard>
  );
}

function Answer({ attestation, reject }: Omit<AttestationCardProps, 'openChange'>) {
  const { t } = useTexts('timesheet');
  // The order of the checks matters: loading comes first, so a status already held doesn't show
  // meanwhile.
  const { status, isLoading, legalText, attestLabel, rejectLabel } = attestation;
  if (isLoading) return <TimesheetSpinner height={120} />;
  if (status === 'Confirm') {
    // The role lets a screen reader announce the outcome when it takes the place of the question.
    return (
      <Outcome role="status">
        <SuccessRingsIcon />
        {t('message-attestation-attested')}
      </Outcome>
    );
  }
  if (status === 'Decline') {
    return (
      <Outcome role="status">
        <ErrorRingsIcon />
        {t('message-attestation-rejected')}
      </Outcome>
    );
  }
  // Reached with each status other than the two above, so "Skipped" or none at all asks the
  // question again. The legal text scrolls in a card of limited height, which keeps the buttons
  // near. The label is escaped because the note is HTML, where a `<` in it would count as markup.
  return (
    <>
      <PendingIllustration />
      {t('message-attestation-pending-first')}
      {legalText && (
        <TimesheetCard scrollable color={TimesheetCardColor.Text}>
          {legalText}
        </TimesheetCard>
      )}
      <LoadingActionButton
        block
        variant="contained"
        color="primary"
        shape="round"
        onClick={attestation.attest}
      >
        {attestLabel}
      </LoadingActionButton>
      <LoadingActionButton block variant="outlined" color="error" shape="round" onClick={reject}>
        {rejectLabel}
      </LoadingActionButton>
      <Note html={t('attest-clicking-note', { state: escapeHtml(attestLabel) })} profile="document" />
    </>
  );
}

const Outcome = styled.div({
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  gap: 12,
  textAlign: 'center',
});

/**
 * The relative position makes this box the anchor of `Corner`; the column layout comes from
 * `Outcome`.
 */
const Content = styled(Outcome)({ position: 'relative', padding: 16 });

const Corner = styled(IconButton)({ position: 'absolute', top: 0, insetInlineEnd: 0 });

const Note = styled(SafeHtml)({ fontSize: '0.75rem' });
