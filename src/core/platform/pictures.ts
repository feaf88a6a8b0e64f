/** Only needed in browsers. Phones scroll independently of JavaScript. */
export function letPicturesPass() {}
export const isScrolled = () => false
