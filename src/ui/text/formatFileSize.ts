const BYTES_PER_MEGABYTE = 1024 * 1024;

/** The size in megabytes as the device writes numbers, without the unit. */
export function formatFileSize(bytes: number, decimals = 1): string {
  const digits = { minimumFractionDigits: decimals, maximumFractionDigits: decimals };
  return (bytes / BYTES_PER_MEGABYTE).toLocaleString(undefined, digits);
}
