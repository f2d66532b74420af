import { useTexts } from '../../../i18n/useTexts';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { Loader } from '../../../ui/feedback/Loader';
import { HiddenText } from '../../../ui/labels/HiddenText';
import { DayClocksEditor } from './DayClocksEditor';
import { useDayClocksLoading } from './useDayClocksLoading';

/** Each time that the day has loaded, the editor begins anew with it. */
export function DayClocksRoot() {
  const { t } = useTexts('ta');
  const { record, hasFailed, reload } = useDayClocksLoading();
  return (
    <>
      <HiddenText as="h1">{t('clocks')}</HiddenText>
      {record ? (
        <DayClocksEditor record={record} />
      ) : hasFailed ? (
        <ErrorView reload={reload} />
      ) : (
        <Loader blocking={false} />
      )}
    </>
  );
}
