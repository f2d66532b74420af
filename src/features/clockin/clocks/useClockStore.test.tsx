/*
 * Checks that `reload` resolves with the clocks it has just loaded, not with those of the drawing
 * whose button was clicked. The component writes that answer into its button, where the test reads
 * it.
 */
import { useState } from 'react';
import { expect, test } from 'vitest';
import { renderInApp } from '../../../../dev/api/renderInApp';
import { buildPunch } from '../../../../dev/features/clockin/workDays';
import { useClockStore } from './useClockStore';

function WhereAmI() {
  const { isReady, reload } = useClockStore();
  const [answer, setAnswer] = useState('');
  async function lookAgain() {
    // `isReady` gets another name here because the outer one belongs to the old drawing.
    const { openShift, isReady: isKnown, canPunch } = await reload();
    setAnswer(`${openShift?.businessId} ${isKnown} ${canPunch('ShiftBegin')}`);
  }
  return (
    <button type="button" disabled={!isReady} onClick={lookAgain}>
      Look again {answer}
    </button>
  );
}

test('clocks that load anew tell of a punch that was made elsewhere meanwhile, by the rules of that place', async () => {
  const { api, screen } = await renderInApp(<WhereAmI />, 'luis');
  const button = screen.getByRole('button');
  await expect.element(button).toBeEnabled();
  const punch = buildPunch('ShiftBegin', Date.now() - 60_000, { clockInLocation: 'loc-rhein' });
  // This goes straight into the server's records, so the store can't know of it before the click.
  api.records.workDays['worker-2']?.records.push(punch);
  await button.click();
  await expect.element(button).toHaveTextContent('Look again loc-rhein true false');
});
