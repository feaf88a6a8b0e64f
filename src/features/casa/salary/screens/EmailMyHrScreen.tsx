import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Loaded, Page, Section, TextField, useForm } from '@/core/components'
import { mailDocument } from '@/core/files/files'
import { useTexts } from '@/core/i18n/useTexts'
import { ReviewList } from '@/core/journey/ReviewList'
import { CUSTOMER } from '@/core/navigation/answers'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { ozaAccount } from '@/core/state/commonState'
import { useLazyRead } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { formatIban } from '@/core/utils/masks'
import { isValidEmail } from '@/core/utils/validators'
import { hrMail, isValidHrEmailId } from '../hrMail'
import { clearGenerateSalaryIbanLetter, salaryIbanLetter } from '../state'

export default function EmailMyHrScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('emailMyHr')
  const dispatch = useDispatch()
  const holding = useRead(ozaAccount)
  const account = holding.response
  const problemOf = (typed: string) =>
    !isValidHrEmailId(typed.trim()) && text(isValidEmail(typed.trim()) ? 'pleaseProviderHrEmail' : 'emailError')
  const form = useForm({ email: '', name: '' }, { email: problemOf }, { keeps: CUSTOMER })
  // Validated during input: the button is disabled until the address is valid, so the field must show why.
  const emailError = Boolean(form.values.email) && problemOf(form.values.email)
  const mailMyHrErrorHandling = () =>
    showMessage(navigation, {
      variant: 'warning',
      heading: text('failed'),
      subHeading: text('failedText'),
      btnText: t('common.back'),
    })
  const { send, waiting } = useLazyRead(salaryIbanLetter, {
    onSuccess: async ({ letterInBase64 }, { toWhom }) => {
      dispatch(clearGenerateSalaryIbanLetter())
      const letter = { name: `${Math.floor(Date.now() / 1000)}_iban_letter`, fileType: 'pdf', data: letterInBase64 }
      if (account) await mailDocument(letter, hrMail(toWhom, form.values.name, account)).catch(mailMyHrErrorHandling)
    },
    onError: mailMyHrErrorHandling,
  })
  const onSubmit = form.submit(
    ({ email }) => account && send({ accountNumber: account.accountNumber, toWhom: email.trim() }),
  )
  return (
    <Page
      title={t('transferSalary.title')}
      heading={text('title')}
      intro={text('intro')}
      action={{ label: text('send'), onPress: onSubmit, disabled: !account || !form.isValid, loading: waiting }}
    >
      <TextField
        label={text('email')}
        keyboardType="email-address"
        autoCapitalize="none"
        {...form.text('email')}
        error={emailError}
      />
      <TextField label={text('name')} maxLength={60} {...form.text('name')} />
      <Section title={text('account')}>
        <Loaded state={holding} empty={text('noAccount')}>
          {({ name, accountNumber, iban, swiftCode }) => (
            <ReviewList
              rows={[
                { label: text('holder'), value: name },
                { label: t('common.accountNumber'), value: accountNumber },
                { label: t('common.iban'), value: formatIban(iban) },
                { label: text('swiftCode'), value: swiftCode },
              ]}
            />
          )}
        </Loaded>
      </Section>
    </Page>
  )
}
