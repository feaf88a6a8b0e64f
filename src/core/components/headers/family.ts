export { Auth } from './Auth'
