/*
 * Turns the questionnaire's renewal variant into a component that a route can show.
 */
import type { ScreenProps } from '@/core/navigation/screenProps'
import CpraQuestionnaireScreen from './CpraQuestionnaireScreen'

const CpraRenewalScreen = (props: ScreenProps) => <CpraQuestionnaireScreen {...props} isRenewal />

export default CpraRenewalScreen
