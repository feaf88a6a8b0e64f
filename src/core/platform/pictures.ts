/** A phone scrolls its pages beside the scripts. */
export function letPicturesPass() {}
export const isScrolled = () => false
