/*
 * Tries the document components with sample content: a photo capture that feeds a review card, a
 * signature exported as a PNG, two PDF views and a row of file actions. The capture and signature
 * groups keep their own state, so neither can disturb the other or the file actions. Results of
 * the upload and of the file actions come back as text in their group, on success and on failure
 * alike.
 */
import { useRef, useState } from 'react'
import { Image, View } from 'react-native'
import { Button } from '@/core/components/buttons/Button'
import { Text } from '@/core/components/typography/Text'
import { DocumentUploadView } from '@/core/documents/DocumentUploadView'
import { OcrDataReviewCard } from '@/core/documents/OcrDataReviewCard'
import { PdfView } from '@/core/documents/PdfView'
import { SignaturePad, type SignaturePadRef } from '@/core/documents/SignaturePad'
import { downloadDocument, mailDocument, openDocument, shareDocument } from '@/core/files/files'
import type { LocalFile } from '@/core/files/fileTypes'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { post } from '@/core/network/requests'
import { pictureUrl } from '@/core/utils/pictureUrl'
import { Group, say } from '../Group'

/**
 * Shared by the first PdfView, which takes only the url, and by the download, open and mail
 * actions, which take the whole object.
 */
const terms = { url: pictureUrl('kit/terms.pdf'), name: 'Terms', fileType: 'pdf' }

function Capture() {
  const [isOpen, setOpen] = useState(false)
  // Stays undefined until the first photo, so the card starts without a picture. It is held here
  // and not in the upload view because that view unmounts as soon as a photo is handed over.
  const [front, setFront] = useState<LocalFile>()
  const [outcome, setOutcome] = useState('')
  return (
    <Group title="DocumentUploadView, OcrDataReviewCard">
      <OcrDataReviewCard
        picture={front?.uri}
        name={say('Sara Al Mansoori', 'سارة المنصوري')}
        gender={say('Female', 'أنثى')}
        otherData={[
          { label: say('Emirates ID number', 'رقم الهوية الإماراتية'), value: '784-1990-1234567-1' },
          { label: say('Nationality', 'الجنسية'), value: say('United Arab Emirates', 'الإمارات العربية المتحدة') },
        ]}
        onEdit={() => setOpen(true)}
      />
      <Text>{outcome}</Text>
      {isOpen && (
        <View style={{ height: 720 }}>
          <DocumentUploadView
            progress={0.5}
            onBack={() => setOpen(false)}
            next={(form, photo) => {
              // The request is not awaited: the photo is set and the view closes at once, and the
              // outcome text follows when the answer arrives. Both handlers go to one then, so the
              // second sees only a failed request, not an error thrown by the first.
              makeNetworkCall<{ data: string }>(post('/kit/upload', form)).then(
                ({ data }) => setOutcome(`The bank got ${data.data}`),
                (error) => setOutcome(JSON.stringify(error)),
              )
              setFront(photo)
              setOpen(false)
            }}
          />
        </View>
      )}
    </Group>
  )
}

function Signature() {
  // The drawing lives inside the pad, so exporting and clearing go through this ref. The pad
  // reports back through onChange, which is what enables the two buttons.
  const pad = useRef<SignaturePadRef>(null)
  const [isSigned, setSigned] = useState(false)
  // Bare base64 without a prefix; the Image adds the data URI header itself. Only a new export
  // replaces it, so clearing the pad leaves the last picture in view.
  const [png, setPng] = useState<string>()
  return (
    <Group title="SignaturePad">
      <SignaturePad ref={pad} height={180} onChange={setSigned} />
      <Button disabled={!isSigned} onPress={() => pad.current?.toPng().then(setPng)}>
        PNG
      </Button>
      <Button transparent disabled={!isSigned} onPress={() => pad.current?.clear()}>
        {say('Clear', 'مسح')}
      </Button>
      {png && (
        <Image
          aria-label="PNG"
          source={{ uri: `data:image/png;base64,${png}` }}
          resizeMode="contain"
          style={{ height: 90 }}
        />
      )}
    </Group>
  )
}

export default function DocumentsSection() {
  const [outcome, setOutcome] = useState('')
  // The keys serve as button labels and React keys, so a new entry is enough to get a new button.
  // The calls are wrapped in functions because they must run on press, not on render. The button
  // then passes String for both outcomes, so a result or a rejection reaches setOutcome as text.
  const ways = {
    downloadDocument: () => downloadDocument(terms),
    openDocument: () => openDocument(terms),
    shareDocument: () => shareDocument({ url: pictureUrl('kit/avatar.png'), name: 'Avatar', fileType: 'png' }),
    mailDocument: () => mailDocument(terms, { to: 'hr@example.com', subject: say('Terms', 'الشروط'), body: 'Hello' }),
  }
  return (
    <>
      <Capture />
      <Signature />
      <Group title="PdfView">
        <View style={{ height: 420 }}>
          <PdfView url={terms.url} />
        </View>
        <View style={{ height: 340 }}>
          <PdfView data="bm8gUERG" />
        </View>
      </Group>
      <Group title="Files">
        {Object.entries(ways).map(([name, run]) => (
          <Button key={name} transparent onPress={() => run().then(String, String).then(setOutcome)}>
            {name}
          </Button>
        ))}
        <Text>{outcome}</Text>
      </Group>
    </>
  )
}
