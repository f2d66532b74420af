/*
 * Draws nine pulsing lines from a table of widths and tells screen readers that something is
 * loading.
 */
import { keyframes } from '@emotion/react';
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';

/** Three groups of lines in place of figures that are on their way. */
export function WidgetLoadingSkeleton() {
  const { t } = useTexts('global');
  return (
    <Lines role="status" aria-label={t('loading')}>
      {WIDTHS.map((widths) => (
        <div key={widths.join()}>
          {widths.map((width, line) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the lines never change.
            <i key={line} style={{ width }} />
          ))}
        </div>
      ))}
    </Lines>
  );
}

const FULL = '100%';
/**
 * One list for each group, one width for each line. The joined widths serve as React's key, so no
 * two groups may be equal.
 */
const WIDTHS = [
  ['130px', '80px'],
  ['80%', FULL, FULL],
  [FULL, FULL, FULL, FULL],
];

/**
 * Only the middle is given: lines fade from full strength to 0.4 and back in each round.
 */
const pulse = keyframes({ '50%': { opacity: 0.4 } });

const Lines = styled.div({
  display: 'flex',
  flexDirection: 'column',
  gap: 25,
  animation: `${pulse} 1500ms ease-in-out infinite`,
  '& i': { display: 'block', height: 11, marginBottom: 8, borderRadius: 6, background: '#e2e6ee' },
});
