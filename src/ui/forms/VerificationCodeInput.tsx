import styled from '@emotion/styled';
import { useTexts } from '../../i18n/useTexts';
import { SizedSpinner } from '../feedback/SizedSpinner';
import { CODE_LENGTH, useCodeBoxes } from './useCodeBoxes';

interface VerificationCodeInputProps {
  /** Gets the six digits whenever all boxes are full: at first, and after each change. */
  onComplete: (code: string) => void;
  variant?: 'standard' | 'outlined';
  /** The code is being checked: the digits stay as they are. */
  loading?: boolean;
}

/** Takes a code of six digits: typed, pasted, or filled in by the phone from the message that brought it. */
export function VerificationCodeInput({
  onComplete,
  variant = 'standard',
  loading,
}: VerificationCodeInputProps) {
  const { t } = useTexts('auth');
  const boxes = useCodeBoxes(onComplete, loading);
  return (
    <Boxes role="group" aria-label={t('2FA.enter-verification-code')} aria-busy={loading} dir="ltr">
      {boxes.digits.map((digit, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a box is its place.
        <Slot key={index} data-variant={variant}>
          <input
            ref={boxes.refs[index]}
            value={digit}
            readOnly={loading}
            // biome-ignore lint/a11y/noAutofocus: the page asks for nothing else.
            autoFocus={index === 0}
            inputMode="numeric"
            autoComplete={index === 0 ? 'one-time-code' : 'off'}
            aria-label={`${index + 1}/${CODE_LENGTH}`}
            // A change event would miss the same digit, typed over the old one.
            onInput={(event) => boxes.enter(index, event.currentTarget.value)}
            onPaste={(event) => {
              event.preventDefault();
              if (!loading) boxes.fill(index, event.clipboardData.getData('text'));
            }}
            onKeyDown={(event) => !loading && boxes.pressKey(index, event)}
            onFocus={(event) => event.target.select()}
          />
        </Slot>
      ))}
      {loading && (
        <Veil>
          <SizedSpinner />
        </Veil>
      )}
    </Boxes>
  );
}

const Boxes = styled.div({ position: 'relative', display: 'flex', justifyContent: 'center' });

const Veil = styled.div(({ theme }) => ({
  ...theme.flexCenter,
  position: 'absolute',
  inset: 0,
  background: 'rgba(255, 255, 255, 0.5)',
}));

/** What lies between two boxes belongs to the nearer one. */
const Slot = styled.label(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  minHeight: 44,
  '& input': {
    padding: 0,
    border: 0,
    borderRadius: 0,
    background: 'none',
    color: theme.colors.title,
    textAlign: 'center',
  },
  '&[data-variant=standard]': {
    paddingInline: 7.5,
    '& input': { width: 'max(15px, 1.2ch)', borderBottom: `2px solid ${theme.colors.title}` },
  },
  '&[data-variant=outlined]': {
    paddingInline: 'min(5px, 0.6vw)',
    '& input': {
      width: 'max(34px, 1.2ch)',
      border: '1px solid #c4cdd5',
      borderRadius: 4,
      fontSize: '2.125rem',
      lineHeight: 1.3,
    },
  },
}));
