import { useEffect, useState } from 'react'
import { CustomTextInput, type CustomTextInputProps } from '@/core/components/forms/CustomTextInput'

const PAUSE = 1600

/** A text field that shows an error only after a pause in typing, and removes it as soon as the value is valid. */
export function DebouncedValidationInput({ error, ...rest }: CustomTextInputProps) {
  const [shown, setShown] = useState<string | boolean>()
  if (!error && shown) setShown(undefined)
  // Every change of the value restarts the timer.
  useEffect(() => {
    const timer = setTimeout(() => setShown(error), PAUSE)
    return () => clearTimeout(timer)
  }, [rest.value, error])
  return <CustomTextInput {...rest} error={error ? shown : undefined} />
}
