export const questions = ['isGcc', 'isModified', 'isInsured', 'isThirdParty', 'isMortgaged'] as const
