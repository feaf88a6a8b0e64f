import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { CardInfoSheet } from './CardInfoSheet'
import { TextInputVariant } from './fieldTypes'
import { ValidatedCustomTextInput, type ValidatedCustomTextInputProps } from './ValidatedCustomTextInput'

type Props = ValidatedCustomTextInputProps

/** A field whose `right` element opens an explanation. */
function ExplainedTextInput({
  about,
  onPress,
  ...input
}: Props & { about: `signup.enterCardDetails.${'cardInfoModal' | 'cvvInfoModal'}` }) {
  const { t } = useTranslation()
  const [isOpen, setOpen] = useState(false)
  return (
    <>
      <ValidatedCustomTextInput
        {...input}
        onPress={(key) => {
          setOpen(true)
          onPress?.(key)
        }}
      />
      <CardInfoSheet
        title={t(`${about}.title`)}
        subtitle={t(`${about}.subTitle`)}
        visible={isOpen}
        onDismiss={() => setOpen(false)}
      />
    </>
  )
}

export const CardTextInput = (props: Props) => (
  <ExplainedTextInput {...props} about="signup.enterCardDetails.cardInfoModal" />
)
export const CvvTextInput = (props: Props) => (
  <ExplainedTextInput {...props} about="signup.enterCardDetails.cvvInfoModal" />
)

/** Renders a field of a form definition by its `variant`. */
export function VariantTextInput(props: Props) {
  if (props.variant === TextInputVariant.CardTextInput) return <CardTextInput {...props} />
  if (props.variant === TextInputVariant.CvvTextInput) return <CvvTextInput {...props} />
  return <ValidatedCustomTextInput {...props} />
}
