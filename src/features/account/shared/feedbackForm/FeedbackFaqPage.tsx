/*
 * Fills the accordion with fixed questions about signing in and the profile. Some answers are
 * plain text, others end in a link. The links for a forgotten password or username leave through
 * `onRedirect`, while the last one opens the ticket form inside the form's own router. That last
 * question makes this page the way to a ticket for people without a session.
 */
import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { useNavigate } from 'react-router';
import { useTexts } from '../../../../i18n/useTexts';
import { PlainButton } from '../../../../ui/buttons/PlainButton';
import { HostTitle } from '../../../../ui/layout/HostTitle';
import { touchArea } from '../../../../ui/theme/touchArea';
import { FeedbackAccordion } from './FeedbackAccordion';
import { FeedbackFormRoutes } from './FeedbackFormRoutes';

/** The page of the sign-in for a forgotten password or username. */
const RECOVERY_ROUTE = '/forgot-login-info';

/** Answers for people who can't sign in. */
export function FeedbackFaqPage({ onRedirect }: { onRedirect: (route: string) => void }) {
  const { t } = useTexts('feedbackForm');
  const navigate = useNavigate();
  // Shared by the password and the username answer. It uses `onRedirect` and not `navigate`,
  // because the form's own router has no page for this route.
  const recover = () => onRedirect(RECOVERY_ROUTE);
  // The ids need to be distinct, not consecutive. Their order in the list decides what is open at
  // the start: the password question, being first.
  return (
    <>
      <HostTitle>{t('login-faq')}</HostTitle>
      <FeedbackAccordion
        data={[
          {
            id: '1',
            title: t('i-forgot-my-password-how-do-i-obtain-it'),
            content: (
              <AnswerWithLink link={t('tap-here-to-reset-your-password')} follow={recover}>
                {t('please-return-to-login-page-and-hit-forgot-login-information-for-password')}
              </AnswerWithLink>
            ),
          },
          {
            id: '2',
            title: t('i-forgot-my-username-how-do-i-obtain-it'),
            content: (
              <AnswerWithLink link={t('tap-here-to-retrieve-your-username')} follow={recover}>
                {t('please-return-to-login-page-and-hit-forgot-login-information-for-username')}
              </AnswerWithLink>
            ),
          },
          {
            id: '3',
            title: t('how-can-i-update-my-tavrin-profile-email-address'),
            content: t('once-logged-in-navigate-to-your-profile-and-edit-email'),
          },
          {
            id: '4',
            title: t('how-can-i-update-my-tavrin-profile-password'),
            content: t('go-to-the-settings-page-and-select-password-change'),
          },
          {
            id: '6',
            title: t('i-get-username-not-found-how-can-i-login'),
            content: t('in-most-cases-your-username-will-be-the-same-as-your-email'),
          },
          {
            id: '7',
            title: t('none-of-the-above-resolved-my-issue'),
            content: (
              <AnswerWithLink
                link={t('open-support-ticket')}
                follow={() => navigate(FeedbackFormRoutes.CreateTicket)}
              >
                {t('please-contact-tavrin-support-by-using-the-accompanied-form')}
              </AnswerWithLink>
            ),
          },
        ]}
      />
    </>
  );
}

interface AnswerWithLinkProps {
  children: ReactNode;
  link: string;
  /**
   * Runs on a click on the link. It can leave the form or move within it, so the link is a button
   * without an address of its own.
   */
  follow: () => void;
}

/**
 * Puts the link below the text of the answer; the line break comes from `display: 'block'` on
 * `Link`.
 */
const AnswerWithLink = ({ children, link, follow }: AnswerWithLinkProps) => (
  <>
    {children}
    <Link onClick={follow}>{link}</Link>
  </>
);

/**
 * `touchArea` is spread first, so the properties after it win wherever both set the same one.
 */
const Link = styled(PlainButton)({
  ...touchArea,
  display: 'block',
  marginBlockStart: 10,
  fontWeight: 500,
  textAlign: 'start',
  textDecoration: 'underline',
});
