import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { Page, rules, successFloatingMessage, useForm, YesNoField } from '@/core/components'
import { MailIcon } from '@/core/components/icons/drawings'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { ROUTE_LOANS_DEBIT_CARD_REQ } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { type Fatca, fatcaOf, tickedIn } from '@/features/applicant/tax/tax'
import { UsPersonQuestionsSheet } from '@/features/applicant/tax/UsPersonQuestions'
import { useCapture, useLoanJourney } from '../../shared/journey'
import { CASA_TNC_CONV_URL, CASA_TNC_ISLAMIC_URL } from '../../shared/loansConstants'
import { PRODUCT_TYPE } from '../../shared/loansEnums'
import { ActionCard } from '../../shared/pieces'
import { useLoanTranslation } from '../../shared/useLoanTranslation'
import { sendKFS } from '../state'

export default function FatcaInfo({ navigation }: ScreenProps) {
  const lt = useLoanTranslation()
  const dispatch = useDispatch()
  const { productType } = useLoanJourney()
  const [fatca, setFatca] = useKept<Fatca>(CUSTOMER, 'fatca')
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  const form = useForm({ agreed: false }, { agreed: rules.required(lt('loanDetail.agreeFirst')) }, { keeps: false })
  const keyFacts = useCapture(sendKFS, () => successFloatingMessage(dispatch, lt('fatca.kfsSent')))
  const isUsPerson = fatca && tickedIn(fatca).length > 0
  const terms = productType === PRODUCT_TYPE.ISLAMIC ? CASA_TNC_ISLAMIC_URL : CASA_TNC_CONV_URL
  return (
    <Page
      title={lt('debitCardApproval.screenTitle')}
      progress={0.3}
      heading={lt('fatca.title')}
      intro={lt('fatca.description')}
      footer={<ConsentLine {...form.choice('agreed')} text={lt('fatca.consent')} links={{ terms }} />}
      action={{
        label: lt('actions.continue'),
        disabled: !fatca,
        onPress: form.submit(() => fatca && navigation.navigate(ROUTE_LOANS_DEBIT_CARD_REQ, { fatca })),
      }}
    >
      <YesNoField value={isUsPerson} onChange={(isYes) => (isYes ? setIsSheetOpen(true) : setFatca(fatcaOf()))} />
      <ActionCard
        icon={<MailIcon />}
        title={lt('fatca.sendKfs')}
        disabled={keyFacts.waiting}
        onPress={() => keyFacts.send()}
      />
      {isSheetOpen && (
        <UsPersonQuestionsSheet fatcaValues={fatca} onDismiss={() => setIsSheetOpen(false)} onSave={setFatca} />
      )}
    </Page>
  )
}
