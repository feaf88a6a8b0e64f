/** The general contacts of the bank, or those for the customer's segment. */
export const ContactUsTypes = { GENERIC: 'GENERIC', SEGMENTED: 'SEGMENTED' } as const
