export { Intro } from './Intro'
export { Underlined } from './Underlined'
export { UserIntro } from './UserIntro'
