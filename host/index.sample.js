/* What the code above may look like:

listenToEvents({
  "feed:editPostClicked": function (post) {},
  "feed:createNewPostClicked": function () {},
  "feed:onFeedRead": function () {},
  "feed:onPostSaved": function (post) {},
  "feed:onPostSaveFailed": function (error) {},
  "feed:onPostValidated": function (validationResult) {},
  "feed:onPostModified": function (isDirty) {},
  "feed:onAttachmentClick": function (data) {},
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

newsfeedRenderFeed();

Other screens: newsfeedRenderEditPost(post), newsfeedRenderSinglePost(post), newsfeedRenderNewPost(),
newsfeedRenderNewSurvey(). Later: newsfeedForceRefresh(), newsfeedChangeLocation(businessId),
newsfeedSubmitPost(), newsfeedScrollTop().
*/
