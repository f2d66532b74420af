/*
 * Lists a person's jobs and pending engagements, and lets them switch to a job, look into an
 * engagement or ask the host to add an employer. A tap on a job goes to `open` of
 * `useOpenEmployment`, whose `opened` then marks the row and brings up the switching dialog. A tap
 * on an engagement only fills local state for its own dialog. An employer named by
 * `newEmploymentEnterpriseId` takes the same way as a tapped job, started by an effect.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { dispatchIntegrationEvent } from '../../../core/bridge/bridge';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ListItems } from '../../../ui/feedback/ListItems';
import { Loader } from '../../../ui/feedback/Loader';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { useFreshProfile } from '../../person/shared/useFreshProfile';
import type { PendingEngagement } from '../api/workProfileCalls';
import { EmploymentRow } from './EmploymentRow';
import { EngagementDialog } from './EngagementDialog';
import { EmploymentHint } from './employmentDialog';
import {
  AddEmploymentButton,
  AddEmploymentCard,
  EmploymentList,
  EmploymentsLoaderBox,
  EmploymentsPage,
  NoEmploymentsBanner,
} from './employmentList';
import { SwitchingDialog } from './SwitchingDialog';
import { useOpenEmployment } from './useOpenEmployment';
import { useEmploymentStatusText, useEngagementStatusText } from './useStatusTexts';
import { useWorkProfiles } from './useWorkProfiles';
import { PlusCircleIcon, WorkplacesIcon } from './workProfileIcons';

/**
 * All are optional: without them the list isn't narrowed, no row is marked and nothing opens by
 * itself.
 */
export interface MyWorkProfilesProps {
  /** The employer that the app is signed in to. */
  loggedInEnterpriseId?: string;
  /** Shows this employer only. */
  urlEnterpriseName?: string;
  /** Opens this employer each time a new list holds it. */
  newEmploymentEnterpriseId?: string;
}

/** For people with several employers: switch to one, or add one. */
export function MyWorkProfiles({
  loggedInEnterpriseId,
  urlEnterpriseName,
  newEmploymentEnterpriseId,
}: MyWorkProfilesProps) {
  const { t } = useTexts('onboard');
  const isConsole = useIsConsole();
  const { employments, engagements, isLoading, hasNothing, canAdd } = useWorkProfiles(urlEnterpriseName);
  const { opened, isSigningIn, open, close } = useOpenEmployment();
  useFreshProfile();
  // The tapped engagement itself, not its id. The dialog is open for as long as this is set.
  const [engagement, setEngagement] = useState<PendingEngagement>();
  const describeEmployment = useEmploymentStatusText();
  const describeEngagement = useEngagementStatusText();

  // It may come with a later list.
  const added = newEmploymentEnterpriseId
    ? employments.find(({ enterpriseId }) => enterpriseId === newEmploymentEnterpriseId)
    : undefined;
  // An effect event sees `added` and `open` of the latest render, so the effect needs neither as a
  // dependency. With `ent-mill` awaited, the effect's dependency goes from undefined to `ent-mill`
  // when the job arrives, and `open` runs. A reloaded list that still has the job yields the same
  // string, so nothing runs again.
  const openNew = useEffectEvent(() => added && open(added));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once. A list that loads anew must take nobody away from their job.
  useEffect(() => void openNew(), [added?.enterpriseId]);

  // Stands below the hooks, since React needs the same hooks in each render. While signing in, the
  // loader replaces the whole page, dialogs included.
  if (isLoading || isSigningIn) {
    return (
      <EmploymentsLoaderBox>
        <Loader blocking={false} />
      </EmploymentsLoaderBox>
    );
  }

  // Shared by the card in the list and the button below it. Adding is up to the host; the page
  // only sends the event.
  const add = () => dispatchIntegrationEvent(INTEGRATION_EVENTS.myWorkProfiles.addEmployment);
  // On a console an empty list is still drawn as a list, without the banner. Jobs go by
  // `businessId`, because one employer may have two: only the tapped row is opening, whereas
  // `isSelected` compares employers and marks both. Its `Boolean` guard matters when no employer
  // is given, as a job without an `enterpriseId` would otherwise match undefined with undefined.
  return (
    <EmploymentsPage>
      {/* The host shows a title of its own above the page. */}
      <HiddenText as="h1">{t('my-employers')}</HiddenText>
      {opened && <SwitchingDialog employment={opened} onClose={close} />}
      {engagement && <EngagementDialog engagement={engagement} onClose={() => setEngagement(undefined)} />}
      {hasNothing && !isConsole ? (
        <NoEmploymentsBanner>
          <WorkplacesIcon />
          <EmploymentHint>{t('add-your-existing-employments-with-companies')}</EmploymentHint>
        </NoEmploymentsBanner>
      ) : (
        <EmploymentList>
          <ListItems items={employments} keyOf={({ businessId }) => businessId}>
            {(employment) => (
              <EmploymentRow
                logoUrl={employment.enterprise?.logoUrl}
                name={employment.enterprise?.displayName}
                status={describeEmployment(employment)}
                isSelected={Boolean(loggedInEnterpriseId) && employment.enterpriseId === loggedInEnterpriseId}
                isOpening={opened && opened.businessId === employment.businessId}
                onClick={() => open(employment)}
              />
            )}
          </ListItems>
          <ListItems items={engagements} keyOf={({ enterpriseId }) => enterpriseId}>
            {(pending) => (
              <EmploymentRow
                logoUrl={pending.enterpriseLogoUrl}
                name={pending.enterpriseDisplayName}
                status={describeEngagement(pending)}
                onClick={() => setEngagement(pending)}
              />
            )}
          </ListItems>
          {canAdd && (
            <AddEmploymentCard onClick={add}>
              <PlusCircleIcon />
              {t('add-employment')}
            </AddEmploymentCard>
          )}
        </EmploymentList>
      )}
      {canAdd && (
        <AddEmploymentButton white onClick={add}>
          {t('add-employment')}
        </AddEmploymentButton>
      )}
    </EmploymentsPage>
  );
}
