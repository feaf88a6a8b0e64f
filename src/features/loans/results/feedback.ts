import { isOzaApp } from '@/core/utils/segments'

export const OZA_FEEDBACK = 'loanOzaOnboardingSuccess'
export const feedbackOfThisApp = () => (isOzaApp() ? OZA_FEEDBACK : 'loanOnboardingSuccess')
