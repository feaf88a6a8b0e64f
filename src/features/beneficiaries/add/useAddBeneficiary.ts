import { useTranslation } from 'react-i18next'
import { finishJourney, goBackToPreviousRoute, navigate } from '@/core/navigation/navigationService'
import { BENE_CREATED_SUCCESS, ERROR } from '@/core/navigation/routeNames'
import { showMessage } from '@/core/navigation/showMessage'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import type { BeneficiaryKind } from '../shared/beneficiaryEnums'
import { errorMap, refuseIn } from '../shared/errorMap'
import { lookInList } from '../shared/useBeneficiaryOrders'
import { backToList, useMakeTransfer } from '../shared/ways'
import { kinds } from './kinds'

export const IBAN_OF_THIS_BANK = 'BN-4036'

/** Returns a function that opens the notice that the entered IBAN belongs to this bank, not to another one. */
export function useOwnBankNotice(kind: BeneficiaryKind) {
  const { t } = useTranslation()
  const makeTransfer = useMakeTransfer(navigate)
  return () =>
    navigate(ERROR, {
      errorMessage: t('moneyTransferBene.velmAccount'),
      errorDetails: t('moneyTransferBene.sendmoneyownaccount'),
      header: { goBack: goBackToPreviousRoute, middle: t(kinds[kind].title), onExit: backToList },
      button: makeTransfer
        ? { text: t('moneyTransferBene.makeatransnow'), onPress: () => makeTransfer() }
        : { text: t('beneficiaryAddSuccess.viewAllBeneficiaries'), onPress: backToList },
    })
}

/**
 * Adds a beneficiary with a one-time password. A refusal is shown at the field that it is about, if the form has it.
 */
export function useAddBeneficiary(kind: BeneficiaryKind, form: Parameters<typeof refuseIn>[0]) {
  const { t } = useTranslation()
  const showOwnBankNotice = useOwnBankNotice(kind)

  const showRefusal = (errorCode: string) => {
    if (errorCode === IBAN_OF_THIS_BANK) return showOwnBankNotice()
    const known = errorMap[errorCode]
    showMessage(
      { navigate },
      {
        variant: 'error',
        heading: t(known ? 'moneyTransferBene.notAdded' : 'errors.somethingSeemsWrong'),
        subHeading: t(known?.text ?? 'errors.thisCouldBeBecause'),
        btnText: t('beneficiaryAddSuccess.viewAllBeneficiaries'),
        onBtnPress: backToList,
        btnText1: t('errors.goBack'),
        onBtn1Press: goBackToPreviousRoute,
      },
    )
  }

  const { sendWithCode } = useOrderWithCode(kinds[kind].order, {
    onSuccess: (beneficiary) => finishJourney(BENE_CREATED_SUCCESS, { beneficiary, kind }),
    onError: (error) => refuseIn(form, t)(error, { tell: () => showRefusal(error.errorCode ?? '') }),
    lost: lookInList(),
  })
  return (data: Record<string, string>) =>
    sendWithCode({ updateMode: false, data }, { header: { headerText: t(kinds[kind].title), onExit: backToList } })
}
