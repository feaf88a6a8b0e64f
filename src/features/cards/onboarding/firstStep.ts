import {
  ROUTE_CARD_ONBOARDING_EID_UPLOAD,
  ROUTE_CARD_ONBOARDING_ENTER_RODE_DETAILS,
} from '@/core/navigation/routeNames'
import type { CardCmsRecord } from '../content/useCardContent'
import { type Application, hasOption, type ProductItem } from './application'

export const eventParamsOf = ({ cardName, data }: ProductItem, content: CardCmsRecord) =>
  Object.entries({
    totalCards: String(data.cards.length),
    journeyType: data.journeyType ?? 'ETP',
    cardType: hasOption(content, 'DIGITAL_CARD') ? 'DIGITAL' : 'PHYSICAL',
    minimumSalary: content.minSalaryRequired ?? '',
    entryPoint: 'Dashboard',
    productVariant: cardName,
    recommendedCard: data.cards[0]?.cardName ?? '',
    digitalCardOpted: '',
    appRefId: '',
  }).map(([key, value]) => ({ key, value }))

export const firstStepOf = ({ cardData }: Application) =>
  hasOption(cardData, 'RODE_ID') ? ROUTE_CARD_ONBOARDING_ENTER_RODE_DETAILS : ROUTE_CARD_ONBOARDING_EID_UPLOAD
