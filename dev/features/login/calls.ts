/*
 * Lists ready-made calls for the sign-in and instant-pay screens, grouped under a title and, where
 * a group has one, the page they belong to. Each call is source text and not a function, so
 * neither the compiler nor a rename reaches inside it: a renamed global or changed argument has to
 * be followed here by hand. The last group names no page.
 */
import type { CallGroup } from '../../host/hostCalls';

/**
 * JSON text, put unquoted into the calls below. There it reads as an object literal, so the
 * function receives an object and not a string.
 */
const engagement =
  '{"enterpriseName":"harborlane","email":"luis@harborlane.example","firstName":"Luis","lastName":"Ortega"}';

export const loginCalls: CallGroup[] = [
  {
    title: 'Sign-in',
    page: 'login',
    calls: [
      'renderLoginPage({"urlEnterpriseName":"harborlane"})',
      'renderLoginPage({})',
      'renderLoginPage({"companyIdentifier":"lighthouse"})',
      'renderFindEnterprise()',
      'renderSsoSignIn()',
      'renderCreateProfile("harborlane")',
      'renderAddEmployment(null)',
      `renderSetupTavrinProfile(${engagement})`,
      `renderProcessEmailVerification("harborlane", ${engagement})`,
    ],
  },
  {
    title: 'Instant pay',
    page: 'instant_pay',
    calls: [
      `renderRereruzIda(${engagement})`,
      `renderRereruzIdaWithIntro(${engagement})`,
      'mobileRereruzIdaEmailCaptureRender()',
    ],
  },
  {
    title: 'Instant pay within another screen',
    page: 'index',
    calls: ['renderIntoContainer("#app", "PaydayScreen")'],
  },
  {
    title: 'Onboarding',
    page: 'feature-enablement',
    calls: ['renderFeatureEnablement("RereruzIda")', 'renderOnboardSuccess(true)'],
  },
  {
    title: 'Consent',
    page: 'onboard-notifications-center',
    calls: ['renderOnboardNotificationsCenter(true)'],
  },
  {
    title: 'Instant-pay widgets',
    page: 'widget',
    calls: ['renderRereruzIdaBalance(false)', 'renderRereruzIdaBanner(false)'],
  },
  {
    title: '… the open sign-in',
    calls: [
      'captchaPassed("captcha-token")',
      'captchaFailure()',
      'onIdpSignInSuccess("code", "Google")',
      'onIdpSignInError("Google")',
      'onCancelIdpSignIn()',
      'qrCodeScanned("{}")',
    ],
  },
];
