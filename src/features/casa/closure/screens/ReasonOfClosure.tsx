import { Page, SelectField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { useKept } from '@/core/navigation/answers'
import { ROUTE_CASA_CLOSE_WISP_SAVER_ACCOUNT, ROUTE_CASA_CLOSE_WISP_SAVER_REVIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { AccountSelectWithModal, useAccountChoice } from '../../shared/AccountSelectWithModal'
import { useConsents } from '../../shared/consents'
import { RenderTAndC } from '../../shared/termsLinks'
import { CloseWispSaverReasonsList } from '../reasons'

export default function ReasonOfClosure({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_CLOSE_WISP_SAVER_ACCOUNT>) {
  const text = useTexts('codes.casa.closeWispSaver.screen1')
  const { accountNumber: wispSaverAccountNumber = '', availableBalance: balance } = route.params.productDetails ?? {}
  const reasons = CloseWispSaverReasonsList(useTexts('codes.casa.closeWispSaver.screen1.reasons'))
  const [reasonValue, setReasonValue] = useKept(wispSaverAccountNumber, 'reasonValue', '')
  const { account, chooser } = useAccountChoice({ dealCurrency: 'AED', except: wispSaverAccountNumber })
  const { isGiven, boxes } = useConsents({ terms: RenderTAndC })
  const goOn = () => {
    const reasonTitle = reasons.find(({ value }) => value === reasonValue)?.label
    if (account)
      navigation.navigate(ROUTE_CASA_CLOSE_WISP_SAVER_REVIEW, {
        reasonValue,
        reasonTitle,
        accountNumber: account.accountNo,
        wispSaverAccountNumber,
        balance,
      })
  }
  return (
    <Page
      title={text('header')}
      heading={text('subHeading')}
      intro={text('whatIsTheReason')}
      footer={boxes}
      action={{ label: text('buttonLabel'), onPress: goOn, disabled: !isGiven || !reasonValue || !account }}
    >
      <SelectField label={text('reasons.modalTitle')} options={reasons} value={reasonValue} onChange={setReasonValue} />
      <AccountSelectWithModal {...chooser} headingText={text('transfering')} />
    </Page>
  )
}
