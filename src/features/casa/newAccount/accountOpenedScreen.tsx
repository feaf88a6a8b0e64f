import type { KeyIn } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { AccountSlab } from '@/core/journey/AccountSlab'
import { openMoneyTransfer, useMaySendMoney } from '@/core/journey/openMoneyTransfer'
import { ReceiptPage } from '@/core/journey/ReceiptPage'
import { backToDashboard } from '@/core/navigation/navigationService'
import { AccountIbanCard } from '../shared/cards'
import type { ProductTexts } from './components/ProductLanding'
import type { Opened } from './routes'

function onClickGoToMoneyTransfer() {
  backToDashboard()
  openMoneyTransfer()
}

type Key = KeyIn<ProductTexts>
type Shown = {
  /** Text keys that differ from the defaults below. */
  message?: Key
  accountName?: Key
  home?: Key
  info?: Key
  ibanPrefix?: string
  /** Shows the account number and the balance instead of the IBAN. */
  showsBalance?: boolean
  takesNoMoney?: boolean
}

/** Creates the result screen of a product. `texts` is the section of its texts. */
export const accountOpenedScreen = (texts: ProductTexts, shown: Shown = {}) =>
  function AccountOpened({ route }: { route: { params: Opened } }) {
    const {
      message = 'message',
      accountName = 'accountName',
      home = 'buttonLabel',
      info,
      ibanPrefix,
      showsBalance,
      takesNoMoney,
    } = shown
    const all = useTexts('codes.casa.products')
    const text = useTexts(texts)
    const {
      transactionRefNo,
      ibanNumber,
      accountNo,
      accountBalance = 0,
      currency = 'AED',
    } = route.params.accountDetails ?? {}
    const offersTransfer = useMaySendMoney() && !takesNoMoney
    const toHome = { label: text(home), onPress: backToDashboard }
    return (
      <ReceiptPage
        title={text(message)}
        text={info && text(info)}
        summary={route.params.summary}
        reference={transactionRefNo}
        referenceLabel={all('referenceNo')}
        doneLabel={offersTransfer ? text('addMoney') : toHome.label}
        onDone={offersTransfer ? onClickGoToMoneyTransfer : backToDashboard}
        onBack={backToDashboard}
        secondary={offersTransfer ? toHome : undefined}
      >
        {showsBalance ? (
          <AccountSlab
            itemTitle={text(accountName)}
            accountNumber={accountNo}
            balance={accountBalance}
            currency={currency}
          />
        ) : (
          <AccountIbanCard
            accountName={text(accountName)}
            ibanNumber={ibanNumber}
            ibanPrefix={ibanPrefix}
            flag={currency}
          />
        )}
      </ReceiptPage>
    )
  }
