import { lexer, type Token, type Tokens } from 'marked'
import type { ReactNode } from 'react'
import { type StyleProp, StyleSheet, Text as Run, type TextStyle, View } from 'react-native'
import { LineSeparator } from '@/core/components/spacing/LineSeparator'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { openOutside } from '@/core/platform/openOutside'
import { useTheme } from '@/core/theme/theme'

/** The styles of each kind of text: `body` for all of them, `heading1` to `heading6`, `paragraph`, `link` … */
export type MarkdownStyle = Partial<Record<string, TextStyle>>

/** Renders an editorial text in Markdown, with headings, lists, tables and links. */
export function Markdown({ children, style = {} }: { children: string; style?: MarkdownStyle }) {
  return <View style={styles.blocks}>{lexer(children).map((token, at) => block(token, at, style))}</View>
}

const headings = ['subtitle1', 'subtitle1', 'subtitle2', 'subtitle3', 'subtitle3', 'subtitle3']

function block(token: Token, key: number, style: MarkdownStyle): ReactNode {
  switch (token.type) {
    case 'heading': {
      const { depth, tokens } = token as Tokens.Heading
      return (
        <Text
          key={key}
          role="heading"
          variant={headings[depth - 1]}
          style={[key > 0 && styles.heading, style.body, style[`heading${depth}`]]}
        >
          <Inline tokens={tokens} style={style} />
        </Text>
      )
    }
    case 'paragraph':
    case 'text':
      return (
        <Text key={key} heighted variant="paragraph4" style={[style.body, style.paragraph]}>
          <Inline tokens={(token as Tokens.Paragraph).tokens ?? [token]} style={style} plain={!('tokens' in token)} />
        </Text>
      )
    case 'list': {
      const { items, ordered, start } = token as Tokens.List
      return (
        <View key={key} role="list" style={styles.items}>
          {items.map((item, at) => (
            <View key={at} role="listitem" style={styles.item}>
              <Text variant="paragraph4" style={style.body}>
                {ordered ? `${Number(start || 1) + at}.` : '•'}
              </Text>
              <View style={styles.itemText}>{item.tokens.map((inner, index) => block(inner, index, style))}</View>
            </View>
          ))}
        </View>
      )
    }
    case 'table': {
      const { header, rows } = token as Tokens.Table
      return (
        <View key={key}>
          {[header, ...rows].map((row, line) => (
            <View key={line} style={styles.row}>
              {row.map((cell, at) => (
                <Text key={at} bold={line === 0} variant="paragraph5" style={[styles.cell, style.body]}>
                  <Inline tokens={cell.tokens} style={style} />
                </Text>
              ))}
            </View>
          ))}
        </View>
      )
    }
    case 'blockquote':
      return (
        <View key={key} style={styles.quote}>
          {(token as Tokens.Blockquote).tokens.map((inner, at) => block(inner, at, style))}
        </View>
      )
    case 'hr':
      return <LineSeparator key={key} />
    default:
      return null
  }
}

type InlineProps = { tokens: Token[]; style: MarkdownStyle; plain?: boolean }

function Inline({ tokens, style, plain }: InlineProps): ReactNode {
  const theme = useTheme()
  const looks: Record<string, StyleProp<TextStyle>> = {
    strong: [theme.fonts.bold, style.strong],
    em: [styles.slanted, style.em],
    del: styles.struck,
  }
  return tokens.map((token, key) => {
    if (token.type === 'br') return '\n'
    const inner = 'tokens' in token && token.tokens && !plain ? <Inline tokens={token.tokens} style={style} /> : null
    if (token.type === 'link') {
      const { href } = token as Tokens.Link
      return (
        <Run
          key={key}
          role="link"
          style={[styles.link, { color: theme.get('primary') }, style.link]}
          onPress={() => /^(https?|mailto|tel):/i.test(href) && openOutside(href)}
        >
          {inner}
        </Run>
      )
    }
    if (token.type === 'html' || token.type === 'image') return null
    return looks[token.type] ? (
      <Run key={key} style={looks[token.type]}>
        {inner}
      </Run>
    ) : (
      (inner ?? ('text' in token ? token.text : ''))
    )
  })
}

const styles = StyleSheet.create({
  blocks: { gap: 12 },
  heading: { paddingTop: 12 },
  items: { gap: spacing.sm },
  item: { flexDirection: 'row', gap: spacing.sm },
  itemText: { flex: 1, gap: spacing.sm },
  row: {
    flexDirection: 'row',
    gap: 12,
    paddingVertical: spacing.sm,
    borderBottomWidth: 1,
    borderBottomColor: '#e3e7ea',
  },
  cell: { flex: 1 },
  quote: { paddingStart: 12, borderStartWidth: 3, borderStartColor: '#dde0e9', gap: spacing.sm },
  slanted: { fontStyle: 'italic' },
  struck: { textDecorationLine: 'line-through' },
  link: { textDecorationLine: 'underline' },
})
