import { useState } from 'react'
import { Text } from '@/core/components/typography/Text'
import { PASSCODE_MODE, PasscodePad } from '@/features/access/older/passcode/components/PasscodePad'

const steps = [PASSCODE_MODE.SELECT, PASSCODE_MODE.CONFIRM, PASSCODE_MODE.ENTER]

/** Chooses a passcode, confirms it and then asks for it, one after the other. */
export default function PasscodeSection() {
  const [step, setStep] = useState(0)
  const mode = steps[step] ?? PASSCODE_MODE.ENTER
  return (
    <>
      <Text variant="heading5" align="center">
        {mode}
      </Text>
      <PasscodePad key={mode} mode={mode} onComplete={() => setStep(step + 1)} />
    </>
  )
}
