import styled from '@emotion/styled';
import { useFormContext, useWatch } from 'react-hook-form';
import { formatStoredDate } from '../../../../core/dates/formatDates';
import { useTexts } from '../../../../i18n/useTexts';
import type { ComposerFields } from '../composerFields';
import { isAhead } from './serverTimes';

/** When the text will go out and expire, where that has been chosen. */
export function ScheduleNote() {
  const { t } = useTexts('feed');
  const { control } = useFormContext<ComposerFields>();
  const [deliveryDate, expiryDate] = useWatch({ control, name: ['deliveryDate', 'expiryDate'] });
  const notes = [
    isAhead(deliveryDate) && t('to-be-posted-on', { date: formatStoredDate(deliveryDate) }),
    expiryDate && t('expires-on', { date: formatStoredDate(expiryDate) }),
  ];
  return <Note role="status">{notes.filter(Boolean).join(' ')}</Note>;
}

const Note = styled.div(({ theme }) => ({
  color: theme.colors.historyRecordDescription,
  fontSize: '0.8125rem',
  '&:empty': { display: 'none' },
}));
