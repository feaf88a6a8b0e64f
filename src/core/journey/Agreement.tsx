import { type ReactNode, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { ChevronDownIcon, ChevronUpIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { Link } from '@/core/components/links/Link'
import { Markdown } from '@/core/components/markdown/Markdown'
import { animateNextLayout } from '@/core/components/motion/animateNextLayout'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { makeStyles } from '@/core/theme/theme'
import './texts'

export type AgreementSection = {
  /** Its number in the document, shown before the title. */
  id?: string | number
  title: string
  /** Markdown, or anything else, such as a table of fees. */
  content: ReactNode
}

/** A long document as collapsible sections. */
export function Agreement({ sections }: { sections: readonly AgreementSection[] }) {
  const { t } = useTranslation()
  const styles = useStyles()
  const [open, setOpen] = useState<number[]>([])
  const areAllOpen = open.length === sections.length
  const show = (places: number[]) => {
    animateNextLayout()
    setOpen(places)
  }

  return (
    <View>
      {sections.length > 1 && (
        <Link
          role="button"
          text={t(areAllOpen ? 'journey.agreement.collapseAll' : 'journey.agreement.expandAll')}
          onPress={() => show(areAllOpen ? [] : [...sections.keys()])}
          style={styles.all}
        />
      )}
      {sections.map(({ id, title, content }, at) => {
        const isOpen = open.includes(at)
        return (
          <View key={at} style={styles.section}>
            <Touchable
              aria-expanded={isOpen}
              onPress={() => show(isOpen ? open.filter((other) => other !== at) : [...open, at])}
              style={styles.heading}
            >
              {id !== undefined && (
                <Text grey variant="subtitle3">
                  {String(id)}
                </Text>
              )}
              <Text variant="subtitle3" style={styles.title}>
                {title}
              </Text>
              <Icon size={ICON_SIZE.S} themeVariant="neutral.BlueishGray">
                {isOpen ? <ChevronUpIcon /> : <ChevronDownIcon />}
              </Icon>
            </Touchable>
            {isOpen && (
              <View style={styles.content}>
                {typeof content === 'string' ? <Markdown>{content}</Markdown> : content}
              </View>
            )}
          </View>
        )
      })}
    </View>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    all: { alignSelf: 'flex-end', marginVertical: 0 },
    section: { borderTopWidth: 1, borderTopColor: theme.get('neutral.200') },
    heading: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingVertical: spacing.md },
    title: { flex: 1 },
    content: { paddingBottom: spacing.md },
  }),
)
