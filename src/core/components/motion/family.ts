export { FadeInView } from './FadeInView'
