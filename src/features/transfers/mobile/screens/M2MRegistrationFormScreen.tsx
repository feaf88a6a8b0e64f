import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Page, RadioField, successFloatingMessage } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { useSource } from '@/core/journey/useSource'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  type ROUTE_M2M_REGISTRATION_FORM,
  ROUTE_M2M_SETTINGS,
  ROUTE_M2M_WELCOME_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useSession } from '@/core/session/useSession'
import { TncCallout } from '../../flow/components/notes'
import { BankForm, useBankForm } from '../components/BankForm'
import { MobileNumberField } from '../components/MobileNumberField'
import { DIGITS, digitsOfContact, UAE_PREFIX } from '../numbers'
import { useSourceAccountList } from '../useSourceAccountList'
import { useUserRegistration } from '../useUserRegistration'

export default function M2MRegistrationFormScreen({ route }: ScreenProps<typeof ROUTE_M2M_REGISTRATION_FORM>) {
  const { t } = useTranslation()
  const text = useTexts('moneyTransfer.m2m.registration')
  const dispatch = useDispatch()
  const { autoPopulate, editConfig, fromSettings } = route.params ?? {}
  const { mobileNumber: ownNumber } = useSession().sessionInfo
  const known = editConfig?.mobileNumber ?? (autoPopulate && ownNumber)
  const [number, setNumber] = useKept(CUSTOMER, 'number', digitsOfContact(known || '') ?? '')
  const [isOtherBank, setIsOtherBank] = useKept(CUSTOMER, 'isOtherBank', Boolean(editConfig?.bankId))
  const { listing, accounts, suggested } = useSourceAccountList()
  const registered = accounts?.find(({ accountNumber }) => accountNumber === editConfig?.creditAccountNumber)
  const [account, setAccount] = useSource(accounts, { suggested: registered ?? suggested })
  const otherBank = useBankForm(editConfig)

  const { register, waiting } = useUserRegistration({
    isSignedIn: true,
    onSuccess: () => {
      finishJourney(editConfig || fromSettings ? ROUTE_M2M_SETTINGS : ROUTE_M2M_WELCOME_SCREEN)
      successFloatingMessage(dispatch, text(editConfig ? 'editSuccessMessage' : 'successMessage'), true)
    },
  })
  const mobileNo = UAE_PREFIX + number
  const submit = isOtherBank
    ? otherBank.submit((values) => register({ ...values, mobileNo }))
    : () => register({ mobileNo, name: null, accountNumber: account?.accountNumber ?? '', bankId: null })

  return (
    <Page
      title={editConfig ? t('moneyTransfer.m2m.settings.editSettings') : text('bottomCta')}
      progress={0.33}
      action={{
        label: t('common.continue'),
        disabled: number.length !== DIGITS || (!isOtherBank && !account),
        loading: waiting,
        onPress: submit,
      }}
    >
      <MobileNumberField
        value={number}
        onChangeText={setNumber}
        disabled={Boolean(editConfig)}
        tip={text('codeHint')}
      />
      <RadioField
        label={text('formTitle')}
        options={[
          { value: false, label: text('velmoraAccount') },
          { value: true, label: text('otherBankAccounts') },
        ]}
        value={isOtherBank}
        onChange={setIsOtherBank}
      />
      {isOtherBank ? (
        <BankForm form={otherBank} isSignedIn />
      ) : (
        <SourcePicker
          label={text('accountChangeTitle')}
          state={listing}
          sources={accounts}
          value={account}
          onChange={setAccount}
        />
      )}
      <TncCallout tncType="m2m" />
    </Page>
  )
}
