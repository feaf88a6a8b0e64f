/*
 * Has the customer accept the terms and then sends the application as two orders in sequence:
 * first the reviewed details with the chosen account number, then the acceptance with the version
 * of the terms that was read. The account and the details come from the selection held in state,
 * and the button stays disabled until these and the terms are there. A successful acceptance
 * finishes the journey on the confirmation route.
 */
import { useTranslation } from 'react-i18next'
import { Loaded, rules, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { finishJourney } from '@/core/navigation/navigationService'
import { NAVIGATOR_LOCAL_EQUITIES, ROUTE_LOCAL_EQUITIES_CONFIRMATION_SCREEEN } from '@/core/navigation/routeNames'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { Step } from '../components/Step'
import { TermsContent } from '../components/TermsContent'
import { useAskToRepeat, useLocalEquities } from '../hooks'
import { postCustomerDetails, postTermsConditions, termsConditions } from '../state'

export default function LocalEquitiesTermsScreen() {
  const { t } = useTranslation()
  const text = useTexts('codes.wealthOnboarding.localEquities.terms')
  const terms = useRead(termsConditions)
  // Without a selection the empty object makes all three undefined, which disables the button and
  // lets `apply` return early.
  const { selectedAccount, reviewDetails, isForIpo } = useLocalEquities().userSelectedData.selectedItem ?? {}
  const form = useForm({ agreed: false }, { agreed: rules.required(text('pleaseAgree')) }, { keeps: false })

  const saving = useOrder(postCustomerDetails, { onLost: useAskToRepeat() })
  const accepting = useOrder(postTermsConditions, {
    onSuccess: (standing) => finishJourney(ROUTE_LOCAL_EQUITIES_CONFIRMATION_SCREEEN, { standing, isForIpo }),
    lost: { subHeading: text('lost'), btnText: text('seeStatus'), navTo: NAVIGATOR_LOCAL_EQUITIES },
  })
  const apply = async () => {
    if (!terms.response || !selectedAccount || !reviewDetails) return
    // The account number is spread in last, so it wins over one that the details may already
    // carry.
    const saved = await saving.send({ ...reviewDetails, accountNumber: selectedAccount.accountNumber })
    // The acceptance goes out only after the details are saved, so a failed save ends the attempt
    // here.
    if (saved.ok) accepting.send({ version: terms.response.version })
  }

  return (
    <Step
      title={text('title')}
      progress={0.875}
      heading={text('heading')}
      footer={terms.response && <ConsentLine {...form.choice('agreed')} text={text('consent')} />}
      action={{
        label: t('codes.wealthOnboarding.acceptAndProceed'),
        onPress: form.submit(apply),
        disabled: !terms.response || !selectedAccount || !reviewDetails,
        loading: saving.waiting || accepting.waiting,
      }}
    >
      <Loaded state={terms}>{(content) => <TermsContent terms={content} />}</Loaded>
    </Step>
  )
}
