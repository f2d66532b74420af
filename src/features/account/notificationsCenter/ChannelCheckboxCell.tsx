import { LabeledCheckbox } from '../../../ui/forms/LabeledCheckbox';
import { HiddenText } from '../../../ui/labels/HiddenText';

interface ChannelCheckboxCellProps {
  /** Names the notification and the channel to people who don't see the table. */
  name: string;
  /** Whether the notification can come on this channel. */
  isOffered: boolean;
  isChecked: boolean;
  disabled: boolean;
  onChange: (isChecked: boolean) => void;
}

export const ChannelCheckboxCell = ({ name, isOffered, isChecked, ...props }: ChannelCheckboxCellProps) => (
  <td>
    {isOffered && (
      <LabeledCheckbox
        {...props}
        classic={false}
        checked={isChecked ?? false}
        label={<HiddenText>{name}</HiddenText>}
      />
    )}
  </td>
);
