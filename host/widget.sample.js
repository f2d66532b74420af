/* What the code above may look like:

listenToEvents({
  "global:onNetworkRequestFailed": function (errorMessage) {},
  "global:onError": function (message) {}
});

options = {
  locale: "en",
  sessionId: "0123456789abcdef0123456789abcdef",
  apiPath: "/tavrin/",
  locationId: "location-1",
  enterpriseId: "enterprise-1"
};

dashboardRenderWidget("PayrollProjection");

Later: forceRefresh();
*/
