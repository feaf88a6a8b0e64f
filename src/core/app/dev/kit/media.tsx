/*
 * Shows two file pickers, a captcha with its outcome as text, and an animation loaded from a URL.
 * The captcha is opened through a ref, and both of its callbacks write to the same text.
 */
import { useRef, useState } from 'react'
import { View } from 'react-native'
import { Button } from '@/core/components/buttons/Button'
import { FileUploadPicker } from '@/core/components/media/FileUploadPicker'
import { GoogleRecaptcha, type GoogleRecaptchaRef } from '@/core/components/media/GoogleRecaptcha'
import { LottieUrlView } from '@/core/components/media/LottieUrlView'
import { FileUploadType } from '@/core/components/media/pickerActions'
import { Text } from '@/core/components/typography/Text'
import { pictureUrl } from '@/core/utils/pictureUrl'

/**
 * Goes to the PDF picker as its initial file, with a name long enough to show how the preview
 * copes with the width.
 */
const letter = { uri: 'x.pdf', name: 'a-letter-with-a-very-long-name-from-my-employer.pdf', type: 'application/pdf' }

export default function MediaSection() {
  // Null until the captcha has mounted, hence the optional call in the button.
  const captcha = useRef<GoogleRecaptchaRef>(null)
  // Holds the verified value or, after a failure, the message behind "Error: ". The later outcome
  // replaces the earlier.
  const [answer, setAnswer] = useState('')
  return (
    <View style={{ gap: 16 }}>
      <FileUploadPicker
        title="Upload your passport"
        subtitle="JPG or PNG, up to 2 MB"
        previewTitle="Passport"
        maxSize={2_000_000}
        compressionProps={{ maxWidth: 1024, maxHeight: 1024 }}
      />
      <FileUploadPicker type={FileUploadType.PDF} previewTitle="Salary letter" initFileData={letter} />
      <Button onPress={() => captcha.current?.open()}>Are you a person?</Button>
      <Text>{answer}</Text>
      <GoogleRecaptcha ref={captcha} onVerify={setAnswer} onError={(error) => setAnswer(`Error: ${error}`)} />
      <LottieUrlView url={pictureUrl('kit/success.json')} containerProps={{ height: 160 }} style={{ height: 160 }} />
    </View>
  )
}
