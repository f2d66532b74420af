/*
 * Shows the chosen location and role as buttons that open the matching picker. The two callbacks
 * decide what appears: a missing one removes its button and changes the caption. The component
 * holds no choice itself; it gets an id and a role name, and looks up their picture, colour and
 * display name.
 */
import styled from '@emotion/styled';
import { useId } from 'react';
import { useTexts } from '../../../i18n/useTexts';
import { useBusinessById } from '../../timekeeping/shared/useBusinesses';
import { useLocationWorkerRoles } from '../../timekeeping/shared/useWorkerRoles';
import { BusinessAvatar } from '../parts/BusinessAvatar';
import { WorkRoleSwatch } from '../parts/WorkRoleSwatch';
import { PickerRow } from './PickerRow';

interface ChoiceButtonsProps {
  businessId?: string;
  workRoleName?: string;
  /**
   * Locks both buttons. The role button is also locked while there is no location.
   */
  disabled?: boolean;
  /** Absent where the worker can't choose the location. */
  goToSelectLocation?: () => void;
  /** Absent where the location asks for no role. */
  goToSelectWorkRole?: () => void;
}

/** The location and the role of the next punch, on buttons that lead to another choice. */
export function ChoiceButtons(props: ChoiceButtonsProps) {
  const { businessId, workRoleName, disabled, goToSelectLocation, goToSelectWorkRole } = props;
  const { t } = useTexts('clockIn');
  const business = useBusinessById(businessId);
  // Gives the role's colour and display name. If it knows no display name, the raw role name is
  // shown, and the prompt to choose appears only when there is no role name either.
  const roles = useLocationWorkerRoles(businessId);
  // Ties the caption to the group for screen readers, with an id that stays unique if the
  // component is rendered twice.
  const captionId = useId();
  // The last case also covers having neither callback, but then the caption isn't rendered.
  const caption =
    goToSelectLocation && goToSelectWorkRole
      ? t('label-select-location-and-work-role')
      : goToSelectLocation
        ? t('label-select-location')
        : t('label-select-work-role');
  return (
    <Choices role="group" aria-labelledby={captionId}>
      {(goToSelectLocation || goToSelectWorkRole) && <span id={captionId}>{caption}</span>}
      {goToSelectLocation && (
        <ChoiceButton disabled={disabled} onClick={goToSelectLocation}>
          <BusinessAvatar src={business.photoUrl?.[0]} loading={business.isLoading} />
          {business.displayName ?? t('button-label-select-location')}
        </ChoiceButton>
      )}
      {goToSelectWorkRole && (
        <ChoiceButton disabled={disabled || !businessId} onClick={goToSelectWorkRole}>
          <WorkRoleSwatch color={roles.getColor(workRoleName)} />
          {roles.getDisplayName(workRoleName) ?? workRoleName ?? t('button-label-select-work-role')}
        </ChoiceButton>
      )}
    </Choices>
  );
}

const Choices = styled.section({ display: 'grid', gap: 12, padding: 16 });

const ChoiceButton = styled(PickerRow)(({ theme }) => ({
  border: `1px solid ${theme.colors.divider}`,
  borderRadius: 8,
  '&:disabled': { opacity: 0.6 },
}));
