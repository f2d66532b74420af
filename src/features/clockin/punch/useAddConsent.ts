import { moment } from '../../../core/dates/moment';
import { useStoreDispatch, useStoreSelector } from '../../../core/store/hooks';
import { selectClocks } from '../state/clocksSlice';
import { addConsent, type ConsentRecord } from '../state/consentsSlice';

/** Gives a function that builds the record of an answer to a question of consent, with the date of today. */
export function useConsentRecordBuilder() {
  const { workerId = '' } = useStoreSelector(selectClocks).worker;
  return (
    type: ConsentRecord['type'],
    action: ConsentRecord['action'],
    initiatorType?: ConsentRecord['initiatorType'],
  ): ConsentRecord => {
    const today = moment();
    return { action, dayOfTheYear: today.dayOfYear(), initiatorType, type, workerId, year: today.year() };
  };
}

/** Keeps an answer until the punch that it belongs to has gone out. */
export function useAddConsent() {
  const dispatch = useStoreDispatch();
  const buildRecord = useConsentRecordBuilder();
  return (...answer: Parameters<typeof buildRecord>) => {
    dispatch(addConsent(buildRecord(...answer)));
  };
}
