/** "pdf" for "report.final.pdf"; an empty text when the name has no dot. */
export function getFileExtension(fileName: string): string {
  return fileName.slice(findDot(fileName) + 1);
}

/** "report.final" for "report.final.pdf". */
export function getFileBaseName(fileName: string): string {
  return fileName.slice(0, findDot(fileName));
}

export function joinFileName(baseName: string, extension: string): string {
  return extension ? `${baseName}.${extension}` : baseName;
}

/** "invoicefdp.exe" for a name that a hidden character makes look like "invoiceexe.pdf". */
export function removeDirectionControls(fileName: string): string {
  return fileName.replace(/[\u061c\u200e\u200f\u202a-\u202e\u2066-\u2069]/g, '');
}

function findDot(fileName: string) {
  const dot = fileName.lastIndexOf('.');
  return dot < 0 ? fileName.length : dot;
}
