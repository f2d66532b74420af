/** A phone within rings, as it buzzes. */
export const PhoneIllustration = () => (
  <svg width={142} height={142} viewBox="0 0 142 142" fill="none" aria-hidden focusable={false}>
    <circle cx={71} cy={71} r={70} fill="#f7f8f9" />
    <circle cx={71} cy={71} r={54} fill="#eceef0" />
    <circle cx={71} cy={71} r={38} fill="#dfe2e6" />
    <g stroke="#637381" strokeWidth={3} strokeLinecap="round">
      <rect x={57} y={47} width={28} height={48} rx={5} fill="#fff" />
      <path d="M67 88h8" />
    </g>
  </svg>
);
