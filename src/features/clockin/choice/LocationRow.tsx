/*
 * Draws one location as a row with picture, name and optional note, and reports its id when
 * chosen.
 */
import type { Business } from '../../../core/session/sessionRecords';
import { BusinessAvatar } from '../parts/BusinessAvatar';
import { PickerRow } from './PickerRow';

interface LocationRowProps {
  location: Partial<Business>;
  /** Stands behind the name. */
  note?: string;
  isLoading?: boolean;
  onSelect: (businessId: string) => void;
}

export function LocationRow({ location, note, isLoading, onSelect }: LocationRowProps) {
  const { businessId = '', displayName, photoUrl } = location;
  // `bdi` isolates the name's writing direction, so a right-to-left name doesn't reorder the note
  // behind it.
  return (
    <PickerRow onClick={() => onSelect(businessId)}>
      <BusinessAvatar src={photoUrl?.[0]} loading={isLoading} />
      <span>
        <bdi>{displayName}</bdi> {note}
      </span>
    </PickerRow>
  );
}
