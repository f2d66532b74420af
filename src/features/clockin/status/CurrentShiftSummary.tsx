/*
 * Draws the top of a running shift: the heading with its times and break icons, then the business,
 * the worker's role and, where the rules allow it, a transfer button. The business id of the
 * current shift is the key to the rest, as the business, the role names and colours and the rules
 * are all looked up by it. The component keeps no state of its own, and a tap on transfer goes
 * straight to the given callback.
 */
import styled from '@emotion/styled';
import { use } from 'react';
import { formatTime } from '../../../core/dates/formatDates';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { MealIcon, RestBreakIcon } from '../../timekeeping/shared/clockTypeIcons';
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import { useLocationWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';
import { useClockStatus } from '../clocks/useClockStatus';
import { useCurrentShift } from '../clocks/useCurrentShift';
import { useRules } from '../clocks/useRules';
import { BusinessAvatar } from '../parts/BusinessAvatar';
import { TransferArrowsIcon } from '../parts/clockIcons';
import { StatusChangeRequestedContext } from './StatusChangeRequestedContext';

/** When, where and as what the worker is on the clock, and the way to another place or role. */
export function CurrentShiftSummary({ onTransfer }: { onTransfer: () => void }) {
  const { t } = useTexts('clockIn');
  // StatusButton reads this flag for itself, but the transfer button is a PlainButton and has to
  // be told.
  const isRequested = use(StatusChangeRequestedContext);
  const shift = useCurrentShift();
  const { businessId, role, startDate, endDate } = shift;
  const { isBreak } = useClockStatus();
  const business = useBusinessById(businessId);
  const roles = useLocationWorkerRoles(businessId);
  // Transfer must be switched on, and there must also be a sharing group or a work role to
  // capture. With workTransferEnabled true, another clockInViaOption and enableCaptureWorkRole
  // false, no button is drawn. During a break the button stays in view but is disabled.
  const { workTransferEnabled, clockInViaOption, enableCaptureWorkRole } = useRules(businessId);
  const hasTransfer =
    workTransferEnabled && (clockInViaOption === 'WorkforceSharingGroup' || enableCaptureWorkRole);
  // The times wait for the business because they are formatted in its time zone. Without a start
  // or an end the break icons are left out too, as they share the span. A role without a display
  // name shows as its raw value, and the business name held by the shift goes before that of the
  // business.
  return (
    <Summary>
      <Times>
        <h1>{t('label-shift-in-progress')}</h1>
        {startDate && endDate && !business.isLoading && (
          <span>
            {formatTime(startDate, business.timeZone)}&nbsp;-&nbsp;{formatTime(endDate, business.timeZone)}
            {shift.hasRestBreak && <RestBreakIcon size={14} />}
            {shift.hasMealBreak && <MealIcon size={14} />}
          </span>
        )}
      </Times>
      <Place>
        <BusinessAvatar src={business.photoUrl?.[0]} loading={business.isLoading} />
        <div>
          {role && (
            <strong style={{ color: roles.getColor(role) }}>{roles.getDisplayName(role) ?? role}</strong>
          )}
          <div>{shift.businessDisplayName ?? business.displayName}</div>
        </div>
        {hasTransfer && (
          <TransferButton disabled={isBreak || isRequested} onClick={onTransfer}>
            <TransferArrowsIcon size={18} /> {t('button-label-transfer')}
          </TransferButton>
        )}
      </Place>
    </Summary>
  );
}

const Summary = styled.section({ padding: '12px 16px' });

/**
 * The inherited font makes the h1 look like the times beside it, while it stays a heading for
 * screen readers.
 */
const Times = styled.div(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'space-between',
  gap: '4px 16px',
  color: theme.colors.tableCell,
  fontSize: '0.85rem',
  '& h1': { margin: 0, font: 'inherit' },
  '& svg': { marginInlineStart: 6, verticalAlign: 'text-bottom' },
}));

const Place = styled.div(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  minHeight: 52,
  color: theme.colors.darkTitle,
  '& > div': { flex: 1, minWidth: 0, overflowWrap: 'anywhere' },
  '& > span': { flexShrink: 0 },
}));

const TransferButton = styled(PlainButton)(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 6,
  minHeight: 44,
  color: theme.colors.primary,
  fontWeight: 500,
  '&:disabled': { opacity: 0.45 },
}));
