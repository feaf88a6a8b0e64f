import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, Page, ProductType, successFloatingMessage, TextField } from '@/core/components'
import { execValidation } from '@/core/components/forms/fieldRules'
import type { ProductKind } from '@/core/components/products/productTypes'
import type { Translate } from '@/core/i18n/textKeys'
import { ROUTE_PRODUCT_INFO_DETAIL_VIEW } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useKeyedState } from '@/core/state/useKeyedState'
import { useOrder } from '@/core/state/useOrder'
import { fillPattern, RegEx } from '@/core/utils/validators'
import { useSelectedProduct } from '../../page/useSelectedProduct'
import { AccountType } from '../../holdings/pimAccounts'
import type { ProductDetails } from '../../shared/types'
import { nickname as nicknameUpdate, SetSelectedProductDetails } from '../../state'
import { InfoNoteBlock } from '../components/InfoNoteBlock'

const LONGEST = 20
/** The shared patterns accept only Latin letters. */
const splChars = ' @#/-ءآأؤإئابةتثجحخدذرزسشصضطظعغفقكلمنهوىي٠١٢٣٤٥٦٧٨٩'

const rules = (t: Translate) => [
  {
    regEx: fillPattern(RegEx.ALPHA_NUMERIC_SPL_CHARS_ONLY, { splChars }).source,
    errorMessage: t('validation.nickname'),
  },
  {
    regEx: fillPattern(RegEx.ALPHA_NUMERIC_SPL_CHARS_LIMIT, { splChars, min: 1, max: LONGEST }).source,
    errorMessage: t('validation.alpha_num_only_2_50'),
  },
]

/** The number that identifies the product at the bank. */
function numberOf(type: ProductKind | undefined, { accountNumber, depositAcctNo, loanAccNo }: Partial<ProductDetails>) {
  if (type === ProductType.Account) return accountNumber ?? ''
  if (type === ProductType.Deposit) return depositAcctNo ?? ''
  return type === ProductType.Loan ? (loanAccNo ?? '') : ''
}

/** Lets customers give an account, a deposit or a loan a name of their own. */
export default function NicknameEditScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const selected = useSelectedProduct()
  const { productDetails = {}, productType } = selected ?? {}
  const { nickname: stored = '', depositCurrency = '', loanCurrency = depositCurrency } = productDetails
  const { currency = loanCurrency } = productDetails

  // A child's account and goals have pages of details of their own.
  const isChilds = [AccountType.PRIMARY_ACCOUNT, AccountType.WISP_SAVER_ACCOUNT].some(
    (type) => type === productDetails.accountType,
  )

  const [nickname, setNickname] = useKeyedState(stored)

  const { send, waiting } = useOrder(nicknameUpdate, {
    onSuccess: (_, { nickName }) => {
      dispatch(SetSelectedProductDetails({ ...selected, productDetails: { ...productDetails, nickname: nickName } }))
      if (!isChilds) return navigation.popTo(ROUTE_PRODUCT_INFO_DETAIL_VIEW, { nicknameUpdated: true })
      navigation.goBack()
      successFloatingMessage(dispatch, t('global.nicknameUpdated'))
    },
    onError: () => errorFloatingMessage(dispatch, t('global.somethingWentWrong'), true),
  })

  const error = execValidation(nickname, rules(t))
  const hasNothingToSave = !nickname.trim() && !stored.trim()
  return (
    <Page
      title={t('global.addANickname')}
      action={{
        label: t('lable.save'),
        loading: waiting,
        disabled: hasNothingToSave || Boolean(error),
        onPress: () => send({ nickName: nickname.trim(), accountNo: numberOf(productType, productDetails), currency }),
      }}
    >
      <TextField
        autoFocus
        label={t('global.nickname')}
        value={nickname}
        onChangeText={setNickname}
        maxLength={LONGEST}
        error={error}
        tip={t('products.accountDetails.editNicknameHelperText')}
      />
      <InfoNoteBlock
        info={t('products.accountDetails.nicknameInfo')}
        detail={t('products.accountDetails.nicknameDetail')}
      />
    </Page>
  )
}
