/*
 * Turns the address into form fields, and each edit into a record of changed address fields for
 * `change`. The selects show what `readHostOptions` makes of the address, so defaults appear in
 * them too. Options without a field of their own share one text input, written like a query
 * string.
 */
import { SUPPORTED_LANGUAGES } from '../../src/i18n/languages';
import { locations } from '../records/company';
import { people } from '../records/people';
import { readHostOptions } from './hostSetup';

const themes = ['mobile', 'default', 'console', 'kiosk'];
/**
 * Names that the text input leaves out, as they have a select here or are set elsewhere in the
 * host. For `page=index&locale=en&use24h=true` it shows only `use24h=true`.
 */
const SHOWN = ['page', 'panel', 'call', 'api', 'session', 'location', 'locale', 'theme'];

interface OptionFieldsProps {
  address: URLSearchParams;
  change: (changes: Record<string, string>) => void;
}

/** What the app tells the page before it draws a screen. Each change opens the page anew. */
export function OptionFields({ address, change }: OptionFieldsProps) {
  const options = readHostOptions(address, address.get('page') ?? 'index');
  const more = new URLSearchParams([...address].filter(([name]) => !SHOWN.includes(name))).toString();

  const changeMore = (text: string) => {
    // Every old option is first set to an empty text, or one deleted from the input would stay in
    // the address. With `use24h=true&answers=off` before and `answers=off` now, the change is an
    // empty `use24h` and `answers` as "off": the later spread wins.
    const removed = Object.fromEntries([...new URLSearchParams(more).keys()].map((name) => [name, '']));
    change({ ...removed, ...Object.fromEntries(new URLSearchParams(text)) });
  };

  return (
    <div className="fields">
      <label>
        Signed in
        <select
          value={people.find(({ sessionId }) => sessionId === options.sessionId)?.userName ?? 'none'}
          onChange={(event) => change({ session: event.target.value, location: '' })}
        >
          <option value="none">nobody</option>
          {people.map(({ userName, firstName, title }) => (
            <option key={userName} value={userName}>{`${firstName}, ${title}`}</option>
          ))}
        </select>
      </label>
      <label>
        Location
        <select value={options.locationId} onChange={(event) => change({ location: event.target.value })}>
          {locations.map(({ businessId, displayName }) => (
            <option key={businessId} value={businessId}>
              {displayName}
            </option>
          ))}
        </select>
      </label>
      <label>
        Language
        <select value={options.locale} onChange={(event) => change({ locale: event.target.value })}>
          {SUPPORTED_LANGUAGES.map((locale) => (
            <option key={locale}>{locale}</option>
          ))}
        </select>
      </label>
      <label>
        Theme
        <select value={options.themeName} onChange={(event) => change({ theme: event.target.value })}>
          {themes.map((theme) => (
            <option key={theme}>{theme}</option>
          ))}
        </select>
      </label>
      <form
        onSubmit={(event) => {
          // Otherwise the browser would submit the form itself and reload the whole host.
          event.preventDefault();
          // The input is uncontrolled, so its text is read only on submit. `DevelopmentHost` keys
          // this component by the address, which remounts it with a fresh `defaultValue`.
          changeMore(String(new FormData(event.currentTarget).get('more')));
        }}
      >
        <label>
          Other options
          <input
            name="more"
            defaultValue={more}
            placeholder="requiresBusiness=false&use24h=true&answers=off"
          />
        </label>
      </form>
    </div>
  );
}
