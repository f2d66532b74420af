/**
 * Today on the phone's own calendar, for calls that go out before the business is known. Where that has another day just
 * now, the screen asks for it.
 */
export function findPhoneDay() {
  const now = new Date();
  const [year, month, day] = [now.getFullYear(), now.getMonth(), now.getDate()];
  return { year, dayOfTheYear: (Date.UTC(year, month, day) - Date.UTC(year, 0, 0)) / 86_400_000 };
}
