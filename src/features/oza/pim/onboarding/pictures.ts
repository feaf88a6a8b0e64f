export const PICTURES = 'oza/AE/mobile/pim/onboarding'
