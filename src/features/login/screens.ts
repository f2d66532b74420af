/** Loads with every page: names and loaders only. */
export const loginScreens = {
  LoginApp: async () => (await import('./app/LoginApp')).LoginApp,
  MobileRereruzIdaEmailCapture: async () =>
    (await import('./emailCapture/MobileRereruzIdaEmailCapture')).MobileRereruzIdaEmailCapture,
  RereruzIdaBanner: async () => (await import('./shared/RereruzIdaBanner')).RereruzIdaBanner,
  TPBalance: async () => (await import('./instantPay/TPBalance')).TPBalance,
};
