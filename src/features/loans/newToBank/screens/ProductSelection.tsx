import { useState } from 'react'
import { Page, RadioField } from '@/core/components'
import { ROUTE_LOANS_NTB_CONSENT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useCapture, useLoanJourney, useProductTheme } from '../../shared/journey'
import { PRODUCT_TYPE } from '../../shared/loansEnums'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { submitProductSelection } from '../state'

export default function ProductSelection({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const { setProductTheme } = useProductTheme()
  const [productType, setChosen] = useState(useLoanJourney().productType)
  const { send, waiting } = useCapture(submitProductSelection, () => {
    setProductTheme(productType)
    navigation.navigate(ROUTE_LOANS_NTB_CONSENT)
  })
  const options = Object.values(PRODUCT_TYPE).map((value) => ({
    value,
    label: lt(`productSelection.${value}.title`),
    text: lt(`productSelection.${value}.description`),
  }))
  return (
    <Page
      title={lt('welcome.screenTitle')}
      progress={0.1}
      heading={lt('productSelection.title')}
      action={{ label: lt('actions.continue'), onPress: () => send({ productType }), loading: waiting }}
    >
      <RadioField options={options} value={productType} onChange={setChosen} />
    </Page>
  )
}
