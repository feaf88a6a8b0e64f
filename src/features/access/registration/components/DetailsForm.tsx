import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ValidatedFormGroup } from '@/core/components'
import { VariantTextInput } from '@/core/components/forms/VariantTextInput'
import type { FieldState, FormDefinition } from '@/core/components/forms/fieldTypes'
import { ScreenTitle } from './ScreenTitle'
import { StepButton } from './StepButton'

export type FieldStates = Record<string, Partial<FieldState>>

type Props = {
  form: FormDefinition
  title: string
  subtitle: string
  loading: boolean
  onLinkText?: () => void
  onSubmit: (fields: FieldStates) => void
  children?: ReactNode
}

/** Asks for the numbers that identify a customer. */
export function DetailsForm({ form, title, subtitle, loading, onLinkText, onSubmit, children }: Props) {
  const { t } = useTranslation()
  const [typed, setTyped] = useState<{ nextState: FieldStates; isFormValid: boolean }>()
  const inputs = Object.entries(form.fields).map(([key, field]) => [
    key,
    { ...field, onChangeText: setTyped, onLinkText },
  ])
  return (
    <>
      <ScreenTitle title={title} subtitle={subtitle} />
      <View>
        <ValidatedFormGroup inputs={Object.fromEntries(inputs)} Input={VariantTextInput} />
      </View>
      {children}
      <StepButton
        text={t('signup.enterCardDetails.cta')}
        loading={loading}
        disabled={!typed?.isFormValid}
        onPress={() => onSubmit(typed?.nextState ?? {})}
      />
    </>
  )
}
