/*
 * Lays out the location picker: a header with the search, the home location, the other locations,
 * and then the state of loading. Search text, results and handlers all come in as props, so the
 * parent does the searching and navigating.
 */
import type { Business } from '../../../core/session/sessionRecords';
import { useTexts } from '../../../i18n/useTexts';
import { ErrorView } from '../../../ui/feedback/ErrorView';
import { FoundCount } from '../../../ui/feedback/FoundCount';
import { ClockInLoadingScreen } from '../parts/ClockInLoadingScreen';
import { LocationRow } from './LocationRow';
import { PickerHeader } from './PickerHeader';

interface LocationPickerListProps {
  /**
   * Has its own loading flag, so its row can appear before its details are there. It is shown
   * whatever the search text is.
   */
  homeLocation?: Partial<Business> & { isLoading?: boolean };
  list: Business[];
  search: string;
  isLoading: boolean;
  hasFailed: boolean;
  reload: () => void;
  onBack: () => void;
  /**
   * Rows of the list hand over their whole record, while the home row passes only its id. A
   * handler must therefore cope without `location`.
   */
  onSelect: (businessId: string, location?: Business) => void;
  onSearch: (text: string) => void;
}

/** The locations that the worker can choose from, their own one first. */
export function LocationPickerList(props: LocationPickerListProps) {
  const { homeLocation, list, search, isLoading, hasFailed, reload, onBack, onSelect, onSearch } = props;
  const { t } = useTexts('clockIn');
  // The count waits until a search has finished without failure, so a passing 0 isn't announced.
  // It leaves out the home row.
  return (
    <>
      <PickerHeader
        title={t('label-select-location')}
        placeholder={t('label-search-location')}
        search={search}
        onSearch={onSearch}
        onBack={onBack}
      />
      {homeLocation && (
        <LocationRow
          location={homeLocation}
          note={`(${t('label-home')})`}
          isLoading={homeLocation.isLoading}
          onSelect={onSelect}
        />
      )}
      {list.map((location) => (
        <LocationRow
          key={location.businessId}
          location={location}
          onSelect={(id) => onSelect(id, location)}
        />
      ))}
      {isLoading && <ClockInLoadingScreen />}
      <FoundCount count={search && !isLoading && !hasFailed ? list.length : undefined} />
      {hasFailed && <ErrorView reload={reload} height={200} />}
    </>
  );
}
