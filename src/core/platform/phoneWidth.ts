/** A phone is as wide as a phone. */
export function keepPhoneWidth() {}
