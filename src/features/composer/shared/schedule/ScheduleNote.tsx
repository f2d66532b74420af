import styled from '@emotion/styled';
import { useEffect } from 'react';
import { useController, useFormContext, useWatch } from 'react-hook-form';
import { formatStoredDate } from '../../../../core/dates/formatDates';
import { useIsConsole } from '../../../../core/session/AppContext';
import { useTexts } from '../../../../i18n/useTexts';
import { CloseButton } from '../../../../ui/buttons/CloseButton';
import { FormErrorText } from '../../../../ui/feedback/FormErrorText';
import type { ComposerFields } from '../composerFields';
import { isAhead } from './serverTimes';
import { useIsAhead } from './useIsAhead';

/** When the text will go out and expire, where that has been chosen. One that would expire first can't be sent. */
export function ScheduleNote({ postNow }: { postNow: () => void }) {
  const { t } = useTexts('feed');
  const isConsole = useIsConsole();
  const { control, trigger, getValues, formState } = useFormContext<ComposerFields>();
  const [deliveryDate, expiryDate] = useWatch({ control, name: ['deliveryDate', 'expiryDate'] });
  const storedExpiry = formState.defaultValues?.expiryDate;

  const { field, fieldState } = useController({
    control,
    name: 'expiryDate',
    rules: {
      validate: (expiry) =>
        expiry === null ||
        lastsBeyond(expiry, getValues('deliveryDate'), storedExpiry) ||
        t('expires-too-early'),
    },
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: both dates decide whether the expiry comes too early.
  useEffect(() => void trigger('expiryDate'), [trigger, deliveryDate, expiryDate]);

  const isScheduled = useIsAhead(deliveryDate);
  const planned = isScheduled && t('to-be-posted-on', { date: formatStoredDate(deliveryDate) });
  const isOut = deliveryDate === formState.defaultValues?.deliveryDate;
  return (
    <div ref={field.ref} tabIndex={-1}>
      <Line>
        <Note role="status">{planned || (deliveryDate && !isOut && t('delivery-time-passed'))}</Note>
        {/* On the console, "Post now" takes the schedule away. */}
        {planned && !isConsole && (
          <CloseButton aria-label={`${t('global:remove')}: ${planned}`} onClick={postNow} />
        )}
      </Line>
      <Note role="status">{expiryDate && t('expires-on', { date: formatStoredDate(expiryDate) })}</Note>
      <FormErrorText error={fieldState.error} />
    </div>
  );
}

/** Server times compare as texts. What has expired already can still be edited. */
const lastsBeyond = (expiry: string, delivery: string | null, storedExpiry?: string | null) =>
  delivery !== null && isAhead(delivery) ? expiry >= delivery : isAhead(expiry) || expiry === storedExpiry;

const Line = styled.div({ display: 'flex', alignItems: 'center', justifyContent: 'space-between' });

const Note = styled.div(({ theme }) => ({
  color: theme.colors.historyRecordDescription,
  fontSize: '0.8125rem',
  '&:empty': { display: 'none' },
}));
