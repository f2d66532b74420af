/*
 * Shows a drawing, a message and a button in place of a widget. `DashboardWidget` chooses the
 * words for a failure or a lost signal and passes on the report's own `reload`, so a tap asks for
 * this widget's figures and doesn't load the page again. The role `alert` lets screen readers read
 * the message out as soon as it appears.
 */
import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { touchArea } from '../../../ui/theme/touchArea';

/** Takes the place of a widget that has no figures to show. */
export function WidgetNotice({ reload, children }: { reload: () => void; children: ReactNode }) {
  const { t } = useTexts('global');
  return (
    <Box role="alert">
      <WidgetEmptyArt />
      <Message>{children}</Message>
      <Reload onClick={reload}>{t('reload-page')}</Reload>
    </Box>
  );
}

/** Cards without anything on them, and a face that is sorry. */
function WidgetEmptyArt() {
  // Later shapes cover earlier ones, so the order matters: the cards go from back to front, then
  // come the lines on the front card, and the face lies over its corner.
  return (
    <svg width={91} height={83} viewBox="0 0 91 83" fill="none" aria-hidden="true">
      <rect x={14} y={1} width={62} height={44} rx={5} fill="#eef0f4" />
      <rect x={7} y={12} width={76} height={48} rx={5} fill="#dfe3ea" />
      <rect x={1} y={24} width={88} height={52} rx={5} fill="#fff" stroke="#bac2cf" strokeWidth={2} />
      <path d="M14 40h40M14 50h52M14 60h28" stroke="#bac2cf" strokeWidth={5} strokeLinecap="round" />
      <circle cx={72} cy={64} r={17} fill="#fff" stroke="#8492a9" strokeWidth={2} />
      <path d="M66 60v1M78 60v1M65 71q7-5 14 0" stroke="#8492a9" strokeWidth={2.5} strokeLinecap="round" />
    </svg>
  );
}

const Box = styled.div(({ theme }) => ({
  ...theme.flexCenter,
  flexDirection: 'column',
  gap: 8,
  flex: 1,
  minHeight: '100%',
  padding: 8,
  borderRadius: 8,
  background: '#fff',
  textAlign: 'center',
}));

const Message = styled.p(({ theme }) => ({
  maxWidth: 230,
  margin: 0,
  color: theme.colors.widgetsSubtitle,
  fontSize: '1rem',
}));

const Reload = styled(PlainButton)({
  ...touchArea,
  padding: '10px 18px',
  borderRadius: 20,
  background: '#002c4a',
  color: '#fff',
  fontSize: '0.8rem',
});
