import { useDispatch } from 'react-redux'
import { Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { useKept } from '@/core/navigation/answers'
import { ROUTE_CASA_LETTER_REQUEST_IN_CONCLUSION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { AccountSelectWithModal, useAccountChoice } from '../../shared/AccountSelectWithModal'
import { useSaved } from '../../shared/useSaved'
import { AddresseName } from '../components/AddresseName'
import { setLetterRelationOrSelectAccount } from '../state'

export default function LetterRequestSelectAccount({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.letterRequest.screen2.selectAccount')
  const dispatch = useDispatch()
  const { selectedTypeOfLetter } = useSaved((casa) => casa.letterRequestData.holeData)
  const { account, chooser } = useAccountChoice()
  const [addresseeName, setAddresseeName] = useKept(selectedTypeOfLetter, 'addresseeName', '')
  const goOn = () => {
    dispatch(
      setLetterRelationOrSelectAccount({
        addresseeName,
        accountNo: account?.accountNo ?? '',
        debitAmountAccountNo: '',
        isReleationShipLevel: false,
      }),
    )
    navigation.navigate(ROUTE_CASA_LETTER_REQUEST_IN_CONCLUSION)
  }
  return (
    <Page
      title={text('header')}
      progress={2 / 3}
      action={{ label: text('next'), onPress: goOn, disabled: !account || !addresseeName.trim() }}
    >
      <AccountSelectWithModal {...chooser} headingText={text('ibanAccount')} />
      <AddresseName {...{ text, addresseeName, setAddresseeName }} />
    </Page>
  )
}
