/* The host puts its own code in the place of each name in braces. */
listenToEvents({
  "global:onAttachmentClick": function (data) {
    // The host's text lands inside the function body, so it reads the argument under the name
    // given here, data. Renaming a parameter breaks any inserted code that reads it. Since the
    // name in braces has a line of its own, text that ends in a line comment can't swallow the
    // closing brace.
    {mobile_client_callback_on_attachment_click}
  },
  "global:onAttachmentBoxClick": function (data) {
    // A name left in its braces still parses, as a block that reads a variable. It fails with a
    // ReferenceError only once the event arrives, unless the page has a variable of that name.
    // Empty text makes the event do nothing.
    {mobile_client_callback_on_attachment_box_click}
  },
  "global:onAttachmentDownloadClick": function (data) {
    {mobile_client_callback_on_attachment_download_click}
  },
  "global:pageTitleChanged": function (title) {
    {mobile_client_callback_on_title_changed}
  },
  "global:onNetworkRequestFailed": function (errorMessage) {
    {mobile_client_callback_on_network_request_failed}
  },
  "global:onApiCallEnd": function (message) {
    {mobile_client_callback_api_calls_logging}
  },
  "global:onError": function (message) {
    {mobile_client_callback_log_error}
  },
  "announcement:open": function (objectId) {
    // Gets just the id, whereas "announcement:loaded" hands over the announcement, so code written
    // for one doesn't fit the other unchanged.
    {mobile_client_callback_on_announcement_open}
  },
  "announcement:loaded": function (announcement) {
    {mobile_client_callback_on_announcement_loaded}
  },
  "announcement:onSaved": function () {
    // As with deleting and editing below, no argument tells which announcement is meant. Code that
    // needs it must have kept it from an earlier event.
    {mobile_client_callback_on_announcement_saved}
  },
  "announcement:onDeleted": function () {
    {mobile_client_callback_on_announcement_deleted}
  },
  "announcement:onEdit": function () {
    {mobile_client_callback_on_announcement_edit}
  },
  "login:mailTo": function () {
    {mobile_client_callback_feedback_request}
  },
  "login:idpSignIn": function (provider) {
    {mobile_client_idp_sign_in}
  },
  "login:scanQRCode": function () {
    {mobile_client_scan_qr_code}
  },
  "login:loggedOut": function () {
    // "global:logout" and "termsOfServiceStandalone:logout" have names of their own in braces, so
    // clean-up that all three need must be put in at each.
    {mobile_client_callback_on_logged_out}
  },
  "login:showCaptcha": function () {
    {mobile_client_show_captcha}
  },
  "login:ssoRedirect": function (enterpriseMetaData) {
    // Gets metadata of the enterprise, while "my-work-profiles:sso-redirect" gets a URL: the two
    // can't share their code as it stands.
    {mobile_client_sso_redirect}
  },
  "login:openPrivacyPolicy": function () {
    {mobile_client_callback_open_privacy_policy_clicked}
  },
  "login:resendButtonClicked": function (timestamp) {
    {mobile_client_callback_resend_button_clicked}
  },
  "login:unmount": function (data) {
    // Of the unmount events in this table, only this one and "notificationsCenter:unmount" carry
    // data.
    {mobile_client_unmount}
  },
  "login:backupModuleState": function (data) {
    {mobile_client_callback_store_backup_data}
  },
  "login:saveCompanyIdentifier": function (companyIdentifier) {
    {mobile_client_callback_save_company_identifier}
  },
  "login:removeCompanyIdentifier": function (companyIdentifier) {
    {mobile_client_callback_remove_company_identifier}
  },
  "commonAccessRequest:goBack": function () {
    {mobile_client_callback_runtime_permission_explainer_dialog_dismiss_required}
  },
  "commonAccessRequest:goToSystemSettings": function () {
    {mobile_client_callback_system_runtime_permission_settings_requested}
  },
  "clockInStatus:goToConfirmation": function (clockingConfirmationArguments) {
    // The host leads from one clock-in screen to the other: this event carries the arguments for
    // the confirmation, and "clockInConfirmation:goToStatus" comes back with none.
    {mobile_client_callback_goToConfirmation}
  },
  "clockInStatus:screenChange": function () {
    {mobile_client_callback_clocking_status_widget_state_changed}
  },
  "clockInConfirmation:goToStatus": function () {
    {mobile_client_callback_goToStatus}
  },
  "clockInConfirmation:screenChange": function (size) {
    // Hands over a size, which the event of the same name from "clockInStatus" doesn't.
    {mobile_client_callback_screen_change}
  },
  "clockInConfirmation:setLocationRequired": function (isRequired) {
    // The argument decides, not the call: test isRequired before asking for the permission, as the
    // event can tell false as well as true.
    {mobile_client_callback_request_locations_runtime_permission}
  },
  "clockInConfirmation:onClockOutSummary": function () {
    {mobile_client_callback_on_clock_out_summary}
  },
  "feed:editPostClicked": function (post) {
    {mobile_client_callback_edit_post}
  },
  "feed:createNewPostClicked": function () {
    {mobile_client_callback_on_new_post_requested}
  },
  "feed:onFeedRead": function () {
    // The name in braces speaks of a count, but none is passed: code that shows one must get it
    // elsewhere.
    {mobile_client_callback_on_unread_count_updated}
  },
  "feed:onPostSaved": function (post) {
    {mobile_client_callback_on_post_saved}
  },
  "feed:onPostSaveFailed": function (error) {
    {mobile_client_callback_create_post_fail}
  },
  "feed:onPostValidated": function (validationResult) {
    {mobile_client_callback_create_new_post_mode_on_minimum_info_added}
  },
  "feed:onPostModified": function (isDirty) {
    // Follow isDirty both ways: a save button that is enabled on true has to be disabled again on
    // false.
    {mobile_client_callback_edit_existing_post_mode_on_changes_added}
  },
  "timesheet:goToSchedule": function (date) {
    {mobile_client_callback_open_day_schedule}
  },
  "timesheet:goToTimesheetDay": function (date) {
    {mobile_client_callback_on_go_to_timesheet_day_requested}
  },
  "epr:unmount": function () {
    {mobile_client_callback_unmount_epr}
  },
  "timesheet:isNotEmpty": function () {
    // No event in this table tells the opposite, so the host has to take a timesheet for empty
    // until this one arrives.
    {mobile_client_callback_timesheet_is_not_empty}
  },
  "global:linkClicked": function (param) {
    {mobile_client_callback_link_clicked}
  },
  "rereruzIda:goToWageStream": function (param) {
    {mobile_client_callback_go_to_wage_stream}
  },
  "notificationsCenter:openNotificationsSettings": function () {
    {mobile_client_callback_notification_center_open_notification_settings}
  },
  "notificationsCenter:unmount": function (data) {
    {mobile_client_callback_unmount_notification_center}
  },
  "mobileProfileManagement:disableSave": function (value) {
    // Nothing has been saved here, whatever the name in braces suggests: value concerns whether
    // saving is disabled. The saved profile comes with "mobileProfileManagement:saved".
    {mobile_client_callback_profile_management_save}
  },
  "mobileProfileManagement:unmount": function () {
    {mobile_client_callback_profile_unmount}
  },
  "chatCopilot:onOpen": function () {
    {mobile_client_callback_tavrin_chat_copilot_on_open}
  },
  "chatCopilot:close": function () {
    {mobile_client_callback_tavrin_chat_copilot_close}
  },
  "chatCopilot:recordingStart": function () {
    {mobile_client_callback_tavrin_chat_copilot_recording_start}
  },
  "chatCopilot:recordingStop": function () {
    {mobile_client_callback_tavrin_chat_copilot_recording_stop}
  },
  "chatCopilot:recordingRemove": function () {
    {mobile_client_callback_tavrin_chat_copilot_recording_remove}
  },
  "chatCopilot:refreshSchedule": function (data) {
    {mobile_client_callback_tavrin_chat_copilot_refresh_schedule}
  },
  "chatCopilot:showError": function () {
    // Comes without a message, so the host has to choose the words itself.
    {mobile_client_callback_tavrin_chat_copilot_show_error}
  },
  "termsOfServiceStandalone:unmount": function () {
    {mobile_client_callback_tavrin_tos_unmount}
  },
  "termsOfServiceStandalone:logout": function () {
    {mobile_client_callback_tavrin_tos_logout}
  },
  "mobileProfileManagement:saved": function (updatedTavrinProfileApi) {
    {mobile_client_callback_profile_management_profile_saved}
  },
  "my-work-profiles:add-employment": function () {
    {mobile_client_callback_add_employment}
  },
  "my-work-profiles:open-employment": function (employment) {
    {mobile_client_callback_open_employment}
  },
  "my-work-profiles:sso-redirect": function (url) {
    {mobile_client_work_profile_sso_redirect}
  },
  "my-work-profiles:list-of-active-engagements": function (engagements) {
    {mobile_client_work_profile_list_of_active_engagements}
  },
  "feedbackForm:unmount": function () {
    {mobile_client_callback_feedback_unmount}
  },
  "feedbackForm:uploadLogs": function () {
    {mobile_client_callback_feedback_upload_logs}
  },
  "feedbackForm:logoClick": function () {
    {mobile_client_callback_feedback_logo_click}
  },
  "rereruzIda:goToRereruzIda": function () {
    {mobile_client_callback_launch_instant_pay}
  },
  "rereruzIda:redirectTo": function (param) {
    {mobile_client_callback_redirect_to_instant_pay}
  },
  "featureEnablement:unmount": function () {
    // Three events share this name: "onboardSuccess:unmount" and "featureInformation:unmount" get
    // the same text. It can't tell from an argument which screen has gone; to treat them
    // differently, give each its own name here and in whatever fills them in. Variables declared
    // in the text don't clash, as each copy has its own function.
    {mobile_client_callback_feature_enablement_unmount}
  },
  "onboardSuccess:unmount": function () {
    {mobile_client_callback_feature_enablement_unmount}
  },
  "featureInformation:unmount": function () {
    {mobile_client_callback_feature_enablement_unmount}
  },
  "featureInformation:cancel": function () {
    // Cancelling has a name apart from the shared one for unmounting, so code put in there doesn't
    // run for this event.
    {mobile_client_callback_feature_information_cancel}
  },
  "global:logout": function () {
    {mobile_client_callback_logout}
  },
  "mobileTimeOff:onClose": function (date) {
    {mobile_client_callback_mobile_time_off_close}
  }
});
