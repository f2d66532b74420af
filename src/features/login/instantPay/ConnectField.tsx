/*
 * Renders one term and its value as a dt and dd inside a div, so the caller has to supply the dl
 * around it.
 */
import styled from '@emotion/styled';
import type { ReactNode } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { PlainButton } from '../../../ui/buttons/PlainButton';
import { EditIcon } from '../../../ui/icons/actionIcons';
import { touchArea } from '../../../ui/theme/touchArea';

interface ConnectFieldProps {
  icon: ReactNode;
  title: string;
  value?: string;
  /** Stands after the value. */
  children?: ReactNode;
  description?: string;
  /** The partner can't do without it. */
  required?: boolean;
  /**
   * The pencil appears only when this is given.
   */
  edit?: () => void;
}

/** One thing that the worker is about to share. */
export function ConnectField(props: ConnectFieldProps) {
  const { icon, title, value, children, description, required, edit } = props;
  const { t } = useTexts(['onboard', 'global']);
  // An empty string counts as missing, just like undefined. An optional field without a value
  // shows neither the placeholder nor the error.
  const isMissing = required && !value;
  return (
    <Field>
      {icon}
      <dt>
        {title}
        {edit && (
          <Pencil aria-label={`${t('global:edit')}: ${title}`} aria-haspopup="dialog" onClick={edit}>
            <EditIcon width="1em" height="1em" />
          </Pencil>
        )}
      </dt>
      <dd>
        <bdi>{isMissing ? t('global:not-available-short') : value}</bdi>
        {children}
      </dd>
      {isMissing && <Missing>{t('instant-pay.field-not-blank')}</Missing>}
      {description && <dd>{description}</dd>}
    </Field>
  );
}

/**
 * The icon is placed against this box, in the 26 pixels kept free at its start. The child selector
 * leaves the pencil's icon in the text, as that one isn't a direct child.
 */
const Field = styled.div(({ theme }) => ({
  position: 'relative',
  paddingInlineStart: 26,
  fontSize: '0.875rem',
  lineHeight: 1.5,
  overflowWrap: 'anywhere',
  '& > svg': { position: 'absolute', insetBlockStart: 3, insetInlineStart: 0 },
  dt: { color: theme.colors.tableCell, fontSize: '0.75rem' },
  dd: { margin: 0, color: theme.colors.title },
  'dd + dd': { fontSize: '0.75rem' },
}));

/**
 * The doubled ampersand outranks the dd colour that Field sets; a single class would lose to it.
 */
const Missing = styled.dd(({ theme }) => ({ '&&': { color: theme.colors.tvInput.error } }));

const Pencil = styled(PlainButton)({
  ...touchArea,
  display: 'inline-flex',
  verticalAlign: 'middle',
  marginInlineStart: 8,
});
