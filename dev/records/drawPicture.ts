/** A small landscape in colours of its own, the same for the same name. */
export function drawPicture(name: string) {
  const seed = [...name].reduce((sum, letter) => (sum * 31 + letter.charCodeAt(0)) % 3600, 7);
  const hue = seed % 360;
  const hill = 40 + (seed % 50);
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 150" width="800" height="600">
  <rect width="200" height="150" fill="hsl(${hue} 70% 88%)"/>
  <circle cx="${50 + hill}" cy="45" r="18" fill="hsl(${hue + 40} 90% 70%)"/>
  <path d="M0 120 Q${hill} 50 110 110 T200 90 V150 H0Z" fill="hsl(${hue} 45% 62%)"/>
  <path d="M0 135 Q70 ${hill + 40} 200 130 V150 H0Z" fill="hsl(${hue - 20} 45% 45%)"/>
</svg>`;
}
