export { Intro } from './Intro'
export { Underlined } from './Underlined'
