import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page, useForm } from '@/core/components'
import { CUSTOMER } from '@/core/navigation/answers'
import { ROUTE_CASA_ONBOARDING_FATCA_CRS_TAX } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { UsPersonQuestions } from '@/features/applicant/tax/UsPersonQuestions'
import { fatcaOf, tickedIn } from '@/features/applicant/tax/tax'
import { customerMoreInfoSelector } from '../../customerRecord'
import { useStep } from '../../useStep'
import { fatcaCrsTaxInfoSelector, setAllFatcaData } from '../state'

export default function FatcaDeclarationScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { fatca } = useAppSelector(fatcaCrsTaxInfoSelector)
  const before = tickedIn(fatca)
  const { isTaxableOutSideUae } = useAppSelector(customerMoreInfoSelector)
  // `isTaxableOutSideUae` is answered on the next step, so this one was completed, unless a saved application lacks it.
  const isAnswered = before.length > 0 || (isTaxableOutSideUae !== '' && Object.keys(fatca).length > 0)
  const { logAnalyticEvents } = useStep('MoreDetails', 'USTaxDetails', {
    adjustEventName: 'ZUS_KYC_loaded',
    gaEventName: 'CASA_MoreInfo_USTax_PageLoaded',
  })
  const form = useForm(
    { ticked: isAnswered ? before : undefined },
    { ticked: (ticked) => !ticked && t('codes.casa.onboarding.chooseOneOrNone') },
    { keeps: CUSTOMER },
  )

  const next = form.submit(({ ticked }) => {
    dispatch(setAllFatcaData(fatcaOf(ticked)))
    logAnalyticEvents({ adjustEventName: 'ZUS_KYC_completed' })
    navigation.navigate(ROUTE_CASA_ONBOARDING_FATCA_CRS_TAX)
  })

  return (
    <Page
      title={t('codes.casa.onboarding.fatcsTaxCrsInfo.heading')}
      progress={0.56}
      heading={t('applicant.tax.usTitle')}
      intro={t('codes.casa.onboarding.fatcsTaxCrsInfo.usIntro')}
      action={{ label: t('codes.casa.onboarding.nextButtonLabel'), onPress: next }}
    >
      <UsPersonQuestions {...form.choice('ticked')} />
    </Page>
  )
}
