import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { Loaded, Page, RadioField, Section, TextField } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_CASA_LETTER_REQUEST_IN_CONCLUSION,
  ROUTE_CASA_LETTER_REQUEST_RELATIONSHIP,
  ROUTE_CASA_LETTER_REQUEST_SELECT_ACCOUNT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import type { TextsOf, Translate } from '@/core/i18n/textKeys'
import { LETTERS_MODE, TYPES_OF_LETTERS, TYPES_OF_RELATION } from '../casaConstants'
import { AccountSelectWithModal, useAccountChoice } from '../shared/AccountSelectWithModal'
import { contactOf } from '../shared/delivery'
import { customerDetails } from '../shared/state'
import { type LetterCode, PAPER_COPY_CHARGE, setLetterRelationOrSelectAccount, setLetterRequestData } from './state'
import './texts'

const LetterListFunc = (text: TextsOf<'codes.casa.letterRequest.screen1'>) =>
  [TYPES_OF_LETTERS.IBAN, TYPES_OF_LETTERS.BALANCE].map((value, at) => ({
    value,
    label: text(`letterTypesList.actionLabel${at + 1}`),
    text: text(`letterTypesList.additionalInfo${at + 1}`),
  }))

const RelationshipList = (text: TextsOf<'codes.casa.letterRequest.screen1'>) =>
  Object.values(TYPES_OF_RELATION).map((value: string, at) => ({
    value,
    label: text(`relationGroup.actionLabel${at + 1}`),
  }))

export function LetterType({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.letterRequest.screen1')
  const dispatch = useDispatch()
  const details = useRead(customerDetails)
  const [letter, setLetter] = useState<LetterCode>()
  const [mode, setMode] = useState<string>(LETTERS_MODE.SOFT)
  const charge = getCurrencyFormattedString(PAPER_COPY_CHARGE, 'AED')
  const goOn = () => {
    if (!letter) return
    const paperCopy = mode === LETTERS_MODE.PHYSICAL
    dispatch(
      setLetterRequestData({
        ...contactOf(details.response),
        selectedTypeOfLetter: letter,
        paperCopy,
        registerdMail: details.response?.email ?? '',
      }),
    )
    // An IBAN letter by e-mail needs nothing but its account.
    navigation.navigate(
      letter === TYPES_OF_LETTERS.IBAN && !paperCopy
        ? ROUTE_CASA_LETTER_REQUEST_SELECT_ACCOUNT
        : ROUTE_CASA_LETTER_REQUEST_RELATIONSHIP,
    )
  }
  return (
    <Page
      title={text('header')}
      progress={1 / 3}
      heading={text('title')}
      action={{ label: text('next'), onPress: goOn, disabled: !letter || !details.response }}
    >
      <Loaded state={details}>
        {() => (
          <>
            <RadioField<LetterCode> options={LetterListFunc(text)} value={letter} onChange={setLetter} />
            <RadioField
              label={text('mode')}
              options={Object.values(LETTERS_MODE).map((value: string) => ({
                value,
                label: text(`modes.${value}`),
                text: text(`modes.${value}Info`, { charge }),
              }))}
              value={mode}
              onChange={setMode}
            />
          </>
        )}
      </Loaded>
    </Page>
  )
}

type NameProps = {
  text: Translate<'toWhom' | 'addresseeName'>
  addresseeName: string
  setAddresseeName: (name: string) => void
}

const AddresseName = ({ text, addresseeName, setAddresseeName }: NameProps) => (
  <Section title={text('toWhom')}>
    <TextField
      label={text('addresseeName')}
      maxLength={22}
      returnKeyType="done"
      value={addresseeName}
      onChangeText={setAddresseeName}
    />
  </Section>
)

export function LetterRequestSelectAccount({ navigation }: ScreenProps) {
  const text = useTexts('codes.casa.letterRequest.screen2.selectAccount')
  const dispatch = useDispatch()
  const { account, chooser } = useAccountChoice()
  const [addresseeName, setAddresseeName] = useState('')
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

export function RelationShipType({ navigation }: ScreenProps) {
  const first = useTexts('codes.casa.letterRequest.screen1')
  const text = useTexts('codes.casa.letterRequest.screen2.releationShipType')
  const dispatch = useDispatch()
  const { paperCopy, selectedTypeOfLetter } = useAppSelector((state) => state.casa.letterRequestData.holeData)
  const [level, setLevel] = useState('')
  const [addresseeName, setAddresseeName] = useState('')
  const subject = useAccountChoice({ dealCurrency: 'AED' })
  const charged = useAccountChoice({ dealCurrency: 'AED', suggested: true })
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
        disabled: !level || !addresseeName.trim() || (isOfAccount && !subject.account),
      }}
    >
      <RadioField label={text('selectRelation')} options={RelationshipList(first)} value={level} onChange={choose} />
      {isOfAccount && (
        <AccountSelectWithModal {...subject.chooser} headingText={text(isIban ? 'ibanAccount' : 'balanceAccount')} />
      )}
      {!!level && paperCopy && (
        <AccountSelectWithModal {...charged.chooser} headingText={text('debitedAccount')} needs={PAPER_COPY_CHARGE} />
      )}
      {!!level && <AddresseName {...{ text, addresseeName, setAddresseeName }} />}
    </Page>
  )
}
