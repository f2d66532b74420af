/*
 * Shows page sections, among them pages that messaging preferences may lock. `LockedPage` puts its
 * own API into `AppContext`, so that the section below it gets prepared preferences or an error.
 * `LockedContent` then reads the resulting lock status and picks what to show.
 */
import { type ReactNode, useMemo } from 'react';
import {
  CommunicationModule,
  ConsentLockStatus,
  type MessagingPreferencesRecord,
} from '../../../src/core/messaging/consentLock';
import { useMessagingPreferences } from '../../../src/core/messaging/MessagingPreferencesContext';
import type { ApiClient } from '../../../src/core/rest/ApiClient';
import { AppContext, useAppContext } from '../../../src/core/session/AppContext';
import { OffTheClockConsentAlert } from '../../../src/ui/layout/OffTheClockConsentAlert';
import { PageSection } from '../../../src/ui/layout/PageSection';
import { CenteredSection, SectionSpacer } from '../../../src/ui/layout/sections';

const restricted: MessagingPreferencesRecord = {
  restrictedCommModules: [CommunicationModule.Newsfeed],
  workHoursDeterminer: 'Time Clock',
};

export const exhibits = {
  PageSection: () => (
    <div style={{ height: 160 }}>
      <PageSection>
        <CenteredSection extraTopSpacing>A page that scrolls in its own frame.</CenteredSection>
        <SectionSpacer />
      </PageSection>
    </div>
  ),
  OffTheClockConsentAlert: () => (
    <>
      <LockedPage preferences={restricted} />
      <LockedPage preferences={{ ...restricted, employeeOptInEnabled: true }} />
    </>
  ),
  // Without the prop the answer is `undefined`, which `StandInApi` turns into a failed request.
  MessagingPreferencesFailure: () => <LockedPage />,
};

/** What a worker off the clock sees of a page. Without `preferences`, the server fails to say whether it is locked. */
function LockedPage({ preferences }: { preferences?: MessagingPreferencesRecord }) {
  return (
    <StandInApi answers={{ 'v1.1/messaging/preferences': preferences }}>
      <PageSection transparent consentModule={CommunicationModule.Newsfeed}>
        <LockedContent />
      </PageSection>
    </StandInApi>
  );
}

function LockedContent() {
  const status = useMessagingPreferences().getConsentLockStatus(CommunicationModule.Newsfeed);
  // Only `View` reveals the posts; any other status leads to the alert.
  if (status === ConsentLockStatus.View) return <p>Today's posts</p>;
  return <OffTheClockConsentAlert />;
}

function StandInApi({ answers, children }: { answers: Record<string, unknown>; children: ReactNode }) {
  const context = useAppContext();
  const value = useMemo(() => {
    const get = async (path: string) => {
      // `in` tells a path listed with no answer from one that isn't listed. `{
      // 'v1.1/messaging/preferences': undefined }` throws for that path, while an unlisted path
      // gets an empty record.
      if (path in answers && !answers[path]) throw new Error('refused');
      return { record: answers[path] ?? {} };
    };
    // The rest of the context stays as it was. The cast hides that this client has just `get` and
    // `post`, so a component that calls another method fails here.
    return { ...context, api: { get, post: get } as unknown as ApiClient };
  }, [context, answers]);
  return <AppContext value={value}>{children}</AppContext>;
}
