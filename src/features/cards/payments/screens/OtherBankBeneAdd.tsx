import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Page, rules, TextField, useForm } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { CardNumberField } from '@/core/journey/numberFields'
import { validCardNumber } from '@/core/journey/numberRules'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_BILL_PAYMENT_BENEFICIARY_LANDING_SCREEN,
  type ROUTE_CARD_OTHER_BANK_CARD_BENE_ADD,
  ROUTE_CARD_PAYMENT_BENE_ADD_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import type { BankDataEntry } from '@/features/beneficiaries/bankSearch/state'
import { CardBiller } from '@/features/bills/billerCodes'
import type { BillBeneficiary } from '@/features/bills/types'
import { getNicknameShape, nameChanger } from '@/features/beneficiaries/shared/beneficiaryFieldRules'
import { refuseIn } from '@/features/beneficiaries/shared/errorMap'
import { NicknameField } from '@/features/beneficiaries/shared/fields'
import { lookInList } from '@/features/beneficiaries/shared/useBeneficiaryOrders'
import { addUpdateBeneficiary, beneficiaryActivation } from '@/features/beneficiaries/state'
import { OtherBankField, useOtherBank } from '../../shared/fields'
import { ccAddBeneVelmoraOther } from '../state'

/** Saves another person's card for payments. It may be a card of this bank. */
export default function OtherBankBeneAdd({ route }: ScreenProps<typeof ROUTE_CARD_OTHER_BANK_CARD_BENE_ADD>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.payments.otherBankBeneDetails')
  const { withinVelmora } = route.params
  const form = useForm(
    { accountNumber: '', bank: undefined as BankDataEntry | undefined, fullName: '', nickname: '' },
    {
      accountNumber: [rules.required(text('cardNumberErrorLabel')), validCardNumber()],
      bank: withinVelmora ? [] : rules.required(),
      fullName: [rules.required(), rules.matches(/^[A-Za-z .'-]+$/, text('latinName'))],
      nickname: getNicknameShape(t),
    },
    { keeps: false },
  )
  /** The draft that the bank has saved. A customer who comes back from the code step continues with it. */
  const [draft, setDraft] = useState<{ saved: BillBeneficiary; values: typeof form.values }>()
  const issuer = useOtherBank((problem) => form.refuse('bank', problem))
  const lost = lookInList(ROUTE_BILL_PAYMENT_BENEFICIARY_LANDING_SCREEN)
  const activating = useOrderWithCode(beneficiaryActivation, {
    lost,
    onSuccess: (beneParams) => finishJourney(ROUTE_CARD_PAYMENT_BENE_ADD_SUCCESS, { beneParams }),
  })
  const adding = useOrder(ccAddBeneVelmoraOther, {
    lost,
    onError: (error, more) => {
      if (error.errorCode === UNKNOWN_CARD) form.refuse('accountNumber', text(withinVelmora ? 'notOurs' : 'isOurs'))
      else if (error.errorCode === SAVED_CARD) form.refuse('accountNumber', text('isSaved'))
      else refuseIn(form, t)(error, more)
    },
  })
  const renaming = useOrder(addUpdateBeneficiary, { lost, onError: refuseIn(form, t) })
  const activate = (saved: BillBeneficiary) =>
    activating.sendWithCode(
      { beneficiaryId: saved.id, draft: saved },
      { header: { headerText: text('title'), progress: 1 } },
    )

  // A card can't be added twice. Once the bank has it, only the nickname can be changed.
  const { accountNumber: number, bank: issuing } = form.values
  const isSaved = draft?.values.accountNumber === number && draft.values.bank === issuing

  const add = form.submit(async (values) => {
    if (draft && isSaved) {
      const saved = { ...draft.saved, nickname: values.nickname }
      const { id, nickname, serviceTypeCode } = saved
      if (nickname !== draft.saved.nickname) {
        const renamed = await renaming.send({ updateMode: true, data: { id, nickname, serviceTypeCode } })
        if (!renamed.ok) return
        setDraft({ saved, values })
      }
      return activate(saved)
    }
    const { bank: chosen, accountNumber, ...holder } = values
    const bank = chosen && (await issuer.find(chosen))
    if (chosen && !bank) return
    const serviceTypeCode = withinVelmora ? CardBiller.CCP : CardBiller.PMTO
    const card = { ...holder, ...bank, serviceTypeCode }
    const added = await adding.send({ ...card, accountNumber })
    if (!added.ok) return
    const saved = { ...card, maskedCardNumber: accountNumber.slice(-4), ...added.response }
    setDraft({ saved, values })
    activate(saved)
  })
  return (
    <Page
      title={text('title')}
      intro={text(withinVelmora ? 'introVelmora' : 'intro')}
      action={{
        label: t('common.continue'),
        onPress: add,
        loading: issuer.waiting || adding.waiting || renaming.waiting,
      }}
    >
      <CardNumberField {...form.text('accountNumber')} />
      {!withinVelmora && <OtherBankField {...form.choice('bank')} />}
      <TextField
        label={text('holder')}
        maxLength={35}
        autoCapitalize="words"
        disabled={isSaved}
        {...form.text('fullName')}
        onChangeText={nameChanger(form)}
      />
      <NicknameField {...form.text('nickname')} />
    </Page>
  )
}

const UNKNOWN_CARD = 'CM-4004'
/** Also if the customer corrects the bank of a draft, because only its nickname can be changed. */
const SAVED_CARD = 'BN-4004'
