/*
 * Draws one row of the feature list as a button. The flags `current` and `onboarded` decide
 * together whether it can be pressed, how strong it looks and which mark stands at its end. The
 * name picks the icon and the title.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { CalendarIcon } from '../../../ui/icons/CalendarIcon';
import { CheckCircleIcon } from '../../../ui/icons/CheckCircleIcon';
import { ArrowCircleIcon, QellIcon } from '../instantPay/instantPayIcons';
import type { FeatureEnablementItem } from './featureRows';
import { SpeechBubblesIcon, TimeCheckIcon } from './onboardingIcons';

/**
 * The keys here and those of `titles` below must both cover the names that a row can have. A new
 * feature needs an entry in each.
 */
const ICONS = {
  Schedule: CalendarIcon,
  TimeAttendance: TimeCheckIcon,
  RereruzIda: QellIcon,
  NotificationPreferences: SpeechBubblesIcon,
};

/** One part of the product. Only the one that comes next can be opened. */
export function FeatureRow({ row, open }: { row: FeatureEnablementItem; open: () => void }) {
  const { t } = useTexts('onboard');
  // A current row is enabled and has an arrow. A row that is onboarded but not current is
  // disabled, yet keeps full opacity and has a check mark. A row that is neither is disabled and
  // drops to an opacity of 0.5.
  const { name, current, onboarded } = row;
  const titles = {
    Schedule: t('featureEnablement.features.schedule'),
    TimeAttendance: t('featureEnablement.features.timeAttendance'),
    RereruzIda: t('featureEnablement.features.rereruzIda'),
    NotificationPreferences: t('featureEnablement.features.frontLineComm'),
  };
  const FeatureIcon = ICONS[name];
  return (
    <Row
      disabled={!current}
      aria-current={current && 'step'}
      isDimmed={!current && !onboarded}
      onClick={open}
    >
      <FeatureIcon size={28} color="#4f5dba" />
      <span>{titles[name]}</span>
      {onboarded && <CheckCircleIcon size={32} />}
      {current && <Arrow />}
    </Row>
  );
}

const Row = styled(PlainButton)<{ isDimmed: boolean }>(({ theme, isDimmed }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 12,
  width: '100%',
  minHeight: 56,
  padding: '8px 12px',
  border: '1px solid transparent',
  borderRadius: 8,
  color: theme.colors.title,
  fontSize: '0.875rem',
  lineHeight: 1.4,
  textAlign: 'start',
  opacity: isDimmed ? 0.5 : 1,
  span: { flex: 1 },
  svg: { flexShrink: 0 },
  '&:disabled': { cursor: 'default' },
  '&:enabled': {
    borderColor: theme.colors.divider,
    background: '#fff',
    boxShadow: '0 2px 12px rgba(36, 35, 101, 0.12)',
  },
}));

/**
 * Mirrors the arrow in right-to-left pages, so that it still points onwards.
 */
const Arrow = styled(ArrowCircleIcon)({ '[dir="rtl"] &': { transform: 'scaleX(-1)' } });
