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

function findDot(fileName: string) {
  const dot = fileName.lastIndexOf('.');
  return dot < 0 ? fileName.length : dot;
}
