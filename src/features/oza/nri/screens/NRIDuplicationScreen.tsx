import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Page, RadioField } from '@/core/components'
import { ROUTE_NRI_ACCOUNT_EXISTS_SCREEN, ROUTE_NRI_DETAILS_FORM_SCREEN } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

const NRIoptions = [
  { value: ROUTE_NRI_ACCOUNT_EXISTS_SCREEN, label: 'codes.oza.dariruzBankNRI.duplicationCheckScreen.option1' },
  { value: ROUTE_NRI_DETAILS_FORM_SCREEN, label: 'codes.oza.dariruzBankNRI.duplicationCheckScreen.option2' },
] as const

export default function NRIDuplicationScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const [next, setNext] = useState<(typeof NRIoptions)[number]['value']>()
  return (
    <Page
      testID="AccountDuplication"
      title={t('codes.oza.dariruzBankNRI.duplicationCheckScreen.heading')}
      heading={t('codes.oza.dariruzBankNRI.duplicationCheckScreen.title')}
      action={{
        label: t('codes.oza.dariruzBankNRI.duplicationCheckScreen.buttonLabel'),
        disabled: !next,
        onPress: () => next && navigation.navigate(next),
      }}
    >
      <RadioField
        options={NRIoptions.map(({ value, label }) => ({ value, label: t(label) }))}
        value={next}
        onChange={setNext}
      />
    </Page>
  )
}
