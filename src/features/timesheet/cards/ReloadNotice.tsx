import { ConnectionNotice, useIsOffline } from '../../../ui/feedback/ConnectionNotice';
import { ErrorView } from '../../../ui/feedback/ErrorView';

interface ReloadNoticeProps {
  hasFailed: boolean;
  reload: () => unknown;
}

/** Goes above hours that are there. They stay when they can't be loaded anew, and this says so. */
export function ReloadNotice({ hasFailed, reload }: ReloadNoticeProps) {
  const isOffline = useIsOffline();
  return (
    <>
      <ConnectionNotice />
      {hasFailed && (
        // Once the connection is back, it loads by itself.
        <div hidden={isOffline}>
          <ErrorView reload={reload} height={60} flexDirection="row" />
        </div>
      )}
    </>
  );
}
