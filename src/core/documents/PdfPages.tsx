import { useEffect, useEffectEvent, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import Pdf from 'react-native-pdf'
import type { Bytes } from '@/core/files/fileTypes'
import { deleteCopy, writeCopy } from '@/core/files/storage'

export type PdfPagesProps = {
  bytes: Bytes
  title: string
  onShown: () => void
  onError: () => void
  onLink: (address: string) => void
}

const FIT_WIDTH = 0

/** The viewer needs a file. It gets a temporary copy of ours, because its own copy would stay on the phone. */
export default function PdfPages({ bytes, title, onShown, onError, onLink }: PdfPagesProps) {
  const [uri, setUri] = useState<string>()
  const fail = useEffectEvent(onError)

  useEffect(() => {
    const copy = Promise.resolve().then(() => writeCopy({ bytes, name: 'document.pdf', type: 'application/pdf' }))
    copy.then(setUri, () => fail())
    return () => void copy.then(deleteCopy, () => undefined)
  }, [bytes])

  return (
    <View aria-label={title} style={styles.fill}>
      {uri && (
        <Pdf
          source={{ uri }}
          fitPolicy={FIT_WIDTH}
          trustAllCerts={false}
          onLoadComplete={onShown}
          onError={onError}
          onPressLink={onLink}
          style={styles.fill}
        />
      )}
    </View>
  )
}

const styles = StyleSheet.create({ fill: { flex: 1, backgroundColor: 'transparent' } })
