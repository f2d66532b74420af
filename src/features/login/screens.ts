/** Loads with every page: names and loaders only. */
export const loginScreens = {
  // The `import()` sits inside the function, so a page's code is fetched when its loader is
  // called. A static import would load it with this list.
  LoginApp: async () => (await import('./app/LoginApp')).LoginApp,
  MobileRereruzIdaEmailCapture: async () =>
    (await import('./emailCapture/MobileRereruzIdaEmailCapture')).MobileRereruzIdaEmailCapture,
  // Key and component name differ here: callers look up the key, so renaming the component leaves
  // it alone.
  NewOnboardSuccessForQell: async () =>
    (await import('./onboarding/OnboardingSuccessPage')).OnboardingSuccessPage,
  OnboardNotificationCenter: async () =>
    (await import('./onboarding/NotificationConsentPage')).NotificationConsentPage,
  RereruzIdaBanner: async () => (await import('./shared/RereruzIdaBanner')).RereruzIdaBanner,
  RereruzIdaConnectPage: async () => (await import('./instantPay/EmbeddedConnectPage')).EmbeddedConnectPage,
  TPBalance: async () => (await import('./instantPay/TPBalance')).TPBalance,
  TermsOfServiceStandalone: async () =>
    (await import('./terms/TermsOfServiceStandalone')).TermsOfServiceStandalone,
};
