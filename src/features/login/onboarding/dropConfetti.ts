import { prefersCalm } from '../../../core/platform/prefersCalm';

const COLORS = ['#4f5dba', '#ff7c00', '#41ab2e', '#f4c20d', '#e0447c', '#3fbed0'];
const PIECES = 200;
/** In heights of the window a second. */
const SLOWEST = 0.1;

interface Piece {
  /** In parts of the window. */
  x: number;
  y: number;
  speed: number;
  turn: number;
  color: string;
}

/**
 * Lets pieces of paper fall over the canvas until the returned function is called. For people whom moving pictures make
 * dizzy, they hang still.
 */
export function dropConfetti(canvas: HTMLCanvasElement) {
  const context = canvas.getContext('2d');
  const isCalm = prefersCalm();
  const pieces = Array.from({ length: PIECES }, createPiece);
  let frame = 0;
  let drawnAt = 0;

  function draw(now: number) {
    // Somebody who comes back to the page finds the paper where it was.
    const seconds = Math.min((now - drawnAt) / 1000, 0.1);
    drawnAt = now;
    canvas.width = innerWidth;
    canvas.height = innerHeight;
    for (const piece of pieces) {
      piece.y = (piece.y + piece.speed * seconds) % 1;
      piece.turn += piece.speed * seconds * 12;
      if (context) drawPiece(context, piece);
    }
    if (!isCalm) frame = requestAnimationFrame(draw);
  }
  frame = requestAnimationFrame(draw);
  return () => cancelAnimationFrame(frame);
}

const createPiece = (_: unknown, index: number): Piece => ({
  x: Math.random(),
  y: Math.random(),
  speed: SLOWEST * (1 + Math.random()),
  turn: Math.random() * Math.PI,
  color: COLORS[index % COLORS.length] ?? '',
});

function drawPiece(context: CanvasRenderingContext2D, { x, y, turn, color }: Piece) {
  const { width, height } = context.canvas;
  const sway = Math.sin(turn) * 12;
  context.setTransform(
    Math.cos(turn),
    Math.sin(turn),
    -Math.sin(turn),
    Math.cos(turn),
    x * width + sway,
    y * height,
  );
  context.fillStyle = color;
  context.fillRect(-4, -3, 8, 6 * Math.abs(Math.cos(turn * 1.7)) + 1);
}
