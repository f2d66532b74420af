/*
 * Shows an open MUI menu with one item for each country, inside a `SearchableList`. The rows are
 * built once for each mount, so they keep the language they had then. A pick closes the menu first
 * and reports the country after that.
 */
import Menu from '@mui/material/Menu';
import MenuItem from '@mui/material/MenuItem';
import { useMemo } from 'react';
import { getCurrentLanguage } from '../../i18n/currentLanguage';
import { SearchableList } from '../forms/SearchableList';
import { type CountryCode, drawFlag, getCountries, getCountryCallingCode } from './phoneNumbers';

interface CountryMenuProps {
  /**
   * A function, so that the button is looked up when the menu is placed and not while its parent
   * renders.
   */
  findButton: () => Element | null;
  chosen: CountryCode;
  choose: (country: CountryCode) => void;
  close: () => void;
}

/** All countries with their flags and codes, in the order of the language. */
export function CountryMenu({ findButton, chosen, choose, close }: CountryMenuProps) {
  const countries = useMemo(listCountries, []);
  return (
    <Menu
      open
      onClose={close}
      anchorEl={findButton}
      slots={{ list: SearchableList }}
      slotProps={{ paper: { sx: { maxHeight: 300 } } }}
    >
      {countries.map(({ code, name, callingCode }) => (
        <MenuItem
          key={code}
          title={`${name} +${callingCode}`}
          selected={code === chosen}
          sx={{ gap: 1, minHeight: 44, whiteSpace: 'normal', overflowWrap: 'anywhere' }}
          onClick={() => {
            close();
            choose(code);
          }}
        >
          {drawFlag(code)} {name}{' '}
          <span dir="ltr" style={{ whiteSpace: 'nowrap' }}>
            +{callingCode}
          </span>
        </MenuItem>
      ))}
    </Menu>
  );
}

function listCountries() {
  // `Intl` takes only hyphens in a language tag: `pt_BR` would throw a RangeError, `pt-BR` works.
  const language = getCurrentLanguage().replace('_', '-');
  // English names stand in when the browser has none for the language.
  const names = new Intl.DisplayNames([language, 'en'], { type: 'region' });
  return getCountries()
    .map((code) => ({ code, name: names.of(code) ?? code, callingCode: getCountryCallingCode(code) }))
    .sort((one, other) => one.name.localeCompare(other.name, language));
}
