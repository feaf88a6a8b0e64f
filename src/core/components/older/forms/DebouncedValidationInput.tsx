import { useEffect, useState } from 'react'
import { CustomTextInput, type CustomTextInputProps } from '@/core/components/forms/CustomTextInput'

const PAUSE = 1600

/** A text field that says what is wrong only when typing rests, and takes it back as soon as it is mended. */
export function DebouncedValidationInput({ error, ...rest }: CustomTextInputProps) {
  const [shown, setShown] = useState<string | boolean>()
  if (!error && shown) setShown(undefined)
  // Every change of the value starts the pause anew.
  useEffect(() => {
    const timer = setTimeout(() => setShown(error), PAUSE)
    return () => clearTimeout(timer)
  }, [rest.value, error])
  return <CustomTextInput {...rest} error={error ? shown : undefined} />
}
