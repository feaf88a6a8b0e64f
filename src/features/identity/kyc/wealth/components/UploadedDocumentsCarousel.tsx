import { useTranslation } from 'react-i18next'
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { PdfView } from '@/core/documents/PdfView'
import { makeStyles } from '@/core/theme/theme'
import { AddedItem } from '@/features/applicant/AddedItem'
import type { UploadedDocument } from '../state'

type Props = { uploadedDocuments: UploadedDocument[]; onRemoveDoc: (document: UploadedDocument) => void }

/** The documents side by side, each with the top of its first page. The next one is partly visible. */
export function UploadedDocumentsCarousel({ uploadedDocuments, onRemoveDoc }: Props) {
  const { t } = useTranslation()
  const styles = useStyles()
  const { width } = useWindowDimensions()
  const isSingle = uploadedDocuments.length === 1
  const cards = uploadedDocuments.map((document) => {
    const { type, documentName, file } = document
    const kind = t(`codes.kyc.sow.netWealth.${type}`)
    return (
      <View key={documentName} style={[styles.card, !isSingle && { width: 0.8 * width - 48 }]}>
        <AddedItem
          title={kind}
          text={type === 'others' ? documentName : file.name}
          onDelete={() => onRemoveDoc(document)}
        />
        <View aria-hidden style={styles.preview}>
          <PdfView url={file.uri} title={kind} />
        </View>
      </View>
    )
  })
  if (uploadedDocuments.length < 2) return cards
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
      {cards}
    </ScrollView>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    row: { gap: spacing.md },
    card: {
      justifyContent: 'space-between',
      borderRadius: radius.md,
      borderWidth: 1,
      borderColor: theme.get('neutral.300'),
      backgroundColor: theme.get('neutral.100'),
      overflow: 'hidden',
    },
    preview: { height: 140, pointerEvents: 'none' },
  }),
)
