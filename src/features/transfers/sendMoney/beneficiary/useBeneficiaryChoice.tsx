import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, ProductStatus } from '@/core/components'
import { BlockedIcon } from '@/core/components/icons/drawings'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { useLazyRead, unreported } from '@/core/state/useOrder'
import { isOwnAccount, isVelmora, RoutingCodeNames } from '../moneyTransferConstants'
import { selectBeneficiary } from '../state'
import type { MissingFields, Payee } from '../types'
import { MissingFieldsDialog } from './components/MissingFieldsDialog'
import { checkBeneficiaryCreditFreeze, findMissingInfo } from './state'

/** A missing SWIFT code matters only once the transfer is known to use SWIFT. */
const requiredAtOnce = ({ [RoutingCodeNames.SWIFTCODE]: _swiftCode, ...fields }: MissingFields): MissingFields => fields

/**
 * Selects a payee for the form, after completing missing details and checking that the account accepts money. Render
 * its `sheets`.
 */
export function useBeneficiaryChoice(onChosen?: () => void) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const [selectedMissingInfoBene, setSelectedMissingInfoBene] = useState<{
    payee: Payee
    missingFields: MissingFields
  }>()
  const [isFrozen, setIsFrozen] = useState(false)
  // Failures are ignored, because the bank checks the transfer anyway.
  const missingInfo = useLazyRead(findMissingInfo, unreported)
  const creditCheck = useLazyRead(checkBeneficiaryCreditFreeze, {
    onError: () => errorFloatingMessage(dispatch, t('sendMoney.checkFailed')),
  })
  const waiting = missingInfo.waiting || creditCheck.waiting

  async function proceedToMainScreen(
    payee: Payee,
    missingFields: MissingFields,
    missingFieldValues?: Record<string, string>,
  ) {
    if (isVelmora(payee)) {
      const { accountNumber, serviceTypeCode } = payee
      const check = await creditCheck.send({ accountNumber, serviceTypeCode })
      if (!check.ok) return
      if (check.response.isCreditFrozen) return setIsFrozen(true)
    }
    dispatch(selectBeneficiary({ selectedBeneficiary: payee, missingFields, missingFieldValues }))
    onChosen?.()
  }

  async function choose(payee: Payee) {
    if (waiting) return
    if (payee.status === ProductStatus.DORMANT) return setIsFrozen(true)
    if (isOwnAccount(payee)) return proceedToMainScreen(payee, {})
    const answer = await missingInfo.send(payee.id)
    if (!answer.ok && !answer.error) return
    const missingFields = answer.ok ? answer.response : {}
    if (Object.keys(requiredAtOnce(missingFields)).length) setSelectedMissingInfoBene({ payee, missingFields })
    else await proceedToMainScreen(payee, missingFields)
  }

  const sheets = (
    <>
      {selectedMissingInfoBene && (
        <MissingFieldsDialog
          beneficiary={selectedMissingInfoBene.payee}
          fields={requiredAtOnce(selectedMissingInfoBene.missingFields)}
          onSave={(values) =>
            proceedToMainScreen(selectedMissingInfoBene.payee, selectedMissingInfoBene.missingFields, values)
          }
          onDismiss={() => setSelectedMissingInfoBene(undefined)}
        />
      )}
      <GotItInfoSheet
        showModel={isFrozen}
        icon={<BlockedIcon />}
        title={t('sendMoney.creditFreezeTitle')}
        content={t('sendMoney.creditFreezeText')}
        onDismiss={() => setIsFrozen(false)}
      />
    </>
  )
  return { choose, waiting, sheets }
}
