import styled from '@emotion/styled';
import { type ReactNode, useRef, useState } from 'react';
import { useTexts } from '../../i18n/useTexts';
import { PlainButton } from '../buttons/PlainButton';
import { StyledTextField, type StyledTextFieldProps } from '../forms/StyledTextField';
import { ChevronDownIcon } from '../icons/ChevronIcons';
import { OnDemand } from '../OnDemand';
import {
  type CountryCode,
  drawFlag,
  findNationalDigits,
  formatPhoneNumber,
  getCountryCallingCode,
  readPhoneNumber,
} from './phoneNumbers';

export interface PhoneInputProps extends Omit<StyledTextFieldProps, 'value' | 'onChange' | 'slotProps'> {
  /** "+" and digits: the code of the country and the number. */
  value?: string;
  onChange: (number: string) => void;
  /** The country of a number that is typed without a country code. */
  defaultCountry?: CountryCode;
  /** Stands at the end of the line. */
  endAdornment?: ReactNode;
}

/** A phone number of any country, typed with its code or without, after the country has been picked. */
export function PhoneInput({
  value = '',
  onChange,
  defaultCountry = 'US',
  endAdornment,
  ...field
}: PhoneInputProps) {
  const { t } = useTexts('profile');
  const [chosenCountry, setChosenCountry] = useState(defaultCountry);
  // What somebody is typing, shown as they type it: it is formatted once they leave the field.
  const [draft, setDraft] = useState<string>();
  // What the number was read from, and in which country.
  const [source, setSource] = useState({ number: '', text: '', typedIn: defaultCountry });
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const button = useRef<HTMLButtonElement>(null);
  const { country } = readPhoneNumber(value, chosenCountry);

  function read(text: string, typedIn: CountryCode) {
    const { number } = readPhoneNumber(text, typedIn);
    setSource({ number, text, typedIn });
    onChange(number);
  }

  function chooseCountry(chosen: CountryCode) {
    setChosenCountry(chosen);
    setDraft(undefined);
    if (!value || getCountryCallingCode(chosen) === getCountryCallingCode(country)) return;
    // Also after a wrong pick, the right one finds all that was typed.
    const { text, typedIn } = value === source.number ? source : { text: value, typedIn: country };
    read(findNationalDigits(text, typedIn), chosen);
  }

  return (
    <>
      <StyledTextField
        isNewDesign
        autoComplete="off"
        type="tel"
        {...field}
        value={draft ?? formatPhoneNumber(value)}
        onChange={(event) => {
          // Reads all keys for the country that was shown at the first one: "011" leads abroad from the US alone.
          const typedIn = draft === undefined ? country : chosenCountry;
          setDraft(event.target.value);
          setChosenCountry(typedIn);
          read(event.target.value, typedIn);
        }}
        onBlur={(event) => {
          setDraft(undefined);
          field.onBlur?.(event);
        }}
        slotProps={{
          input: {
            endAdornment,
            startAdornment: (
              <CountryButton
                ref={button}
                aria-label={`${t('profileManagement.country')}: ${country}`}
                aria-haspopup="menu"
                aria-expanded={isMenuOpen}
                disabled={field.disabled}
                onClick={() => setIsMenuOpen(true)}
              >
                {drawFlag(country)}
                <ChevronDownIcon size={16} />
              </CountryButton>
            ),
          },
        }}
      />
      {isMenuOpen && (
        <OnDemand load={loadMenu} onFailure={() => setIsMenuOpen(false)}>
          {({ CountryMenu }) => (
            <CountryMenu
              findButton={() => button.current}
              chosen={country}
              choose={chooseCountry}
              close={() => setIsMenuOpen(false)}
            />
          )}
        </OnDemand>
      )}
    </>
  );
}

const loadMenu = () => import('./CountryMenu');

const CountryButton = styled(PlainButton)(({ theme }) => ({
  ...theme.flexCenter,
  flexShrink: 0,
  minWidth: 44,
  minHeight: 44,
  marginInlineEnd: 4,
}));
