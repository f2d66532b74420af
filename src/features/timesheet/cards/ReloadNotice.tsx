import { ConnectionNotice, useIsOffline } from '../../../ui/feedback/ConnectionNotice';
import { ErrorView } from '../../../ui/feedback/ErrorView';

interface ReloadNoticeProps {
  hasFailed: boolean;
  reload: () => unknown;
}

/** Stands above hours that stay in view, and says when they could not be loaded anew. */
export function ReloadNotice({ hasFailed, reload }: ReloadNoticeProps) {
  const isOffline = useIsOffline();
  return (
    <>
      <ConnectionNotice />
      {hasFailed && (
        // Without a connection `ConnectionNotice` says enough: the hours load by themselves once it is back.
        <div hidden={isOffline}>
          <ErrorView reload={reload} height={60} flexDirection="row" />
        </div>
      )}
    </>
  );
}
