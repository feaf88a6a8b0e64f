import { useTexts } from '@/core/i18n/useTexts'
import '../shared/texts'
import './texts'

export const useErrandTexts = (isEncashJourney?: boolean) =>
  useTexts(`codes.casa.tavrinor.${isEncashJourney ? 'encashment' : 'bookcertificate'}`)
