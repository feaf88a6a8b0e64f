import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ErrorState, Icon, ListRow, Page } from '@/core/components'
import { CheckIcon, InfoIcon } from '@/core/components/icons/drawings'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { textsIn } from '@/core/i18n/texts'
import { type ROUTE_REQUEST_SERVICE_TNC, ROUTE_SERVICE_DETAILS_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import type { Consent } from '../state'

const getServicesTranslation = textsIn('global.contactForm.services')

const textOf = (key?: string) => (key ? getServicesTranslation(`tnc.${key}`, { defaultValue: '' }) : '')

function ServiceConsentItem({ title, description, infoTitle, infoDescription }: Consent) {
  const [showsInfo, setShowsInfo] = useState(false)
  const info = (
    <Icon touchable aria-label={textOf(infoTitle)} onPress={() => setShowsInfo(true)}>
      <InfoIcon />
    </Icon>
  )
  return (
    <>
      <ListRow
        icon={<CheckIcon />}
        title={textOf(title)}
        text={textOf(description)}
        value={!!infoDescription && info}
      />
      <GotItInfoSheet
        showModel={showsInfo}
        onDismiss={() => setShowsInfo(false)}
        icon={<InfoIcon />}
        title={textOf(infoTitle)}
        content={textOf(infoDescription)}
        buttonLabel={textOf('modalTncCta')}
      />
    </>
  )
}

export default function RequestServiceTncScreen({ navigation, route }: ScreenProps<typeof ROUTE_REQUEST_SERVICE_TNC>) {
  const { service, evaluation } = route.params
  const { t } = useTranslation()
  const { title, consents = [] } = evaluation.tnc ?? {}
  // Nobody can consent to a text that the app doesn't have.
  const texts = consents.length ? consents.map((one) => textOf(one.title) || textOf(one.description)) : [textOf(title)]
  if (!texts.every(Boolean))
    return (
      <Page title={service.description}>
        <ErrorState text={t('codes.apiCodes.SYSTEM_ERROR')} onRetry={navigation.goBack} />
      </Page>
    )
  return (
    <Page
      title={service.description}
      heading={textOf(title)}
      action={{
        label: t('global.contactForm.services.tnc.tncAgree'),
        onPress: () => navigation.navigate(ROUTE_SERVICE_DETAILS_SCREEN, route.params),
      }}
    >
      {consents.map((consent) => (
        <ServiceConsentItem key={consent.title} {...consent} />
      ))}
    </Page>
  )
}
