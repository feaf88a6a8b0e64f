import { Loaded, Page, RadioField, TextField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_ID, ROUTE_CASA_KAVO_SAVINGS_OTP } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { isValidEmail } from '@/core/utils/validators'
import { customerDetails } from '../../shared/state'

export default function KavoSavingsId({ navigation, route }: ScreenProps<typeof ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_ID>) {
  const text = useTexts('codes.casa.products.kavoSavingsAccount.kavoSavingsIdScreen')
  const details = useRead(customerDetails)
  const [isNew, setIsNew] = useKept<boolean>(CUSTOMER, 'isNew')
  const [typed, setTyped] = useKept(CUSTOMER, 'typed', '')
  const { email = '', mobile } = details.response ?? {}
  // A new ID is the customer's email address. If the bank has none on file, the customer enters it.
  const isTyped = isNew === false || (isNew && !email)
  const kavoId = isTyped ? typed.trim() : email
  const KavoIdList = [
    { value: false, label: text('modalOptionOneText') },
    { value: true, label: text('newKavoId'), text: email },
  ]
  const goOn = () =>
    navigation.navigate(ROUTE_CASA_KAVO_SAVINGS_OTP, {
      order: { debitCardOpted: route.params.debitCardOpted, kavoId, isNewKavoId: Boolean(isNew) },
      mobile,
    })
  return (
    <Page
      title={text('heading')}
      heading={text('title')}
      intro={text('subTitle')}
      action={{ label: text('nextButton'), onPress: goOn, disabled: isNew === undefined || !isValidEmail(kavoId) }}
    >
      <Loaded state={details}>{() => <RadioField options={KavoIdList} value={isNew} onChange={setIsNew} />}</Loaded>
      {isTyped && (
        <TextField
          label={text(isNew ? 'email' : 'kavoId')}
          tip={isNew ? undefined : text('tip')}
          keyboardType="email-address"
          autoCapitalize="none"
          value={typed}
          onChangeText={setTyped}
        />
      )}
    </Page>
  )
}
