/** iPhones type curly quotes, which the bank's formats don't accept. */
export const withPlainQuotes = (text: string) => text.replace(/[‘’]/g, "'").replace(/[“”]/g, '"')
