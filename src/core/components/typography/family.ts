export { SubHeading } from './SubHeading'
export { Text } from './Text'
