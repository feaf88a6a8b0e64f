import { useTranslation } from 'react-i18next'
import { Page, useForm } from '@/core/components'
import { IbanField } from '@/core/journey/numberFields'
import { ROUTE_NON_VELMORA_UAE_ADD_BENE_DETAIL } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { checkIBanAccount } from '../../bankSearch/state'
import { useUaeRules } from '../../bankSearch/useUaeRules'
import { ibanRules } from '../../shared/beneficiaryFieldRules'
import { refuseIn } from '../../shared/errorMap'
import { QRCountry, TransferType } from '../../shared/vocabulary'
import { backToList } from '../../shared/ways'
import { kinds } from '../kinds'
import { IBAN_OF_THIS_BANK, useOwnBankNotice } from '../useAddBeneficiary'

const kind = TransferType.LOCAL

/** Adds an account at another bank in the UAE that is paid in dirhams. The bank is found by its IBAN. */
export default function AddBeneficiaryNonVelmoraUAE({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const selectedCountry = useUaeRules()
  const form = useForm({ accountNumber: '' }, { accountNumber: ibanRules({ code: QRCountry.AE }, t) }, { keeps: false })
  const showOwnBankNotice = useOwnBankNotice(kind)

  const { send, waiting } = useLazyRead(checkIBanAccount, {
    onSuccess: ({ id, nickname, bankName = '', swiftCode, accountNumber }) => {
      if (id) return form.refuse('accountNumber', t('moneyTransferBene.savedAs', { nickname }))
      if (!bankName && !swiftCode) return form.refuse('accountNumber', t('moneyTransferBene.bankNotFound'))
      navigation.navigate(ROUTE_NON_VELMORA_UAE_ADD_BENE_DETAIL, {
        kind,
        selectedCountry,
        bankSearchType: 'iban',
        searchMultiResponse: [{ bankName, swiftCode, ibanNumber: accountNumber }],
      })
    },
    onError: (error, more) =>
      error.errorCode === IBAN_OF_THIS_BANK ? showOwnBankNotice() : refuseIn(form, t)(error, more),
  })

  return (
    <Page
      title={t(kinds[kind].title)}
      progress={0.1}
      onExit={backToList}
      heading={t('moneyTransferBene.enterBeneDetails')}
      intro={t('moneyTransferBene.localIntro')}
      action={{
        label: t('moneyTransferBene.getBankDetailsBtn'),
        loading: waiting,
        onPress: form.submit(({ accountNumber }) => send({ accountNumber, serviceTypeCode: kind })),
      }}
    >
      <IbanField country={QRCountry.AE} tip={t('enterIBAN.enter23digitIBANMessage')} {...form.text('accountNumber')} />
    </Page>
  )
}
