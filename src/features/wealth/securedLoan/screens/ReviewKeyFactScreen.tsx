import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import { DocumentIcon } from '@/core/components/icons/drawings'
import { useTexts } from '@/core/i18n/useTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ROUTE_REVIEW_KEY_FACT_DOC, ROUTE_SECURE_LOAN_TERMS_CONDITION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { Emblem } from '../../bundle/components/Emblem'
import { secureLoanKfsCheck } from '../state'
import { useLoanStep } from '../useLoanStep'

export default function ReviewKeyFactScreen({ navigation }: ScreenProps) {
  const w = useTexts('codes.wealthOnboarding.bundlePreposition.keyFact')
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
