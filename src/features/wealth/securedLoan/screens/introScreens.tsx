import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { InfoMessageRow, Page } from '@/core/components'
import { CashIcon, ChartIcon, DocumentIcon } from '@/core/components/icons/drawings'
import { PdfPage } from '@/core/documents/PdfPage'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { isLetIn } from '@/core/navigation/navigationService'
import {
  ROUTE_REVIEW_KEY_FACT,
  ROUTE_REVIEW_KEY_FACT_DOC,
  ROUTE_SECURE_LOAN_TERMS_CONDITION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { Emblem } from '../../bundle/components/Emblem'
import { ProductInfoCard } from '../../bundle/components/ProductInfoCard'
import { useWealthTexts } from '../../shared/useWealthTexts'
import { secureLoanKfsCheck } from '../state'
import { useIsPrivate, useLoanStep } from '../useLoanStep'
import { useWealthLombard } from '../useWealthLombard'
import '../texts'

/** Before sign-in it only informs: somebody new gets the facility with the bundle. */
export function SecureLoanFacilityScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const w = useWealthTexts('investment.securedLoan')
  const isCustomer = isLetIn()
  const { data, loading, error, fetchLombardProductInfo } = useWealthLombard(isCustomer)
  const isOpen = loading || (data.isValid && !data.hasFacility)
  const obstacle = error ? 'unchecked' : data.hasFacility ? 'hasFacility' : 'notEligible'
  const proceed = { label: w('proceed'), onPress: () => navigation.navigate(ROUTE_REVIEW_KEY_FACT), loading }
  return (
    <Page
      title={w('securedLoanfacility')}
      action={isOpen ? proceed : !!error && { label: t('kit.tryAgain'), onPress: fetchLombardProductInfo }}
    >
      <ProductInfoCard
        headTitle={w('velmoraSecured')}
        subTitle={w('financialGoals')}
        subHeadTitle={w('followingOptions')}
        tamsaSaverBenifitsVal={[
          { icon: <CashIcon />, text: w('cashforPersonal') },
          { icon: <ChartIcon />, text: w('investmentsWithUs') },
        ]}
      />
      {isCustomer && !isOpen && <InfoMessageRow infoMessage={w(obstacle)} />}
    </Page>
  )
}

export function ReviewKeyFactScreen({ navigation }: ScreenProps) {
  const w = useWealthTexts('bundlePreposition.keyFact')
  const dispatch = useDispatch()
  const [isRead, setIsRead] = useState(false)
  const proceed = () => {
    dispatch(secureLoanKfsCheck(isRead))
    navigation.navigate(ROUTE_SECURE_LOAN_TERMS_CONDITION)
  }
  return (
    <Page
      {...useLoanStep('keyFacts')}
      picture={<Emblem icon={<DocumentIcon />} />}
      heading={w('reviewKey')}
      action={{ label: w('proceed'), onPress: proceed, disabled: !isRead }}
    >
      <ConsentLine
        value={isRead}
        onChange={setIsRead}
        text={`${w('keyFactS')}<kfs>${w('keyStatement')}</kfs>`}
        links={{ kfs: () => navigation.navigate(ROUTE_REVIEW_KEY_FACT_DOC) }}
      />
    </Page>
  )
}

export function LombardKfsDocumentScreen() {
  const w = useWealthTexts('bundlePreposition.keyFact')
  const url = pictureUrl(`wealth/common/lombard/KFS-${useIsPrivate() ? 'Private' : 'Gold'}.pdf`)
  return <PdfPage title={w('keyStatement')} url={url} />
}
