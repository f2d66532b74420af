/* Events from the app to the host. */
{listeners}

/* What the host passes: options = { locale: "en", sessionId: "...", ... }; */
{news_feed_engine_environment_variables}

/* The one call that draws a screen, such as newsfeedRenderFeed(), newsfeedRenderEditPost(post) or newsfeedRenderNewPost(). */
{entry_point}
