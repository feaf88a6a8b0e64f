export { JourneyExitConfirmSheet } from './JourneyExitConfirmSheet'
