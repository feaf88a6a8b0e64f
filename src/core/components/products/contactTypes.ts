/** Whose contacts are shown: the bank's, or those of the customer's segment. */
export const ContactUsTypes = { GENERIC: 'GENERIC', SEGMENTED: 'SEGMENTED' } as const
