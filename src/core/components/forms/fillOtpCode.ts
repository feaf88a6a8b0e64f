/** A code's characters by the number of their box, from 0; boxes behind a short code stay empty. */
export const fillOtpCode = (count: number, code = ''): Record<string, string> =>
  Object.fromEntries(Array.from({ length: count }, (_, at) => [String(at), code[at] ?? '']))
