export const loginRecords = {
  captcha: { siteKey: 'stand-in-site-key', isCaptchaEnabled: true },
};
