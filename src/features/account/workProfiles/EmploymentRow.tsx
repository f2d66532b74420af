/*
 * Draws one employer as a card with its logo, its name and, below, a spinner, a status or nothing.
 * It keeps no state: the caller says what is selected or opening, and handles the click.
 */
import { useIsMobile } from '../../../core/session/AppContext';
import { SizedSpinner } from '../../../ui/feedback/SizedSpinner';
import { EnterpriseLogoBox } from '../../person/shared/EnterpriseLogoBox';
import { EmploymentCard, EmploymentName, EmploymentStatus, EmploymentText } from './employmentList';

/**
 * Rows of pending engagements leave out both flags, so they are neither marked nor busy.
 */
interface EmploymentRowProps {
  logoUrl?: string;
  name?: string;
  status?: string;
  /** The app is signed in to this employer. */
  isSelected?: boolean;
  /** The app is about to switch to this employer. */
  isOpening?: boolean;
  onClick: () => void;
}

export function EmploymentRow({ logoUrl, name, status, isSelected, isOpening, onClick }: EmploymentRowProps) {
  // Off mobile the status stays in place during a switch.
  const isBusy = useIsMobile() && isOpening;
  return (
    <EmploymentCard isSelected={isSelected} aria-current={isSelected} onClick={onClick}>
      <EnterpriseLogoBox logoUrl={logoUrl} />
      <EmploymentText>
        <EmploymentName>{name}</EmploymentName>
        {isBusy ? <SizedSpinner size="small" /> : status && <EmploymentStatus>{status}</EmploymentStatus>}
      </EmploymentText>
    </EmploymentCard>
  );
}
