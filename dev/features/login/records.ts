export const loginRecords = {
  captcha: { siteKey: 'stand-in-site-key', isCaptchaEnabled: true },
  /** Where people can work beside the bakeries. It has no logo. */
  secondEnterprise: {
    enterpriseId: 'ent-dockside',
    name: 'dockside',
    displayName: 'Dockside Diner',
    logoUrl: undefined,
  },
  /** An employer with a sign-in of its own. */
  ssoEnterprise: {
    enterpriseId: 'ent-lighthouse',
    name: 'lighthouse',
    displayName: 'Lighthouse Hotels',
    logoUrl: undefined,
    ssoURL: 'https://lighthouse.example/sso',
    mobileSsoURL: 'https://lighthouse.example/mobile-sso',
  },
};
