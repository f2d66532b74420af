/** The providers' marks keep their own colours. */
export function GoogleLogo() {
  // The ring is four stroked arcs laid end to end: the third starts at 3.4 13.8 and moves by 11.5
  // 1.9 to 14.9 15.7, where the last begins. Move one end and its neighbour must follow, or a gap
  // shows.
  return (
    <svg
      width="20"
      height="20"
      viewBox="0 0 20 20"
      fill="none"
      strokeWidth="3.6"
      aria-hidden
      focusable={false}
    >
      <path d="M15.4 4.7A7.6 7.6 0 0 0 3.4 6.2" stroke="#EA4335" />
      <path d="M3.4 6.2a7.6 7.6 0 0 0 0 7.6" stroke="#FBBC05" />
      <path d="M3.4 13.8a7.6 7.6 0 0 0 11.5 1.9" stroke="#34A853" />
      <path d="M14.9 15.7A7.6 7.6 0 0 0 17.6 10H10" stroke="#4285F4" />
    </svg>
  );
}

/**
 * Filled with `currentColor`, so it takes the text colour around it. It is hidden from screen
 * readers, so a button that holds only this needs its own name.
 */
export function AppleLogo() {
  return (
    <svg width="20" height="20" viewBox="0 0 20 20" fill="currentColor" aria-hidden focusable={false}>
      <path d="M13.4 1c.1 1-.3 2-.9 2.700-.6.8-1.600 1.300-2.500 1.300-.1-1 .3-2 .9-2.700C11.500 1.600 12.500 1.100 13.400 1Z" />
      <path d="M16.600 6.900c-1.100.7-1.700 1.700-1.700 2.900 0 1.400.8 2.600 2.100 3.100-.3.9-.7 1.700-1.200 2.500-.8 1.200-1.600 2.300-2.800 2.300s-1.500-.7-2.900-.7-1.800.7-2.900.7c-1.200 0-2.100-1.100-2.900-2.300C2.700 13 1.700 9.200 3.300 6.700c.8-1.200 2.100-2 3.500-2 1.300 0 2.400.9 3.200.9.700 0 2.100-1 3.700-.9 1.200 0 2.200.6 2.900 1.600Z" />
    </svg>
  );
}
