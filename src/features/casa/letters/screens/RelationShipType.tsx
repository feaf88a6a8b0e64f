import { useDispatch } from 'react-redux'
import { Page, RadioField } from '@/core/components'
import type { TextsOf } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { useKept } from '@/core/navigation/answers'
import { ROUTE_CASA_LETTER_REQUEST_IN_CONCLUSION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { AccountSelectWithModal, useAccountChoice } from '../../shared/AccountSelectWithModal'
import { TYPES_OF_LETTERS, TYPES_OF_RELATION } from '../../shared/casaConstants'
import { useSaved } from '../../shared/useSaved'
import { AddresseName } from '../components/AddresseName'
import { PAPER_COPY_CHARGE, setLetterRelationOrSelectAccount } from '../state'

const RelationshipList = (text: TextsOf<'codes.casa.letterRequest.screen1'>): { value: string; label: string }[] => [
  { value: TYPES_OF_RELATION.RELATIONSHIP_LEVEL, label: text('relationGroup.actionLabel1') },
  { value: TYPES_OF_RELATION.ACCOUNT_LEVEL, label: text('relationGroup.actionLabel2') },
]

export default function RelationShipType({ navigation }: ScreenProps) {
  const first = useTexts('codes.casa.letterRequest.screen1')
  const text = useTexts('codes.casa.letterRequest.screen2.releationShipType')
  const dispatch = useDispatch()
  const { paperCopy, selectedTypeOfLetter } = useSaved((casa) => casa.letterRequestData.holeData)
  const [level, setLevel] = useKept(selectedTypeOfLetter, 'level', '')
  const [addresseeName, setAddresseeName] = useKept(selectedTypeOfLetter, 'addresseeName', '')
  const subject = useAccountChoice({ dealCurrency: 'AED' })
  const charged = useAccountChoice({ dealCurrency: 'AED', suggested: true, needs: PAPER_COPY_CHARGE, name: 'charged' })
  const isOfAccount = level === TYPES_OF_RELATION.ACCOUNT_LEVEL
  const isIban = selectedTypeOfLetter === TYPES_OF_LETTERS.IBAN
  const choose = (chosen: string) => {
    setLevel(chosen)
    setAddresseeName('')
  }
  const goOn = () => {
    dispatch(
      setLetterRelationOrSelectAccount({
        addresseeName,
        accountNo: ((isOfAccount || isIban) && subject.account?.accountNo) || '',
        debitAmountAccountNo: (paperCopy && charged.account?.accountNo) || '',
        isReleationShipLevel: !isOfAccount,
      }),
    )
    navigation.navigate(ROUTE_CASA_LETTER_REQUEST_IN_CONCLUSION)
  }
  return (
    <Page
      title={text('header')}
      progress={2 / 3}
      action={{
        label: text('next'),
        onPress: goOn,
        disabled:
          !level ||
          !addresseeName.trim() ||
          (isOfAccount && !subject.account) ||
          (paperCopy && (!charged.account || charged.isLow)),
      }}
    >
      <RadioField label={text('selectRelation')} options={RelationshipList(first)} value={level} onChange={choose} />
      {isOfAccount && (
        <AccountSelectWithModal {...subject.chooser} headingText={text(isIban ? 'ibanAccount' : 'balanceAccount')} />
      )}
      {!!level && paperCopy && <AccountSelectWithModal {...charged.chooser} headingText={text('debitedAccount')} />}
      {!!level && <AddresseName {...{ text, addresseeName, setAddresseeName }} />}
    </Page>
  )
}
