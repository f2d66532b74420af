import { useCurrentProfile } from '../../../core/session/AppContext';
import { ProfileEditorForm } from './ProfileEditorForm';

export interface MobileProfileManagementProps {
  /** When false, the editor shows no pictures and leaves them as they are. */
  canUploadAvatar?: boolean;
}

/** A person's own profile. The host has the button that saves it. */
export function MobileProfileManagement({ canUploadAvatar = true }: MobileProfileManagementProps) {
  return useCurrentProfile() ? <ProfileEditorForm canUploadAvatar={canUploadAvatar} /> : null;
}
