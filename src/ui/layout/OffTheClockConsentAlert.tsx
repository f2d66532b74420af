import styled from '@emotion/styled';
import Alert from '@mui/material/Alert';
import { useState } from 'react';
import { useMessagingPreferences } from '../../core/messaging/MessagingPreferencesContext';
import { useTexts } from '../../i18n/useTexts';
import { PlainButton } from '../buttons/PlainButton';
import { ErrorView } from '../feedback/ErrorView';
import { touchArea } from '../theme/touchArea';

/** The value of `workHoursDeterminer` when the time clock decides who is at work, not the schedule. */
const TIME_CLOCK_DETERMINER = 'Time Clock';

/**
 * Says why the content is locked. Where workers may opt in, it can be closed, and asks for the consent again. When the
 * preferences have failed to load, it offers to load them instead: the worker may well be on the clock.
 */
export function OffTheClockConsentAlert() {
  const { t } = useTexts('feed');
  const { hasFailed, reload, employeeOptInEnabled, workHoursDeterminer, askForConsentAgain } =
    useMessagingPreferences();
  const [isShown, setIsShown] = useState(true);
  if (hasFailed) return <ErrorView reload={reload} height={240} />;
  if (!isShown) return null;
  return (
    <Notice
      variant="outlined"
      severity="info"
      closeText={t('global:close')}
      onClose={employeeOptInEnabled ? () => setIsShown(false) : undefined}
    >
      {workHoursDeterminer === TIME_CLOCK_DETERMINER ? (
        t('off-the-clock')
      ) : (
        <div>
          <strong>{t('unscheduled')}</strong>
          <br />
          {t('unscheduled-viewing')}
        </div>
      )}
      {employeeOptInEnabled && (
        <ViewAnyway onClick={askForConsentAgain}>{t('enable-off-the-clock-viewing')}</ViewAnyway>
      )}
    </Notice>
  );
}

const Notice = styled(Alert)(({ theme }) => ({
  alignItems: 'center',
  margin: theme.consentAlert.margin,
  padding: theme.consentAlert.padding,
  borderRadius: 8,
  borderColor: theme.colors.tavrinCtaColor,
  background: '#4f5dba06',
  color: theme.colors.textMain,
  '& .MuiAlert-icon': { height: 22, padding: 0, color: theme.colors.tavrinCtaColor },
  '& .MuiAlert-message': {
    display: 'flex',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 8,
    width: '100%',
    padding: '2px 0',
    // Otherwise the message would cut off the focus ring of its button.
    overflow: 'visible',
    fontSize: `${theme.consentAlert.fontSize}rem`,
  },
  '& .MuiAlert-action': { padding: 0, marginInlineEnd: 0, '& button': touchArea },
}));

const ViewAnyway = styled(PlainButton)(({ theme }) => ({
  ...touchArea,
  marginInlineStart: 'auto',
  padding: 4,
  color: theme.colors.btnActive,
  fontWeight: 500,
  lineHeight: 1,
}));
