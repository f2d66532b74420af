/*
 * Draws a sheet with a folded corner, whose colour and mark come from the first group that lists
 * the file's extension.
 */
import { Icon, type IconProps } from '../icons/Icon';

/** Groups of file types, each with the colour of its sheet and the mark on it. */
const FILE_TYPE_GROUPS = [
  { extensions: ['doc', 'docx', 'pdf', 'txt'], color: '#4F5DBA', mark: 'M8 12h8M8 15h8M8 18h5' },
  { extensions: ['jpg', 'jpeg', 'png', 'gif'], color: '#26A197', mark: 'm7 18 3.5-4.5 2.5 3 1.5-1.5L17 18z' },
  { extensions: ['mp4', 'mov'], color: '#D02E2E', mark: 'M10 12v6l5-3z' },
  { extensions: ['zip', 'rar', 'tar'], color: '#CA6100', mark: 'M12 9v1M12 12v1M12 15v3' },
  { extensions: ['html', 'js', 'java'], color: '#53585F', mark: 'm10 12-3 3 3 3M14 12l3 3-3 3' },
  {
    extensions: ['mp3', 'wav', 'm4a'],
    color: '#5F27D6',
    mark: 'M11 17.5V12l4-1v5.5M9.5 17.5h1.5M13.5 16.5H15',
  },
  { extensions: ['ppt', 'pptx'], color: '#CA6100', mark: 'M8 18v-3M12 18v-6M16 18v-4' },
  { extensions: ['xls', 'xlsx', 'csv'], color: '#45AB2E', mark: 'M8 12h8v6H8zM8 15h8M12 12v6' },
];

interface FileTypeIconProps extends IconProps {
  /** Without its dot. */
  extension: string;
}

export function FileTypeIcon({ extension, ...props }: FileTypeIconProps) {
  // Upper case is lowered first: "PDF" finds the group of "pdf". An empty extension, or one with
  // its dot such as ".pdf", finds no group.
  const group = FILE_TYPE_GROUPS.find(({ extensions }) => extensions.includes(extension.toLowerCase()));
  // Without a group the sheet is grey and bare. The caller's props come last, so a `size` or
  // `color` given there wins over the values here.
  return (
    <Icon size={32} strokeWidth={1.5} color={group?.color ?? '#A0A4A8'} {...props}>
      <path d="M14 2.5H6.5A1.5 1.5 0 0 0 5 4v16a1.5 1.5 0 0 0 1.5 1.5h11A1.5 1.5 0 0 0 19 20V7.5zM14 2.5v5h5" />
      {group && <path d={group.mark} />}
    </Icon>
  );
}
