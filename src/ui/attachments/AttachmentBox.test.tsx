/*
 * Renders one stored file outside the console, taps it, and compares what a listener on the bridge
 * received with what the address allows.
 */
import { expect, onTestFinished, test, vi } from 'vitest';
import { render } from 'vitest-browser-react';
import { listenToEvents } from '../../core/bridge/bridge';
import { AppContext, type AppContextValue } from '../../core/session/AppContext';
import { ThemeProviders } from '../theme/ThemeProviders';
import { AttachmentBox } from './AttachmentBox';

// The web address yields one event, whose name has lost its hidden character. The script address
// yields none, though the tap is the same.
test.each([
  {
    url: 'https://files.example/1',
    opened: [{ extension: 'exe', name: 'invoicefdp', src: 'https://files.example/1' }],
  },
  { url: 'javascript:alert(1)', opened: [] },
])('the host gets the file at $url as $opened', async ({ url, opened }) => {
  const openOnHost = vi.fn();
  onTestFinished(listenToEvents({ 'global:onAttachmentBoxClick': openOnHost }));
  const screen = await render(
    <AppContext value={{ appState: {} } as AppContextValue}>
      <ThemeProviders>
        {/* With the hidden character, the name would read "invoiceexe.pdf". */}
        <AttachmentBox name={'invoice\u202Efdp'} type="exe" size="1" url={url} />
      </ThemeProviders>
    </AppContext>,
  );
  // An exact match, so a hidden character left in the text would make this lookup fail.
  await screen.getByText('invoicefdp.exe', { exact: true }).click();
  expect(openOnHost.mock.calls.map(([detail]) => detail)).toEqual(opened);
});
