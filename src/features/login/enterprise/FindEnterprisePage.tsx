/*
 * Draws the form in which a person names a company, while useFindEnterprise does the searching
 * behind it. The page passes its search options on to that hook and gets back the field, the
 * submit handler and the busy, empty and error states that it shows. Inside the console the form
 * takes typed names; elsewhere the same button also asks for a scan as long as the field is empty.
 * Callers frame the form with their own heading, host title, footer and links.
 */
import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { usePageTitle } from '../../../core/bridge/usePageTitle';
import { useAppContext } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { ClassicBigButton } from '../../../ui/buttons/ClassicBigButton';
import { AuthTextField } from '../../../ui/forms/AuthTextField';
import { exactInput } from '../../../ui/forms/exactInput';
import { AuthText, AuthTextRow } from '../../person/shared/AuthText';
import { AppLogoIcon } from '../layout/AppLogoIcon';
import { AuthForm } from '../layout/AuthForm';
import { AuthPageContent } from '../layout/AuthPageContent';
import { AuthPageLayout } from '../layout/AuthPageLayout';
import { SkipForNowLink } from '../layout/SkipForNowLink';
import { findCompanyHost } from './findCompanyHost';
import { QrCodeIcon } from './QrCodeIcon';
import { type FindEnterpriseOptions, useFindEnterprise } from './useFindEnterprise';

interface FindEnterprisePageProps extends FindEnterpriseOptions {
  onBack?: () => void;
  /**
   * Left out, this counts as no, and the page shows no way round the search.
   */
  canSkip?: boolean;
  /** Stands below the button. */
  footer?: ReactNode;
  /** The heading. */
  pageTitle?: string;
  /** The host's title; an empty text shows none. */
  mobilePageTitle?: string;
}

/** Where somebody names the employer, or scans the code that hangs on its wall. */
export function FindEnterprisePage(props: FindEnterprisePageProps) {
  // What is left in options after the page's own props are taken out goes to the hook as it is, so
  // a new search option needs no change here.
  const { onBack, canSkip, footer, pageTitle, mobilePageTitle, ...options } = props;
  const { t } = useTexts(['auth', 'onboard', 'global']);
  const { isConsole, appState } = useAppContext();
  // A field with only spaces counts as empty: it gives the scan label outside the console and a
  // disabled button inside it.
  const { field, submit, isBusy, isEmpty, errorText } = useFindEnterprise(options);
  // An empty mobilePageTitle is a choice and stays empty, since ?? falls back to the translated
  // title only for null or undefined; with || it would be lost.
  usePageTitle(mobilePageTitle ?? t('onboard:find-current-employer'));
  return (
    <AuthPageLayout onBack={onBack}>
      <AuthPageContent id="find-enterprise-page" data-testid="find-enterprise-page">
        <AppLogoIcon />
        <AuthText as="h1" data-testid="find-enterprise-page-title">
          {pageTitle ?? t('enter-your-company-name-to-continue')}
        </AuthText>
        <AuthForm noValidate onSubmit={submit}>
          <AuthTextField
            {...field}
            placeholder={t('onboard:find-enterprise.company-identifier')}
            errorText={errorText && <span role="alert">{errorText}</span>}
            endAdornment={
              <CompanyHost>
                {findCompanyHost(isConsole ? location.href : (appState.apiPath ?? ''))}
              </CompanyHost>
            }
            autoComplete="organization"
            attributes={{ 'data-testid': 'company-name-input', maxLength: 30, ...exactInput }}
          />
          {!isConsole && (
            <AuthTextRow as="p" small>
              <QrCodeIcon />
              {t('scan-code-at-work-location')}
            </AuthTextRow>
          )}
          <ClassicBigButton
            type="submit"
            purple
            loading={isBusy}
            disabled={isConsole && isEmpty}
            id="find-enterprise-continue-button"
            data-testid="continue"
          >
            {isEmpty && !isConsole ? t('scan-qr-code') : t('global:continue')}
          </ClassicBigButton>
        </AuthForm>
        {canSkip && <SkipForNowLink />}
        {footer}
      </AuthPageContent>
    </AuthPageLayout>
  );
}

const CompanyHost = styled.span(({ theme }) => ({ color: theme.colors.tableCell }));
