/*
 * Lets the author choose tone and length for a draft and starts it. Everything hangs on the prompt
 * that the panel's text field writes into `help.wishes`: while it is blank, an example stands
 * where the selects would be and the button is disabled. The selects write into the same form, so
 * the button only has to call `help.generate`.
 */
import styled from '@emotion/styled';
import { Controller, useWatch } from 'react-hook-form';
import { CopilotTopic } from '../../../../core/vocabulary/CopilotTopic';
import { useTexts } from '../../../../i18n/useTexts';
import { buildElementId } from '../../../../ui/buildElementId';
import { OptionSelect } from '../../../../ui/forms/OptionSelect';
import { CopilotDisclaimer } from '../../../assistant/shared/CopilotDisclaimer';
import { CopilotBetaBadge } from '../../../assistant/shared/copilotParts';
import { CopilotMessageLength, CopilotMessageTone } from '../../../content/shared/writingHelpVocabulary';
import { CopilotActionButton } from './CopilotActionButton';
import type { WritingHelp } from './useWritingHelp';

/**
 * Each value serves as its own label, so the vocabulary's values reach the select untranslated: `{
 * A: 'x' }` becomes `[{ value: 'x', label: 'x' }]`.
 */
const listOptions = (values: object) => Object.values(values).map((value) => ({ value, label: value }));

/** Says how the text should sound, and has it written. */
export function CopilotDraftControls({ help }: { help: WritingHelp }) {
  const { t } = useTexts('feed');
  const { control } = help.wishes;
  // Blanks alone don't count: two spaces are trimmed to nothing and give false. `trim` needs a
  // string, so the form has to have a default for the prompt.
  const hasPrompt = useWatch({ control, name: 'prompt' }).trim() !== '';
  const example =
    help.topic === CopilotTopic.Announcements
      ? t('example-copilot-message-for-announcement')
      : t('example-copilot-message');
  // `as const` keeps the names as literal types, which `Controller` needs to accept them as fields
  // of the form.
  const selects = [
    { name: 'copilotMessageTone', label: t('tone'), options: listOptions(CopilotMessageTone) },
    { name: 'copilotMessageLength', label: t('length'), options: listOptions(CopilotMessageLength) },
  ] as const;
  return (
    <Controls>
      {hasPrompt ? (
        <Selects>
          {selects.map(({ name, label, options }) => (
            <Controller
              key={name}
              name={name}
              control={control}
              render={({ field: { value, onChange } }) => (
                <OptionSelect
                  label={label}
                  width="100%"
                  options={options}
                  value={value}
                  onChange={onChange}
                  disabled={help.isBusy}
                />
              )}
            />
          ))}
        </Selects>
      ) : (
        <Example>{example}</Example>
      )}
      <Note>
        <CopilotDisclaimer />
      </Note>
      <CopilotActionButton
        id={buildElementId('Newsfeed', 'Generate_button')}
        label={t('generate-new')}
        disabled={!hasPrompt}
        isMessageLoading={help.isBusy}
        onClick={help.generate}
        endAdornment={<CopilotBetaBadge />}
      />
    </Controls>
  );
}

/**
 * The console lays the parts out in a wrapping row, the phone in a column that stretches them to
 * the full width.
 */
const Controls = styled.div(({ theme }) => ({
  display: 'flex',
  flexDirection: theme.isConsole ? 'row' : 'column',
  flexWrap: theme.isConsole ? 'wrap' : undefined,
  alignItems: theme.isConsole ? 'flex-end' : 'stretch',
  gap: theme.isConsole ? '8px 16px' : 16,
  width: '100%',
}));

/**
 * On the console, `order: 1` moves the note behind the button and the full basis gives it a line
 * of its own. On the phone, it stays between the choices and the button.
 */
const Note = styled.div(({ theme }) => (theme.isConsole ? { order: 1, flexBasis: '100%' } : {}));

/**
 * The selects share the width evenly, but neither gets narrower than 110 pixels.
 */
const Selects = styled.div({ flex: 1, display: 'flex', gap: 12, '& > *': { flex: 1, minWidth: 110 } });

const Example = styled.p(({ theme }) => ({
  flex: 1,
  margin: 0,
  color: theme.colors.tableCell,
  fontSize: '0.8125rem',
}));
