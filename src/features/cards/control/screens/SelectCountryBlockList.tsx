import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { ROUTE_CARD_CONTROL_BLOCK_COUNTRY_LIST } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Switches } from '../components/Switches'
import { countriesOf } from '../rules'

export default function SelectCountryBlockList({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_CONTROL_BLOCK_COUNTRY_LIST>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.cardControl')
  const { continent, onChange } = route.params
  const [blocked, setBlocked] = useState(route.params.blocked)
  const change = (codes: string[]) => {
    setBlocked(codes)
    onChange(codes)
  }
  return (
    <Page
      title={text(`names.${continent.code}`, { defaultValue: continent.name })}
      action={{ label: t('common.continue'), onPress: () => navigation.goBack() }}
    >
      <Switches items={countriesOf([continent])} blocked={blocked} onChange={change} />
    </Page>
  )
}
