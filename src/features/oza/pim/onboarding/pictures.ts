export const CHILD_PICTURES = 'oza/AE/mobile/pim/onboarding'
