import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { reach, Touchable } from '@/core/components/buttons/Touchable'
import { CheckMark } from '@/core/components/forms/CheckMark'
import { FieldBox, type FieldBoxProps } from '@/core/components/forms/FieldBox'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { useIsInputLocked } from '@/core/navigation/inputLock'
import { tryOutside } from '@/core/platform/openOutside'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { onPage } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { capitalizeFirstLetter } from '@/core/utils/texts'
import './texts'

/** A URL, terms from the content system, or a callback. Without one the words are plain text. */
type Target = string | { tncType: string } | (() => void) | false | undefined

type Props = Pick<FieldBoxProps, 'ref' | 'error'> & {
  value: boolean
  onChange: (checked: boolean) => void
  /** Marks its links by name: "I accept the <terms>terms</terms>". Defaults to the usual line, with a link `terms`. */
  text?: string
  links?: Record<string, Target>
  testID?: string
}

const BOX = 20

const piecesOf = (text: string) =>
  text.split(/(<\w+>.*?<\/\w+>)/).map((piece) => {
    const [, link, words = piece] = /^<(\w+)>(.*)<\/\w+>$/.exec(piece) ?? []
    return { link, words }
  })

/** A checkbox for a consent with links to its documents. Opening one doesn't tick the box. */
export function ConsentLine({ ref, value: checked, onChange, text, links = {}, error, testID }: Props) {
  const { t } = useTranslation()
  const theme = useTheme()
  const [terms, setTerms] = useState<{ tncType: string; title: string }>()
  const [hasLinkFailed, setHasLinkFailed] = useState(false)
  const pieces = piecesOf(text ?? t('journey.consent.terms'))
  const isLocked = useIsInputLocked()
  const toggle = () => isLocked || onChange(!checked)

  const open = async (target: Target, words: string) => {
    if (typeof target === 'function') target()
    else if (typeof target === 'string') setHasLinkFailed(!(await tryOutside(target)))
    else if (target) setTerms({ ...target, title: capitalizeFirstLetter(words) })
  }

  return (
    <FieldBox ref={ref} error={hasLinkFailed ? t('journey.consent.notOpened') : error}>
      <View style={styles.line}>
        <Touchable
          role="checkbox"
          aria-checked={checked}
          aria-label={pieces.map(({ words }) => words).join('')}
          testID={testID}
          onPress={toggle}
          style={[reach(BOX), styles.box]}
        >
          <CheckMark checked={checked} color={error ? theme.get('error') : undefined} />
        </Touchable>
        <Text heighted wrap>
          {pieces.map(({ link = '', words }, at) =>
            links[link] ? (
              <Text
                key={at}
                role="link"
                variant="buttonLink2"
                color={onPage(theme.get('action'))}
                onPress={() => open(links[link], words)}
                style={styles.link}
              >
                {words}
              </Text>
            ) : (
              // Without a role, phones would read out these words as a link of their own.
              <Text key={at} role="presentation" heighted suppressHighlighting onPress={toggle}>
                {words}
              </Text>
            ),
          )}
        </Text>
      </View>
      <GotItInfoSheet
        showModel={Boolean(terms)}
        title={terms?.title}
        content={terms && <TNCViewer tncType={terms.tncType} />}
        onDismiss={() => setTerms(undefined)}
      />
    </FieldBox>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'flex-start', gap: spacing.md, paddingVertical: spacing.sm },
  box: { zIndex: 1 },
  link: { textDecorationLine: 'underline' },
})
