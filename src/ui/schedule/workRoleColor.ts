import { wrapIndex } from '../wrapIndex';

export interface WorkRoleLook {
  workerRoleInstanceId?: string;
  /** The role's name. */
  workerRole?: string;
  /** The role's place in the palette, from 1. */
  metaOrdinal?: number;
}

/** The role that the server makes up for shifts without one. */
export const AUTO_GENERATED_WORK_ROLE = 'AUTO_GENERATED_WORK_ROLE';

/** [light, dark] */
const WORK_ROLE_PALETTE = [
  ['#1A47A6', '#4C76D0'],
  ['#FF993A', '#CA6100'],
  ['#7FA3AE', '#667E85'],
  ['#4D77DA', '#123D88'],
  ['#579ED1', '#447DA6'],
  ['#44C4BA', '#26A197'],
  ['#5F27D6', '#4210AC'],
  ['#96B981', '#759263'],
  ['#B7C942', '#6B7B09'],
  ['#A16DE9', '#774EAE'],
  ['#EDC565', '#C7941A'],
  ['#428FA7', '#13708D'],
] as const;

/** The same role has the same colour on every screen and in the company's other programs. */
export function workRoleColor(role?: WorkRoleLook | null, isDark = false) {
  if (role?.workerRoleInstanceId === AUTO_GENERATED_WORK_ROLE) return '#6570B3';
  const slot = role?.metaOrdinal ? role.metaOrdinal - 1 : hashName(role?.workerRole ?? '');
  const colors = WORK_ROLE_PALETTE[wrapIndex(slot, WORK_ROLE_PALETTE.length)];
  return colors?.[isDark ? 1 : 0] ?? '';
}

/** Unlike the usual hash of a text, the sum itself is not cut to 32 bits; only the shift cuts. */
function hashName(name: string) {
  let hash = 0;
  for (let index = 0; index < name.length; index += 1) {
    hash = (hash << 5) - hash + name.charCodeAt(index);
  }
  return Math.abs(hash);
}
