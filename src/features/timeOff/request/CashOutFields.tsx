/*
 * Offers a cash-out on top of time off: a switch and, while it is on, a field for the hours. It
 * keeps no state, so both controls report through `change` and show what comes back in the props.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { IosSwitch } from '../../../ui/controls/IosSwitch';
import type { TimeOffRequestValues } from './buildTimeOffRequest';
import { CashOutAmountField } from './CashOutAmountField';

interface CashOutFieldsProps extends TimeOffRequestValues {
  /**
   * Gets only the fields that changed; the caller has to merge them with the rest.
   */
  change: (fields: Partial<TimeOffRequestValues>) => void;
}

/** Hours to be paid out besides the time off. */
export function CashOutFields({ isCashOutEnabled, cashOutAmount, change }: CashOutFieldsProps) {
  const { t } = useTexts('timeOff');
  // Switching off hides the amount but does not empty it, so it is there again after switching on.
  // `buildTimeOffRequest` sends 0 in the meantime.
  return (
    <Section>
      <Banner>{t('request-time-off-cash-out-banner-left')}</Banner>
      <IosSwitch
        label={t('request-time-off-switch-label')}
        checked={isCashOutEnabled}
        onChange={(_, isOn) => change({ isCashOutEnabled: isOn })}
      />
      {isCashOutEnabled && (
        <CashOutAmountField value={cashOutAmount} onChange={(amount) => change({ cashOutAmount: amount })} />
      )}
    </Section>
  );
}

const Section = styled.div({ display: 'grid', gap: 16, justifyItems: 'start' });

const Banner = styled.div(({ theme }) => ({
  width: '100%',
  padding: '10px 12px',
  borderRadius: 5,
  background: '#eaf2fc',
  color: theme.colors.title,
  fontWeight: 500,
}));
