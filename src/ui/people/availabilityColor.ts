const COLORS: Record<string, string> = { A: '#58B957', UA: '#DB524B', U: '#a9aaa6' };

/** The colour of a person's availability code: available, unavailable or unknown. */
export function availabilityColor(code?: string | null) {
  return COLORS[code ?? ''] ?? '#D7D7D7';
}
