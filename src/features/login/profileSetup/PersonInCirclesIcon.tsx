/**
 * Draws a decorative person on two nested circles; it is hidden from screen readers, so text
 * nearby must carry the meaning.
 */
export function PersonInCirclesIcon() {
  return (
    <svg width="142" height="142" viewBox="0 0 142 142" fill="none" aria-hidden focusable={false}>
      <circle cx="71" cy="71" r="70" fill="#f1effb" />
      <circle cx="71" cy="71" r="52" fill="#dfe5f7" />
      <circle cx="71" cy="58" r="15" fill="#4f5dba" />
      <path d="M41 101a30 26 0 0 1 60 0Z" fill="#242365" />
    </svg>
  );
}
