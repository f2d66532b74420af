/*
 * Draws the bar at the top of the chat with its title, a beta badge and the buttons. The title
 * follows from what `useOpening` gives, while the two actions come from the parent.
 */
import styled from '@emotion/styled';
import { CopilotTopic } from '../../../core/vocabulary/CopilotTopic';
import { useTexts } from '../../../i18n/useTexts';
import { buildElementId } from '../../../ui/buildElementId';
import { IconButton } from '../../../ui/buttons/IconButton';
import { CloseIcon } from '../../../ui/icons/CloseIcon';
import { SwapSidesIcon } from '../shared/copilotIcons';
import { CopilotBetaBadge } from '../shared/copilotParts';
import { COPILOT_ID_PREFIX } from '../shared/copilotVocabulary';
import { useOpening } from './copilotHooks';
import { formatWeek } from './formatWeek';

interface ChatHeaderProps {
  close: () => void;
  /**
   * Without it, the button for swapping sides isn't drawn: on the console, only the docked chat
   * passes it.
   */
  changeSide?: () => void;
}

export function ChatHeader({ close, changeSide }: ChatHeaderProps) {
  const { t } = useTexts(['chatCopilot', 'global']);
  return (
    <Bar>
      <Title>{useTitle()}</Title>
      <CopilotBetaBadge />
      <Buttons>
        {changeSide && (
          <BarButton
            id={buildElementId('Copilot', 'Swap_Side_button')}
            aria-label={t('swap-sides')}
            onClick={changeSide}
          >
            <SwapSidesIcon size={18} />
          </BarButton>
        )}
        <BarButton id={`${COPILOT_ID_PREFIX}_Close_btn`} aria-label={t('global:close')} onClick={close}>
          <CloseIcon color="currentColor" />
        </BarButton>
      </Buttons>
    </Bar>
  );
}

/**
 * A hook, though it is called inside the markup: it runs at each drawing of the header and must
 * stay unconditional.
 */
function useTitle() {
  const { t } = useTexts('chatCopilot');
  const { currentTopic, startOfWeek, endOfWeek } = useOpening();
  if (currentTopic === CopilotTopic.ShiftEditAssistant) return t('editing-shift');
  // This sends off all topics but the in-situ schedule, so the week below goes into the title of
  // that one alone.
  if (currentTopic !== CopilotTopic.InSituSchedule) return t('copilot-title');
  return t('in-situ-copilot-title', { topic: t('global:schedule'), ...formatWeek(startOfWeek, endOfWeek) });
}

const Bar = styled.header(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  minHeight: 60,
  padding: '0 18px',
  borderBottom: `1px solid ${theme.colors.divider}`,
}));

const Title = styled.h1(({ theme }) => ({
  margin: 0,
  color: theme.colors.title,
  fontSize: '1.0625rem',
  fontWeight: 500,
}));

/**
 * The negative margin takes back 12 of the bar's 18 pixels of padding, which leaves the buttons 6
 * from its edge.
 */
const Buttons = styled.div({ display: 'flex', marginInlineStart: 'auto', marginInlineEnd: -12 });

const BarButton = styled(IconButton)(({ theme }) => ({ color: theme.colors.closeIcon }));
