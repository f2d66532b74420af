/*
 * Shows a greeting while the topic is unacknowledged, then a prompt field with the draft controls
 * under it. The prompt is registered in the form `help.wishes`, which the controls and the improve
 * button read too, so what is typed reaches them without props of its own. Closing goes through
 * `help.setAsking(false)`, and the components around the panel read that state to take it away.
 */
import styled from '@emotion/styled';
import LinearProgress from '@mui/material/LinearProgress';
import { useState } from 'react';
import { useCurrentProfile, useIsMobile } from '../../../../core/session/AppContext';
import { useTexts } from '../../../../i18n/useTexts';
import { buildElementId } from '../../../../ui/buildElementId';
import { CloseButton } from '../../../../ui/buttons/CloseButton';
import { isTopicUnacknowledged } from '../../../assistant/shared/acknowledgedTopics';
import { CopilotGreetingCard } from '../../../assistant/shared/CopilotGreetingCard';
import { CopilotPanel, CopilotTextField } from '../../../assistant/shared/copilotParts';
import { CopilotDraftControls } from './CopilotDraftControls';
import type { WritingHelp } from './useWritingHelp';

/** Asks what to write. Somebody who sees it for the first time is asked to agree to the assistant's terms before. */
export function CopilotAssistPanel({ help }: { help: WritingHelp }) {
  const { t } = useTexts(['feed', 'global']);
  const isMobile = useIsMobile();
  const profile = useCurrentProfile();
  // Worked out once, when the panel is first drawn: a later change of the profile neither brings
  // the greeting back nor removes it. From then on, `onContinueClick` is what ends it.
  const [isGreeting, setGreeting] = useState(() =>
    isTopicUnacknowledged(profile?.acknowledgedTopics, help.topic),
  );
  const close = () => help.setAsking(false);
  if (isGreeting) {
    return (
      <CopilotGreetingCard
        topic={help.topic}
        closeCopilot={close}
        onContinueClick={() => setGreeting(false)}
      />
    );
  }
  // Serves as the visible hint and as the accessible name of the field, which has no label of its
  // own here.
  const placeholder = t('copilot-message-placeholder');
  return (
    <Panel isMobile={isMobile}>
      {help.isBusy && <Progress aria-label={t('global:loading')} />}
      <Line>
        <CopilotTextField
          {...help.wishes.register('prompt')}
          id={buildElementId('Newsfeed', 'Draft_field')}
          multiline
          rows={2}
          fullWidth
          autoFocus
          disabled={help.isBusy}
          placeholder={placeholder}
          slotProps={{ htmlInput: { 'aria-label': placeholder } }}
        />
        <EndButton onClick={close} />
      </Line>
      <CopilotDraftControls help={help} />
    </Panel>
  );
}

/**
 * `position: relative` makes this the box along whose top edge `Progress` is laid. The bar takes
 * no room, so nothing shifts when work starts.
 */
const Panel = styled(CopilotPanel)({ position: 'relative', gap: 12 });

const Progress = styled(LinearProgress)({ position: 'absolute', insetInline: 0, top: 0 });

const Line = styled.div({ display: 'flex', alignItems: 'flex-start', width: '100%' });

const EndButton = styled(CloseButton)({ marginInlineEnd: -12 });
