/*
 * Lays out the text fields one under another, with sample values that show their formats, limits,
 * errors and icons. Plain fields go through a small wrapper that holds their text, while two
 * others share one react-hook-form control. The validated fields are given rules but no value
 * here. Nothing is submitted.
 */
import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { View } from 'react-native'
import { CustomTextInput, type CustomTextInputProps } from '@/core/components/forms/CustomTextInput'
import { Forms } from '@/core/components/older'
import { TextInputVariant } from '@/core/components/forms/fieldTypes'
import { PasswordInput } from '@/core/components/forms/PasswordInput'
import { TextInput } from '@/core/components/forms/TextInput'
import { ValidatedCustomTextInput } from '@/core/components/forms/ValidatedCustomTextInput'
import { ValidatedFormGroup } from '@/core/components/forms/ValidatedFormGroup'
import { VariantTextInput } from '@/core/components/forms/VariantTextInput'
import { SearchIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'

/**
 * The pattern is anchored at both ends, so the whole text must be digits: "1234" matches, while
 * "123", "12a4" and an empty text do not. The backslash is doubled because the pattern is written
 * as a string.
 */
const digits = [{ regEx: '^\\d{4,}$', errorMessage: 'Enter at least four digits' }]

/**
 * Makes a controlled input out of fixed props. The value prop only seeds the state, so changing it
 * later on a mounted Field has no effect.
 */
function Field(props: CustomTextInputProps) {
  const [value, setValue] = useState(props.value ?? '')
  // The spread comes first so that the local value and setter win over the same props from the
  // caller; the other way round, a field with a sample value could not be edited.
  return <CustomTextInput {...props} value={value} onChangeText={setValue} />
}

function Amount() {
  const [value, setValue] = useState('1250')
  // Set by the input through onLimitError and read back by the label, which turns to "Too much"
  // while it is true. The first value, 1250, lies between the limits of 10 and 5000, which agrees
  // with starting at false.
  const [outside, setOutside] = useState(false)
  return (
    <Forms.TextInputWithProgress
      heading="Amount"
      label={outside ? 'Too much' : 'You send'}
      currency="AED"
      minAmount={10}
      maxAmount={5000}
      minMax
      showProgress
      showProgressIcon
      onProgressInfoClick={() => {}}
      maxLength={10}
      value={value}
      onChangeText={setValue}
      onLimitError={setOutside}
    />
  )
}

export default function FormsSection() {
  // The keys must match the name props of the two fields that receive this control. The empty
  // strings give both a defined value from the first render.
  const { control } = useForm({ defaultValues: { code: '', nickname: '' } })
  // The error is worked out again on each render: an empty text gives none, "abc" gives the
  // message and "abcd" gives none. When the message appears is left to the input.
  const [late, setLate] = useState('')
  // The progress line is fixed sample data: 0.4 is AED 2,000 out of AED 5,000.
  return (
    <View style={{ gap: 16 }}>
      <Field label="Full name" tip="As on your Emirates ID" />
      <Field label="E-mail" keyboardType="email-address" value="sara@example.com" error="" />
      <Field label="Mobile number" keyboardType="phone-pad" prefix="+971" maxLength={9} />
      <Field label="Card number" format="card" maxLength={16} value="1234567812345678" />
      <Field label="IBAN" format="iban" maxLength={34} value="AE070331234567890123456" />
      <Field label="Emirates ID" format="emiratesId" value="784199012345671" />
      <Field label="Amount" format="amount" prefix="AED" value="1234567.5" />
      <Amount />
      <Field label="Account number" value="12" error="This account number is too short" />
      <Field label="Branch" value="Deira" editable={false} />
      <Field
        placeholder="Search"
        leftIcon={
          <Icon size={20}>
            <SearchIcon />
          </Icon>
        }
      />
      <Field label="Message" multiline numberOfLines={3} charCount={140} maxLength={140} />
      <PasswordInput label="Password" />
      <Forms.DebouncedValidationInput
        label="Says what is wrong when you rest"
        value={late}
        onChangeText={setLate}
        error={late && late.length < 4 ? 'Four characters at least' : ''}
      />
      <Forms.CustomTextInputWithController
        control={control}
        name="code"
        label="In capitals"
        formatter={(text) => text.toUpperCase()}
      />
      <Forms.NicknameInput control={control} name="nickname" maxLength={20} />
      <TextInput
        label="With a progress line"
        prefix="AED"
        progress={0.4}
        progressMessage="AED 2,000 of AED 5,000"
        value="2000"
      />
      <Forms.ValidatedTextInput
        label="Checked at once"
        validation={digits}
        charCount={8}
        maxLength={8}
        keyboardType="number-pad"
      />
      <ValidatedCustomTextInput
        label="Card number"
        variant={TextInputVariant.CardTextInput}
        validation={digits}
        right="info"
      />
      <ValidatedCustomTextInput
        label="Date of birth"
        placeholder="DD/MM/YYYY"
        variant={TextInputVariant.DobTextInput}
      />
      <ValidatedFormGroup
        Input={VariantTextInput}
        inputs={{
          card: { label: 'Card number', variant: TextInputVariant.CardTextInput, right: 'info' },
          code: { label: 'CVV', variant: TextInputVariant.CvvTextInput, right: 'info', maxLength: 3 },
        }}
      />
    </View>
  )
}
