/** Only needed in browsers. */
export function keepPhoneWidth() {}
