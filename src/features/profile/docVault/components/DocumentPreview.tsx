import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Image, StyleSheet, View } from 'react-native'
import { Button, Section, Touchable } from '@/core/components'
import { DownloadIcon, ShareIcon, SwapIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { PdfView } from '@/core/documents/PdfView'
import type { DocumentFile } from '../state'
import { useHandOver } from '../useHandOver'

/** A file of a document. It fills the available space. */
export const FileView = ({ file }: { file: DocumentFile }) =>
  file.type === 'pdf' ? (
    <PdfView data={file.value} title={file.name} />
  ) : (
    <Image accessibilityLabel={file.name} source={{ uri: file.value }} resizeMode="contain" style={styles.fill} />
  )

export const PREVIEW_HEIGHT = 200

/** The sides of a document, one at a time, with actions for the visible one. */
export function DocumentPreview({ doc, onClick }: { doc: DocumentFile[]; onClick: (file: DocumentFile) => void }) {
  const { t } = useTranslation()
  const { save, share, isBusy } = useHandOver()
  const [side, setSide] = useState(0)
  const file = doc[side] ?? doc[0]!
  const document = { data: file.value, fileType: file.type, name: file.name }
  return (
    <Section gap="sm">
      <Touchable role="button" aria-label={t('docVault.documentDetails.fullScreen')} onPress={() => onClick(file)}>
        <View aria-hidden style={styles.preview}>
          <FileView file={file} />
        </View>
      </Touchable>
      <View style={styles.actions}>
        {doc.length > 1 && (
          <Button link small style={styles.action} icon={<SwapIcon />} onPress={() => setSide(1 - side)}>
            {t(`docVault.documentDetails.sides.${1 - side}`)}
          </Button>
        )}
        <Button
          link
          small
          style={styles.action}
          icon={<DownloadIcon />}
          disabled={isBusy}
          onPress={() => save(document)}
        >
          {t('docVault.documentDetails.quickActions.download')}
        </Button>
        <Button link small style={styles.action} icon={<ShareIcon />} disabled={isBusy} onPress={() => share(document)}>
          {t('docVault.documentDetails.quickActions.share')}
        </Button>
      </View>
    </Section>
  )
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  preview: { height: PREVIEW_HEIGHT, borderRadius: radius.lg, overflow: 'hidden', pointerEvents: 'none' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly' },
  // Small enough for all three to fit next to each other on narrow phones.
  action: { paddingHorizontal: spacing.xs },
})
