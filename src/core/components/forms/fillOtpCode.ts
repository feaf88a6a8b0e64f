/** Maps each box, by its index, to its character of the code. The boxes after a short code stay empty. */
export const fillOtpCode = (count: number, code = ''): Record<string, string> =>
  Object.fromEntries(Array.from({ length: count }, (_, at) => [String(at), code[at] ?? '']))
