import { InfoMessageRow, Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { ROUTE_CASA_OPEN_WISP_SAVER_REVIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { AccountSelectWithModal, useAccountChoice } from '../../shared/AccountSelectWithModal'
import { useConsents } from '../../shared/consents'
import { RenderDepositTAndC } from '../../shared/termsLinks'
import { useSaved } from '../../shared/useSaved'

const CURRENCY = 'AED'

export default function WispChooseAccount({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.products.wispSaverAccount.screen4')
  const { monthlySaving } = useSaved((casa) => casa.casaOpenAccounts.saveWispSaverAmount)
  const { account, isLow, chooser } = useAccountChoice({ dealCurrency: CURRENCY, needs: monthlySaving })
  const { isGiven, boxes } = useConsents({ terms: RenderDepositTAndC, keyFacts: 'KEY_FACTS_WISP_SAVER_URL' })
  const goOn = () =>
    account &&
    navigation.navigate(ROUTE_CASA_OPEN_WISP_SAVER_REVIEW, {
      firstAccountNo: account.accountNo,
      firstAccountBranch: account.branch,
    })
  return (
    <Page
      title={text('heading')}
      progress={3 / 4}
      heading={text('amount', { amount: getCurrencyFormattedString(monthlySaving, CURRENCY) })}
      footer={boxes}
      action={{ label: text('buttonLabel'), onPress: goOn, disabled: !isGiven || !account || isLow }}
    >
      <AccountSelectWithModal {...chooser} headingText={text('chooseDepitAccount')} />
      {account && <InfoMessageRow infoMessage={text('accNumText', { accountNo: account.accountNo })} />}
    </Page>
  )
}
