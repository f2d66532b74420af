/*
 * Shows whether the worker has agreed to waive a meal, as a titled block in the style of the
 * history lines.
 */
import styled from '@emotion/styled';
import { useTexts } from '../../../i18n/useTexts';
import { InitialsAvatar } from '../../../ui/people/InitialsAvatar';
import type { TimesheetDayMeta } from '../api/dayRecords';
import { HistoryLine } from './HistoryLine';

/**
 * The record may lack this part, so whoever renders the block has to check for it first.
 */
type MealWaiverAgreementProps = NonNullable<TimesheetDayMeta['workerEngagementApi']>;

/** The worker has agreed to go without the meal that they are due. */
export function MealWaiverAgreement({ mealWaived, pictureUrl, nickName }: MealWaiverAgreementProps) {
  // Keys without a prefix belong to `timesheet`; yes and no are shared texts and need their
  // `global:`.
  const { t } = useTexts('timesheet');
  return (
    <Block>
      <Title>{t('meal-waiver-agreement-title')}</Title>
      <HistoryLine
        picture={
          <InitialsAvatar size="xxxs" src={pictureUrl} style={{ fontSize: 9 }}>
            {nickName}
          </InitialsAvatar>
        }
      >
        {t('meal-waiver-agreement-value', { value: t(mealWaived ? 'global:yes' : 'global:no') })}
      </HistoryLine>
    </Block>
  );
}

const Block = styled.section({ marginBottom: '2.25rem' });

const Title = styled.h2(({ theme }) => ({
  margin: '0 0 8px',
  color: theme.colors.title,
  fontSize: '1rem',
  fontWeight: 500,
}));
