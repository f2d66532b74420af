/*
 * Draws the form for what was wrong with an answer: checkboxes, a comment outside the news feed,
 * and the buttons. The values live in the caller's form, whose `control` the fields read and
 * write; the panel itself only reports presses through `onSubmit` and `onClose`. The news feed on
 * the console gets a flat row with text buttons, everything else a column with a close button in
 * its header.
 */
import styled from '@emotion/styled';
import { useEffect, useRef } from 'react';
import { type Control, Controller, useFormState } from 'react-hook-form';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicButton } from '../../../ui/buttons/ClassicButton';
import { CloseButton } from '../../../ui/buttons/CloseButton';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { LabeledCheckbox } from '../../../ui/forms/LabeledCheckbox';
import { CloseIcon } from '../../../ui/icons/CloseIcon';
import { CopilotTextField } from './copilotParts';
import type { CopilotFeedback } from './copilotVocabulary';

interface CopilotFeedbackPanelProps {
  /**
   * While this is false nothing is mounted, so each opening runs the effects of the panel again.
   */
  open: boolean;
  /** Starts from `COPILOT_FEEDBACK_DEFAULTS`, and holds what the server wants to have. */
  control: Control<CopilotFeedback>;
  /** Without a comment, for the composers. */
  isFromNewsFeed?: boolean;
  /**
   * Comes from the cross in the column and from the cancel button in the row, never from both, as
   * only one of them is drawn.
   */
  onClose: () => void;
  onSubmit: () => void;
}

/**
 * The names are fields of `CopilotFeedback`, and `as const` keeps them literal so that
 * `Controller` accepts them. A ticked box stores -1 and an unticked one 0: ticking "honest" and
 * taking it back leaves 0, not false.
 */
const COMPLAINTS = [
  { name: 'helpful', text: 'chatCopilot:this-is-not-helpful' },
  { name: 'honest', text: 'chatCopilot:this-is-not-true' },
  { name: 'harmless', text: 'chatCopilot:this-is-harmful-unsafe' },
] as const;

/** Asks what was wrong with an answer. The caller sends it, and resets its form. */
export function CopilotFeedbackPanel({ open, ...props }: CopilotFeedbackPanelProps) {
  // The hooks sit in the inner component, which lets this one return early without breaking their
  // order.
  return open && <OpenPanel {...props} />;
}

function OpenPanel({
  control,
  isFromNewsFeed = false,
  onClose,
  onSubmit,
}: Omit<CopilotFeedbackPanelProps, 'open'>) {
  const { t } = useTexts(['chatCopilot', 'global']);
  const isConsole = useIsConsole();
  // Both must hold. The news feed on a phone still gets the column and the save button, though no
  // comment field.
  const isInRow = isFromNewsFeed && isConsole;
  // On for as long as the caller's submit handler is pending, which disables the send or save
  // button so that a second press can't send twice.
  const { isSubmitting } = useFormState({ control });
  const panel = useRef<HTMLElement>(null);
  // Scrolls one frame after mounting, so that the lower end with the buttons comes into view. If
  // the panel goes before that frame, the scroll is called off.
  useEffect(() => {
    const frame = requestAnimationFrame(() => panel.current?.scrollIntoView({ block: 'end' }));
    return () => cancelAnimationFrame(frame);
  }, []);
  return (
    <Panel ref={panel} isFromNewsFeed={isFromNewsFeed} aria-label={t('please-provide-your-feedback')}>
      <Header>
        <span style={{ fontSize: isFromNewsFeed ? '1rem' : `${17 / 16}rem` }}>
          {t('please-provide-your-feedback')}
        </span>
        {!isInRow && (
          <EndButton onClick={onClose}>
            <CloseIcon size={isConsole ? 16 : 20} />
          </EndButton>
        )}
      </Header>
      <Complaints isInRow={isInRow}>
        {COMPLAINTS.map(({ name, text }) => (
          <Controller
            key={name}
            name={name}
            control={control}
            render={({ field: { value, onChange, ref } }) => (
              <LabeledCheckbox
                ref={ref}
                name={name}
                label={t(text)}
                checked={Boolean(value)}
                onChange={(isTicked) => onChange(isTicked ? -1 : 0)}
              />
            )}
          />
        ))}
      </Complaints>
      {!isFromNewsFeed && (
        <Controller
          name="comment"
          control={control}
          render={({ field: { ref, ...field } }) => (
            <CopilotTextField
              {...field}
              inputRef={ref}
              multiline
              rows={5}
              fullWidth
              placeholder={t('thumb-down-comment-placeholder')}
            />
          )}
        />
      )}
      <Footer>
        {isInRow ? (
          <>
            <TextButton style={{ color: '#42474b' }} onClick={onClose}>
              {t('global:cancel')}
            </TextButton>
            <TextButton disabled={isSubmitting} onClick={onSubmit}>
              {t('global:send')}
            </TextButton>
          </>
        ) : (
          <ClassicButton action label={t('global:save')} disabled={isSubmitting} onClick={onSubmit} />
        )}
      </Footer>
    </Panel>
  );
}

/**
 * Emotion uses the flag for the padding and keeps it off the `section` element, as it is no HTML
 * attribute.
 */
const Panel = styled.section<{ isFromNewsFeed: boolean }>(({ isFromNewsFeed }) => ({
  marginBottom: 8,
  padding: isFromNewsFeed ? '10px 25px 5px' : '20px 25px',
  background: '#f8fafb',
}));

const Header = styled.header({ display: 'flex', alignItems: 'center', justifyContent: 'space-between' });

/**
 * Moves the button 12 pixels into the panel's side padding of 25, towards the edge.
 */
const EndButton = styled(CloseButton)({ marginInlineEnd: -12 });

/**
 * In a row that is too narrow the boxes wrap, with 30 pixels between neighbours and none between
 * lines.
 */
const Complaints = styled.div<{ isInRow: boolean }>(({ isInRow }) => ({
  display: 'flex',
  flexDirection: isInRow ? 'row' : 'column',
  flexWrap: 'wrap',
  gap: isInRow ? '0 30px' : 10,
  marginBlock: isInRow ? '5px 0' : '0 10px',
}));

const Footer = styled.footer({ display: 'flex', justifyContent: 'flex-end', marginTop: 10 });

/**
 * The primary colour is the default here; the cancel button's inline style wins over it.
 */
const TextButton = styled(PlainButton)(({ theme }) => ({
  minHeight: 44,
  padding: '0 8px',
  color: theme.colors.primary,
  fontSize: '0.875rem',
}));
