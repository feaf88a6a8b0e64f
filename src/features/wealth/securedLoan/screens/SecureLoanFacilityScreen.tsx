import { useTranslation } from 'react-i18next'
import { InfoMessageRow, Page } from '@/core/components'
import { CashIcon, ChartIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { isSignInComplete } from '@/core/navigation/navigationService'
import { ROUTE_REVIEW_KEY_FACT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ProductInfoCard } from '../../bundle/components/ProductInfoCard'
import { useWealthLombard } from '../useWealthLombard'

/** Before sign-in this page only informs, because new customers get the facility with the bundle. */
export default function SecureLoanFacilityScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const w = useTexts('codes.wealthOnboarding.investment.securedLoan')
  const isCustomer = isSignInComplete()
  const { data, loading, error, fetchLombardProductInfo } = useWealthLombard(isCustomer)
  const obstacle = error ? 'unchecked' : data.hasFacility ? 'hasFacility' : data.isValid === false && 'notEligible'
  const proceed = { label: w('proceed'), onPress: () => navigation.navigate(ROUTE_REVIEW_KEY_FACT), loading }
  const tryAgain = { label: t('common.tryAgain'), onPress: fetchLombardProductInfo }
  return (
    <Page title={w('securedLoanfacility')} action={error ? tryAgain : isCustomer && !obstacle && proceed}>
      <ProductInfoCard
        headTitle={w('velmoraSecured')}
        subTitle={w('financialGoals')}
        subHeadTitle={w('followingOptions')}
        tamsaSaverBenifitsVal={[
          { icon: <CashIcon />, text: w('cashforPersonal') },
          { icon: <ChartIcon />, text: w('investmentsWithUs') },
        ]}
      />
      {obstacle && <InfoMessageRow infoMessage={w(obstacle)} />}
    </Page>
  )
}
