/* What the code above may look like:

listenToEvents({
  "login:idpSignIn": function (provider) {},
  "global:pageTitleChanged": function (title) {},
  "login:scanQRCode": function () {},
  "login:unmount": function (data) {},
  "login:loggedIn": function (data) {},
  "login:loggedOut": function () {},
  "login:showCaptcha": function () {},
  "login:ssoRedirect": function (enterpriseMetaData) {}
});

options = {
  locale: "en",
  apiPath: "https://api.example.com/tavrin/",
  isMultiEngagementEnabled: true,
  requiresBusiness: false,
  appVersion: ""
};

renderLoginPage();
*/
