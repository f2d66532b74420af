/*
 * Turns the current employment's onboarding list into rows and shows them as an ordered list below
 * a picture, a heading and an estimate of the minutes. The picture, the estimate and the list all
 * derive from the same `rows`, so they change together. A click on a row comes back to `open`,
 * which moves to a page on the console and tells the host anywhere else. The link at the bottom
 * appears only where the enterprise data holds a `programUrl`.
 */
import styled from '@emotion/styled';
import { useNavigate } from 'react-router';
import { INTEGRATION_EVENTS } from '../../../core/bridge/integrationEvents';
import { useAppState, useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ChevronRightIcon } from '../../../ui/icons/ChevronIcons';
import { ClockIcon } from '../../../ui/icons/ClockIcon';
import { AuthLinkText } from '../../person/shared/AuthLinkText';
import { AuthText } from '../../person/shared/AuthText';
import { useCurrentSessionEmployment } from '../../person/shared/useCurrentSessionEmployment';
import { useFreshProfile } from '../../person/shared/useFreshProfile';
import { LoginRoutes } from '../context/LoginRoutes';
import { useOpenLink } from '../context/useOpenLink';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { BottomBar } from '../layout/BottomBar';
import profilePicture from '../pictures/profile.svg';
import schedulePicture from '../pictures/schedule.svg';
import { useTellHost } from '../session/useTellHost';
import { FeatureHeader } from './FeatureHeader';
import { FeatureRow } from './FeatureRow';
import { buildFeatureRows, estimateMinutes, type ListedFeature } from './featureRows';

/** The parts of the product that the enterprise has switched on: what is done, what comes next, how long it takes. */
export function FeatureEnablementListPage() {
  const { t } = useTexts('onboard');
  const isConsole = useIsConsole();
  const { enterpriseData } = useAppState();
  const employment = useCurrentSessionEmployment();
  const navigate = useNavigate();
  const tellHost = useTellHost();
  const openLink = useOpenLink();
  // Without an employment this hands over `undefined`. The render below calls `some` and `map` on
  // the result, so `buildFeatureRows` has to return an array even then.
  const rows = buildFeatureRows(employment?.dynamicOnboardingList);
  // On a phone, each step is done on a page of its own.
  useFreshProfile();
  // One row named Schedule is enough for the schedule picture, whether that row is done, next or
  // still to come.
  const hasSchedule = rows.some(({ name }) => name === 'Schedule');

  // `FeatureRow` disables its button unless the row is the current one, so a click gets here for
  // that row alone.
  function open(name: ListedFeature) {
    // The name becomes the last part of the path, as in `/TimeAttendance`. With `replace` the new
    // page takes this list's place in the history, so Back does not return to it.
    if (isConsole) navigate(`${LoginRoutes.FeatureEnablement}/${name}`, { replace: true });
    else tellHost(INTEGRATION_EVENTS.featureEnablement.unmount);
  }
  return (
    <AuthPageLayout asideType="create-tavrin-profile">
      <AuthPageContent id="tavrin-feature-enablement-page" data-testid="tavrin-feature-enablement">
        <FeatureHeader picture={hasSchedule ? schedulePicture : profilePicture} />
        <AuthText as="h1" style={{ maxWidth: 'calc(100% - 32px)', fontSize: '1.125rem' }}>
          <b>{t('featureEnablement.welcome')}</b>
        </AuthText>
        <Estimate>
          <ClockIcon size={20} />
          {t('featureEnablement.eta-to-onboard')}
          <b>
            <bdi>{estimateMinutes(rows)}</bdi> {t('featureEnablement.minutes')}
          </b>
        </Estimate>
        <List>
          {rows.map((row) => (
            <li key={row.name}>
              <FeatureRow row={row} open={() => open(row.name)} />
            </li>
          ))}
        </List>
        {enterpriseData?.programUrl && (
          <BottomBar>
            <AuthLinkText onClick={() => openLink(enterpriseData.programUrl)}>
              {t('featureEnablement.know-more-about-x', { program: enterpriseData.programName ?? '' })}
              <ChevronRightIcon size={14} />
            </AuthLinkText>
          </BottomBar>
        )}
      </AuthPageContent>
    </AuthPageLayout>
  );
}

/**
 * The automatic margin pushes the minutes to the far end of the line, and does so in right-to-left
 * languages too.
 */
const Estimate = styled.p(({ theme }) => ({
  display: 'flex',
  alignItems: 'center',
  gap: 8,
  width: 'calc(100% - 32px)',
  margin: 0,
  paddingBlock: 12,
  borderBlock: `1px solid ${theme.colors.divider}`,
  color: theme.colors.title,
  fontSize: '0.875rem',
  b: { marginInlineStart: 'auto', fontWeight: 500 },
}));

const List = styled.ol({
  display: 'grid',
  gap: 8,
  width: 'calc(100% - 32px)',
  margin: 0,
  padding: 0,
  listStyle: 'none',
});
