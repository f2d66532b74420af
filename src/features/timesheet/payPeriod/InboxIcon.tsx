import { Icon } from '../../../ui/icons/Icon';

export function InboxIcon() {
  return (
    <Icon size={48} strokeWidth={1.5}>
      <path d="M3 13v5a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2v-5M3 13l3-8h12l3 8M3 13h5l1.5 3h5l1.5-3h5" />
    </Icon>
  );
}
