import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { LoadingActionButton } from '../../../ui/buttons/LoadingActionButton';
import { FormErrorText } from '../../../ui/feedback/FormErrorText';
import { ListItems } from '../../../ui/feedback/ListItems';
import type { AttestationConfig } from '../../timekeeping/api/settingsCalls';
import type { PendingAttestation } from '../api/payPeriodCalls';
import { TimesheetCard } from '../cards/TimesheetCard';
import { formatAttestationDay, PendingAttestationDay } from './PendingAttestationDay';

interface AutoAttestationViewProps {
  config?: AttestationConfig;
  attestations: PendingAttestation[];
  isSending: boolean;
  failure?: string;
  attest: () => void;
  postpone: () => void;
}

/** All days that the worker has yet to attest, and the button that does so with one tap. */
export function AutoAttestationView({
  config,
  attestations,
  isSending,
  failure,
  attest,
  postpone,
}: AutoAttestationViewProps) {
  const { t } = useTexts('timesheet');
  const [first] = attestations;
  return (
    <Page>
      <Heading>
        {t('auto-attest-header', {
          amount: attestations.length,
          date: first && formatAttestationDay(first),
        })}
      </Heading>
      <Days>
        <ListItems items={attestations} keyOf={({ timesheetId }) => timesheetId}>
          {(attestation) => <PendingAttestationDay attestation={attestation} />}
        </ListItems>
      </Days>
      {config?.autoAttestationLegalTextMessage && (
        <TimesheetCard scrollable maxHeight={80}>
          {config.autoAttestationLegalTextMessage}
        </TimesheetCard>
      )}
      <FormErrorText error={{ message: failure }} />
      <LoadingActionButton
        block
        variant="contained"
        color="primary"
        shape="round"
        loading={isSending}
        onClick={attest}
      >
        {config?.autoAttestationButtonTextMessage || t('day-btn-label-attest')}
      </LoadingActionButton>
      {failure && (
        <LoadingActionButton block variant="outlined" shape="round" onClick={postpone}>
          {t('global:close')}
        </LoadingActionButton>
      )}
    </Page>
  );
}

const Page = styled.main({
  display: 'flex',
  flexDirection: 'column',
  gap: 10,
  height: '100%',
  padding: 16,
  background: '#f5f5f9',
  fontSize: '1rem',
});

const Heading = styled.h1({ margin: 0, fontSize: '1rem', fontWeight: 500, textAlign: 'center' });

const Days = styled.div({
  flex: 1,
  minHeight: 120,
  padding: 10,
  border: '1px solid #e4e6e8',
  borderRadius: 4,
  background: '#fff',
  overflow: 'auto',
});
