/**
 * Today on the phone's own calendar, for calls that go out before the business's time zone is known. If the business
 * has another date just now, the screen asks again.
 */
export function findPhoneDay() {
  const now = new Date();
  const [year, month, day] = [now.getFullYear(), now.getMonth(), now.getDate()];
  return { year, dayOfTheYear: (Date.UTC(year, month, day) - Date.UTC(year, 0, 0)) / 86_400_000 };
}
