const BYTES_PER_MEGABYTE = 1024 * 1024;

/** The size in megabytes, without the unit. */
export function formatFileSize(bytes: number, decimals = 1): string {
  return (bytes / BYTES_PER_MEGABYTE).toFixed(decimals);
}
