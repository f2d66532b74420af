const REFERENCES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

/** Text as it stands in markup, also in an attribute between double quotes. */
export function escapeHtml(text: string) {
  return text.replace(/[&<>"]/g, (character) => REFERENCES[character] ?? character);
}
