/*
 * Draws `useLoad` in a browser and checks which of its loads may change what a screen gets. The
 * first test holds two answers back and releases them in the wrong order. The second lets one and
 * the same function succeed and fail in turn, through `reload` and `refresh`.
 */
import { expect, test } from 'vitest';
import { renderHook } from 'vitest-browser-react';
import { holdBack } from '../../../dev/api/holdBack';
import { useLoad } from './useLoad';

/** A load whose answer comes when the test says so. */
function slowLoad(answer: string) {
  const { held, release } = holdBack();
  // Stands in until `load` is called, and is never aborted, so `wasGivenUp` gives false before
  // that.
  let signal = new AbortController().signal;
  return {
    release,
    wasGivenUp: () => signal.aborted,
    load: async (given: AbortSignal) => {
      signal = given;
      await held;
      return answer;
    },
  };
}

test('of two loads the newer one counts, whichever comes last', async () => {
  const [first, second] = [slowLoad('first'), slowLoad('second')];
  const hook = await renderHook((load?: typeof first.load) => useLoad(load ?? first.load));
  await hook.rerender(second.load);
  expect(first.wasGivenUp()).toBe(true);
  second.release();
  await expect.poll(() => hook.result.current.data).toBe('second');
  first.release();
  // A dropped answer changes nothing that could be polled for, so a wrong one gets 20 ms to show
  // up.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect(hook.result.current).toMatchObject({ data: 'second', isLoading: false, hasFailed: false });
  // What another function brings is not there yet.
  await hook.rerender(slowLoad('third').load);
  expect(hook.result.current).toMatchObject({ data: undefined, isLoading: true });
});

test('what is there stays when it can’t be loaded anew', async () => {
  let isBroken = false;
  // Made once, outside the drawing: `useLoad` loads again for each new function.
  const load = async () => (isBroken ? Promise.reject(new Error('Gone')) : 'hours');
  const hook = await renderHook(() => useLoad(load));
  await expect.poll(() => hook.result.current.data).toBe('hours');
  isBroken = true;
  await hook.act(() => hook.result.current.reload());
  expect(hook.result.current).toMatchObject({ data: 'hours', isLoading: false, hasFailed: true });
  isBroken = false;
  await hook.act(() => hook.result.current.reload());
  expect(hook.result.current).toMatchObject({ data: 'hours', isLoading: false, hasFailed: false });
  // Nobody waits for a refresh: that it has failed shows nowhere.
  isBroken = true;
  // `refresh` resolves with the error and doesn't reject, hence `toEqual` on its result.
  await hook.act(async () => expect(await hook.result.current.refresh()).toEqual(new Error('Gone')));
  expect(hook.result.current).toMatchObject({ data: 'hours', isLoading: false, hasFailed: false });
});
