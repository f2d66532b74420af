import { escapeHtml } from '../html/escapeHtml';
import { removeEmojis } from '../text/emoji';
import { encodeBase64 } from '../text/encodeBase64';
import { formatName } from './formatName';

export interface Person {
  firstName?: string | null;
  lastName?: string | null;
  /** Some records have this name only. */
  displayName?: string | null;
  pictureUrl?: string | null;
}

interface AvatarSource {
  /** The address of a picture, or the person to show. */
  src?: string | Person | null;
  alt?: string;
  bgColor?: string;
}

/** The first and the last word of a name, for its initials: M and O for "Maya de la Ortiz". */
export function splitName(displayName = ''): Person {
  const [firstName, ...otherNames] = displayName.split(' ');
  return { firstName, lastName: otherNames.at(-1) };
}

const SIZE = 64;

/** The picture of an avatar and its description. A person without a picture gets one with their initials. */
export function avatarPicture({ src, alt, bgColor = '#4C76D0' }: AvatarSource) {
  if (!src || typeof src === 'string') return { pictureUsed: src || undefined, altUsed: alt };
  const { firstName, lastName } = src.firstName || src.lastName ? src : splitName(src.displayName ?? '');
  const initials = [firstName, lastName].map((name) => removeEmojis(name ?? '').charAt(0)).join('');
  return {
    pictureUsed: src.pictureUrl || drawInitials(initials.toLocaleUpperCase(), bgColor),
    altUsed: formatName(src) || (src.displayName ?? ''),
  };
}

/** Drawings by their initials and colour: a long list shows the same few again and again. */
const drawings = new Map<string, string>();

function drawInitials(initials: string, background: string) {
  const name = `${initials} ${background}`;
  const drawing = drawings.get(name) ?? writeDrawing(initials, background);
  drawings.set(name, drawing);
  return drawing;
}

function writeDrawing(initials: string, background: string) {
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" viewBox="0 0 ${SIZE} ${SIZE}"><rect width="100%" height="100%" fill="${background}"/><text x="${SIZE / 2}" y="${SIZE * 0.63}" text-anchor="middle" fill="#fff" font-family="Mallory Medium, Mallory, Helvetica, Arial, sans-serif" font-size="${SIZE / 2.5}">${escapeHtml(initials)}</text></svg>`;
  return `data:image/svg+xml;base64,${encodeBase64(drawing)}`;
}
