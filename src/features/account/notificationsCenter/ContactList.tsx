/*
 * Lists the person's contacts, one line each, with the value, a mark for whether it's verified,
 * and a button that passes the contact's type to `edit`. The console puts a written label above
 * each line, where the phone shows an icon beside the value.
 */
import styled from '@emotion/styled';
import { useIsConsole } from '../../../core/session/AppContext';
import { useTexts } from '../../../i18n/useTexts';
import { Button } from '../../../ui/buttons/Button';
import { EllipsisText } from '../../../ui/labels/EllipsisText';
import { CheckStrokeIcon, EnvelopeIcon, PhoneIcon, UnverifiedIcon } from './notificationIcons';
import type { ContactItem } from './useContactItems';

interface ContactListProps {
  contacts: ContactItem[];
  disabled: boolean;
  edit: (type: ContactItem['type']) => void;
}

export function ContactList({ contacts, disabled, edit }: ContactListProps) {
  const { t } = useTexts(['notificationsCenter', 'global']);
  const isConsole = useIsConsole();
  // A missing value is tested first, so an empty contact asks to be added whatever `verified`
  // says. With a value, a verified one offers "edit" and an unverified one "verify or edit".
  const describeAction = ({ value, verified }: ContactItem) => {
    if (!value) return t('add-phone-or-email');
    return verified ? t('global:edit') : t('verify-or-edit');
  };
  // The type serves as the key, so `contacts` may hold each type only once.
  return contacts.map((contact) => {
    const isEmail = contact.type === 'email';
    const { type, value, verified } = contact;
    return (
      <Line key={type}>
        {isConsole && <Label>{isEmail ? t('email') : t('phone')}</Label>}
        <Contact>
          {!isConsole && (isEmail ? <EnvelopeIcon /> : <PhoneIcon />)}
          {value ? (
            <>
              <Value text={value} data-verified={verified} />
              {verified ? <CheckStrokeIcon /> : <UnverifiedIcon />}
            </>
          ) : (
            <span>{isEmail ? t('add-your-email') : t('add-your-phone')}</span>
          )}
        </Contact>
        <Button
          type="button"
          actionLink
          label={describeAction(contact)}
          aria-description={isEmail ? t('email') : t('phone')}
          disabled={disabled}
          onClick={() => edit(type)}
        />
      </Line>
    );
  });
}

const Line = styled.div(({ theme }) => ({
  display: 'flex',
  flexWrap: 'wrap',
  alignItems: 'center',
  columnGap: 12,
  minHeight: 52,
  padding: '8px 16px',
  '& > button': { marginInlineStart: 'auto' },
  '& + &': { borderBlockStart: `1px solid ${theme.colors.divider}` },
}));

/**
 * Taking the full width pushes the contact and its button onto the next row of the wrapping line.
 */
const Label = styled.h3({
  flexBasis: '100%',
  margin: 0,
  color: '#637381',
  fontSize: '0.6875rem',
  fontWeight: 500,
  textTransform: 'uppercase',
});

/**
 * Without `minWidth: 0` a flex item doesn't shrink below its content, and a long address would
 * widen the line.
 */
const Contact = styled.div({
  display: 'flex',
  alignItems: 'center',
  gap: 8,
  minWidth: 0,
  color: '#637381',
  fontSize: '0.875rem',
});

/**
 * React writes the boolean as the text "true" or "false", which the selector compares. An
 * unverified value keeps the grey of `Contact`.
 */
const Value = styled(EllipsisText)(({ theme }) => ({
  maxWidth: 220,
  '&[data-verified=true]': { color: theme.colors.title },
}));
