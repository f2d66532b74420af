/*
 * Tells the worker that the action was cancelled and ends the flow when they press Done.
 */
import { useTexts } from '../../../i18n/useTexts';
import { Icon } from '../../../ui/icons/Icon';
import { ActionButton } from '../parts/ActionButton';
import { BottomActionBar } from '../parts/BottomActionBar';
import { Divider } from '../parts/Divider';
import { IconBadge, ScreenTitle } from '../parts/ScreenTitle';
import { QuestionBody } from '../questions/questionLayout';

/** The end of an action that the worker has declined. */
export function CancelledScreen({ onDone }: { onDone: (details: object) => void }) {
  const { t } = useTexts('clockIn');
  // A red circle of radius 9 around the point 12,12, crossed by a diagonal from 5.7,5.7 to
  // 18.3,18.3.
  const icon = (
    <IconBadge>
      <Icon color="#d32f2f">
        <path d="M12 3a9 9 0 1 0 0 18 9 9 0 1 0 0-18M5.7 5.7l12.6 12.6" />
      </Icon>
    </IconBadge>
  );
  // Done passes an empty object, so this ending carries details, unlike the questionnaire warning,
  // which calls onDone with none.
  return (
    <>
      <ScreenTitle icon={icon}>{t('cancelled-title')}</ScreenTitle>
      <Divider />
      <QuestionBody style={{ textAlign: 'center' }}>{t('cancelled-message')}</QuestionBody>
      <BottomActionBar>
        <ActionButton onClick={() => onDone({})}>{t('button-label-done')}</ActionButton>
      </BottomActionBar>
    </>
  );
}
