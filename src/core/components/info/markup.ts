import { parseDocument } from 'htmlparser2'

type Node = ReturnType<typeof parseDocument>['children'][number]

export type Run = { text: string; bold?: boolean; italic?: boolean; underlined?: boolean; link?: string }
/** A paragraph with the tag of its element. */
export type Block = { tag: string; runs: Run[] }

const blockTags = new Set(['p', 'div', 'h1', 'h2', 'h3', 'h4', 'h5', 'h6', 'ul', 'ol', 'li', 'section', 'table', 'tr'])
const unseenTags = new Set(['script', 'style', 'head', 'title', 'template'])
const looks: Record<string, Partial<Run> | undefined> = {
  b: { bold: true },
  strong: { bold: true },
  i: { italic: true },
  em: { italic: true },
  u: { underlined: true },
}

/** Only these addresses become links. Anything else stays plain text. */
const safeLink = (address = '') => (/^(https?:|mailto:|tel:)/i.test(address) ? address : undefined)

/** Parses HTML mark-up into paragraphs of text runs. Elements in `ownBlocks` are paragraphs, too. */
export function readMarkup(html: string, ownBlocks: readonly string[] = []): Block[] {
  const blocks: Block[] = [{ tag: '', runs: [] }]

  const walk = (nodes: Node[], tag: string, look: Partial<Run>) => {
    for (const node of nodes) {
      if (node.nodeType === 3) blocks.at(-1)?.runs.push({ ...look, text: node.data.replace(/\s+/g, ' ') })
      if (!('attribs' in node) || unseenTags.has(node.name)) continue
      if (node.name === 'br') blocks.at(-1)?.runs.push({ text: '\n' })
      else if (blockTags.has(node.name) || ownBlocks.includes(node.name)) {
        blocks.push({ tag: node.name, runs: node.name === 'li' ? [{ text: '• ' }] : [] })
        walk(node.children, node.name, look)
        blocks.push({ tag, runs: [] })
      } else {
        const link = node.name === 'a' ? safeLink(node.attribs.href) : look.link
        walk(node.children, tag, { ...look, ...looks[node.name], link })
      }
    }
  }
  walk(parseDocument(html).children, '', {})
  return blocks.filter(({ runs }) => runs.some(({ text }) => text.trim()))
}
