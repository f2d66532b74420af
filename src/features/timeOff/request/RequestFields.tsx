/*
 * Draws the fields of a request for time off or, with `isCashOut`, of one for money alone. The
 * values live in `form`: most fields report through `change`, while the dates come from a dialog
 * of their own and go back through `setDates`. The chosen reason drives the rest, as the balances
 * shown, the earliest day and the offer of a cash-out depend on it.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { NextDialog } from '../../../ui/dialogs/NextDialog';
import { useOwnDialog } from '../../../ui/dialogs/useOwnDialog';
import type { SelectOption } from '../../../ui/forms/OptionField';
import { OptionSelect } from '../../../ui/forms/OptionSelect';
import { PickerTextField } from '../../../ui/forms/PickerTextField';
import { StyledTextField } from '../../../ui/forms/StyledTextField';
import { CalendarIcon } from '../../../ui/icons/CalendarIcon';
import { describeDates } from '../dates/timeOffDates';
import { CashOutAmountField } from './CashOutAmountField';
import { CashOutFields } from './CashOutFields';
import { GroupBalances } from './GroupBalances';
import type { useTimeOffRequestForm } from './useTimeOffRequestForm';

interface RequestFieldsProps {
  form: ReturnType<typeof useTimeOffRequestForm>;
  isCashOut: boolean;
  /**
   * The `value` of the chosen option becomes `timeOffReasonId`. For a group of balances, that is
   * the id of a reason type, such as `type-vacation`.
   */
  reasons: SelectOption[];
}

export function RequestFields({ form, isCashOut, reasons }: RequestFieldsProps) {
  const { t } = useTexts('timeOff');
  const { values, change, dates, reason } = form;
  const openDialog = useOwnDialog();
  // Goes both to the call that opens the dialog and to `NextDialog`, so that the two agree on
  // dates and reason.
  const datesProps = { dates, timeOffReasonId: values.timeOffReasonId };

  async function pickDates() {
    const picked = await openDialog(loadDatesDialog, datesProps);
    // Going back closes the dialog without dates; the form then keeps those it has.
    if (picked) form.setDates(picked);
  }

  // A cleared choice of reason arrives as undefined and is stored as an empty text, which also
  // disables the amount of a plain cash-out. `CashOutFields` disappears when the new reason allows
  // no cash-out, but its values stay in the form.
  return (
    <Fields>
      <OptionSelect
        fullWidth
        label={t('new-request-type-header-label')}
        placeholder={t('new-request-type-select-placeholder')}
        options={reasons}
        value={values.timeOffReasonId}
        onChange={(timeOffReasonId = '') => change({ timeOffReasonId })}
      />
      <GroupBalances {...reason} />
      <StyledTextField
        multiline
        rows={4}
        label={t('new-request-reason-header-label')}
        placeholder={t('new-request-reason-input-placeholder')}
        value={values.explanation}
        onChange={(event) => change({ explanation: event.target.value })}
      />
      {isCashOut ? (
        <CashOutAmountField
          label={t('request-time-off-form-add-hours')}
          disabled={!values.timeOffReasonId}
          value={values.cashOutAmount}
          onChange={(cashOutAmount) => change({ cashOutAmount })}
        />
      ) : (
        <>
          <PickerTextField
            label={t('new-request-dates-header-label')}
            placeholder={t('new-request-dates-button-placeholder')}
            text={describeDates(dates)}
            error={form.lacksDates}
            helperText={form.lacksDates && t('onboard:account-creation.field-required')}
            icon={<CalendarIcon />}
            open={pickDates}
          />
          <NextDialog load={loadDatesDialog} props={datesProps} />
        </>
      )}
      {!isCashOut && reason.canCashOut && <CashOutFields {...values} change={change} />}
    </Fields>
  );
}

/**
 * The import loads the dialog's code only when it is asked for, and later calls reuse the loaded
 * module. Defined outside the component, the function stays the same from one render to the next.
 */
const loadDatesDialog = async () => (await import('../dates/TimeOffDatesDialog')).TimeOffDatesDialog;

const Fields = styled.div({ display: 'grid', gap: 20, '& .MuiInput-root': { minHeight: 44 } });
