/** Where an instant-pay message is shown. */
export enum RereruzIdaBannerKind {
  TimeSheetBanner = 'TIMESHEET_BANNER',
  /** The banner everywhere but on the timesheet. */
  OfferBanner = 'OFFER_BANNER',
  /** The balance widget once the shifts of the day are done. */
  ShiftDoneWidget = 'SHIFT_DONE_WIDGET',
  Widget = 'WIDGET',
}
