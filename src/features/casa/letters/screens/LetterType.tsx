import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Loaded, Page, RadioField } from '@/core/components'
import type { TextsOf } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_CASA_LETTER_REQUEST_RELATIONSHIP,
  ROUTE_CASA_LETTER_REQUEST_SELECT_ACCOUNT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { LETTERS_MODE, TYPES_OF_LETTERS } from '../../shared/casaConstants'
import { contactOf } from '../../shared/delivery'
import { customerDetails } from '../../shared/state'
import { type LetterCode, PAPER_COPY_CHARGE, setLetterRequestData } from '../state'

const LetterListFunc = (text: TextsOf<'codes.casa.letterRequest.screen1'>) => [
  {
    value: TYPES_OF_LETTERS.IBAN,
    label: text('letterTypesList.actionLabel1'),
    text: text('letterTypesList.additionalInfo1'),
  },
  {
    value: TYPES_OF_LETTERS.BALANCE,
    label: text('letterTypesList.actionLabel2'),
    text: text('letterTypesList.additionalInfo2'),
  },
]

export default function LetterType({ navigation }: ScreenProps) {
  const { t } = useTranslation()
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
    // For an IBAN letter by e-mail, only the account has to be chosen.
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
      action={{ label: t('common.continue'), onPress: goOn, disabled: !letter || !details.response }}
    >
      <Loaded state={details}>
        {() => (
          <>
            <RadioField<LetterCode> options={LetterListFunc(text)} value={letter} onChange={setLetter} />
            <RadioField
              label={text('mode')}
              options={Object.values(LETTERS_MODE).map((value) => ({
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
