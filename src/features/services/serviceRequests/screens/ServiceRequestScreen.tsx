import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { AccountRow, Loaded, Page, RadioField, Section, Sheet } from '@/core/components'
import { textsIn } from '@/core/i18n/texts'
import { describeSource } from '@/core/journey/sources'
import {
  ROUTE_CASA_OPEN_LETTER_REQUEST,
  ROUTE_REQUEST_SERVICE_ERROR_SCREEN,
  ROUTE_REQUEST_SERVICE_TNC,
  ROUTE_REQUEST_SERVICE_UPDATE_ADDRESS,
  ROUTE_SERVICE_DETAILS_SCREEN,
  ROUTE_SERVICE_REQUEST_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import type { ApiFailure } from '@/core/state/requestState'
import { showFailure } from '@/core/state/showFailure'
import { useLazyRead } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { isLetter, mapServiceCodes, serviceErrorOf } from '../services'
import {
  LETTERS_SUBTYPE,
  requestServiceDetails,
  requestServiceOptions,
  type ServiceCard,
  type ServiceOption,
} from '../state'

const getServicesTranslation = textsIn('global.contactForm.services')

/** Lists the services. Opened a second time with `subServices`, it lists those of one service. */
export default function ServiceRequestScreen({ navigation, route }: ScreenProps<typeof ROUTE_SERVICE_REQUEST_SCREEN>) {
  const { subServices } = route.params
  const { t } = useTranslation()
  const services = useRead(requestServiceOptions, undefined, { skip: Boolean(subServices) })
  const options = subServices ?? (services.response && mapServiceCodes(services.response))
  const [chosen, setChosen] = useState(subServices?.length === 1 ? 0 : -1)
  const [cards, setCards] = useState<ServiceCard[]>()
  const service = options?.[chosen]

  const handleServiceDetailsError = (error: ApiFailure, otherwise?: () => void) => {
    const config = service && serviceErrorOf(error, service)
    return config ? navigation.navigate(ROUTE_REQUEST_SERVICE_ERROR_SCREEN, { config }) : otherwise?.()
  }
  const evaluation = useLazyRead(requestServiceDetails, {
    onError: (error, { tell }) => handleServiceDetailsError(error, tell),
  })
  const evaluate = async (wanted: ServiceOption, card?: ServiceCard) => {
    setCards(undefined)
    const { caseTypeCode, subCaseTypeCode } = wanted
    const outcome = await evaluation.send({ caseTypeCode, subCaseTypeCode, productId: card?.id })
    if (!outcome.ok) return
    const { tnc } = outcome.response
    // The bank may return the selection again, although a card has been chosen.
    const productSelection = card ? undefined : outcome.response.productSelection
    if (productSelection?.cards?.length) setCards(productSelection.cards)
    else if (productSelection?.cards) handleServiceDetailsError({ errorCode: 'NO_ELIGIBLE_PRODUCTS' })
    // The bank requires a product to be chosen, but returned none that the app can read.
    else if (productSelection) showFailure({})
    else
      navigation.navigate(tnc ? ROUTE_REQUEST_SERVICE_TNC : ROUTE_SERVICE_DETAILS_SCREEN, {
        service: wanted,
        evaluation: outcome.response,
        card,
      })
  }

  const next = () => {
    if (!service) return
    if (!subServices) navigation.push(ROUTE_SERVICE_REQUEST_SCREEN, { subServices: service.crmSubCaseTypes ?? [] })
    else if (service.subCaseTypeCode === LETTERS_SUBTYPE.MORE) navigation.navigate(ROUTE_CASA_OPEN_LETTER_REQUEST)
    else if (isLetter(service)) navigation.navigate(ROUTE_REQUEST_SERVICE_UPDATE_ADDRESS, { service })
    else evaluate(service)
  }

  return (
    <Page
      title={t('global.contactForm.requestService.heading')}
      heading={t('global.contactForm.requestService.subHeading')}
      action={{ label: t('global.contactForm.next'), onPress: next, disabled: !service, loading: evaluation.waiting }}
    >
      <Loaded state={{ ...services, response: options }}>
        {(all) => (
          <RadioField
            options={all.map(({ description }, value) => ({ value, label: description }))}
            value={chosen}
            onChange={setChosen}
          />
        )}
      </Loaded>
      <Sheet
        visible={Boolean(cards)}
        onDismiss={() => setCards(undefined)}
        title={getServicesTranslation('general.whichCard')}
      >
        <Section gap="none">
          {cards?.map((card, at) => (
            <AccountRow
              key={card.id}
              {...describeSource(card)}
              divided={at > 0}
              onSelect={() => service && evaluate(service, card)}
            />
          ))}
        </Section>
      </Sheet>
    </Page>
  )
}
