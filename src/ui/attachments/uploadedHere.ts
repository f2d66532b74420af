import type { UploadedFile } from './uploadedFiles';

const files = new Map<string, File>();

const addressOf = ({ secure_url, url }: UploadedFile) => secure_url ?? url ?? '';

/** Keeps the file of a new upload, so that nobody has to load it again to see its thumbnail. */
export const noteUpload = (uploaded: UploadedFile, file: File) => files.set(addressOf(uploaded), file);

/** The file itself when it was uploaded on this page, else its address. */
export const findPicture = (uploaded: UploadedFile) => files.get(addressOf(uploaded)) ?? addressOf(uploaded);
