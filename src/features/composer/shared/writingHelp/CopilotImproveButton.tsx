/*
 * Offers the help that suits the state of the composer. With no message there is only `generate`;
 * with a message there is `improve`, and `regenerate` joins it once a prompt has been typed.
 * Generating and regenerating only open the panel, where the request is made, while improving
 * calls `help.improve` directly. The console shows this as buttons, the phone as menu rows.
 */
import { useWatch } from 'react-hook-form';
import { useIsConsole } from '../../../../core/session/AppContext';
import { useTexts } from '../../../../i18n/useTexts';
import { buildElementId } from '../../../../ui/buildElementId';
import { AutoAwesomeOutlined, CopilotIcon } from '../../../assistant/shared/copilotIcons';
import { CopilotBetaBadge, CopilotSpinner } from '../../../assistant/shared/copilotParts';
import { SplitButton } from '../../../content/shared/SplitButton';
import { ComposerMenuRow } from '../ComposerMenuRow';
import { CopilotActionButton } from './CopilotActionButton';
import type { WritingHelp } from './useWritingHelp';

/** Improves the text that there is, or opens the panel that asks for one. */
export function CopilotImproveButton({ help }: { help: WritingHelp }) {
  const { t } = useTexts('feed');
  const isConsole = useIsConsole();
  const hasPrompt = useWatch({ control: help.wishes.control, name: 'prompt' }).trim() !== '';
  // Without a session id there is nothing to offer. The hooks stand above this line because React
  // needs them called in the same order at each drawing.
  if (!help.copilotId) return null;

  const { isBusy } = help;
  const openPanel = () => help.setAsking(true);
  const generate = {
    id: buildElementId('Newsfeed', 'Generate_button'),
    label: t('generate-new'),
    onClick: openPanel,
  };
  const regenerate = {
    id: buildElementId('Newsfeed', 'Regenerate_button'),
    label: t('regenerate'),
    onClick: openPanel,
  };

  const beta = <CopilotBetaBadge />;
  if (isConsole) {
    if (!help.hasMessage)
      return <CopilotActionButton {...generate} endAdornment={beta} isMessageLoading={isBusy} />;
    // The main part improves, and the menu holds only `regenerate`. Without a prompt, the list is
    // empty and the menu isn't asked for.
    return (
      <SplitButton
        id={buildElementId('Newsfeed', 'improve_button')}
        type="button"
        style={{ minWidth: 121 }}
        label={
          isBusy ? (
            <CopilotSpinner />
          ) : (
            <>
              <CopilotIcon />
              {t('improve')}
            </>
          )
        }
        disabled={isBusy}
        disabledOptions={isBusy}
        options={hasPrompt ? [{ ...regenerate, endAdornment: beta }] : []}
        needShowOptions={hasPrompt}
        onClick={help.improve}
      />
    );
  }

  // Shared by the rows, so while the assistant is busy, improving and regenerating are both
  // disabled and show the spinner.
  const row = {
    icon: isBusy ? <CopilotSpinner /> : <AutoAwesomeOutlined color="#989898" />,
    disabled: isBusy,
  };
  if (!help.hasMessage) return <ComposerMenuRow {...row} {...generate} />;
  return (
    <>
      <ComposerMenuRow
        {...row}
        id={buildElementId('Newsfeed', 'Improve_button')}
        label={t('improve')}
        endAdornment={beta}
        onClick={help.improve}
      />
      {hasPrompt && <ComposerMenuRow {...row} {...regenerate} />}
    </>
  );
}
