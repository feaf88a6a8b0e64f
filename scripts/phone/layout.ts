/**
 * Places rendered views on a phone's screen with Yoga, the layout engine of React Native, and the app's fonts. All
 * lines of a text count as equally high, and a row with `alignItems: 'baseline'` aligns the texts' lower edges.
 */
import { readFileSync } from 'node:fs'
import { create, type Font } from 'fontkit'
import * as yoga from 'yoga-layout/load'
import type { World } from './quiet'
import type { View } from './views'

export type Box = { x: number; y: number; width: number; height: number }
/** A view with its place in its parent (`layout`) and on the screen, where everything is scrolled to its start. */
export type Placed = { view: View; parent?: Placed; layout: Box; x: number; y: number }

export const insets = { top: 47, bottom: 34, left: 0, right: 0 }

type Setters = Record<string, (node: World, value: unknown) => void>
const capital = (name: string) => name.charAt(0).toUpperCase() + name.slice(1)

/** The properties of Yoga's nodes by the names of styles. */
const setters: Setters = {
  gap: (node, value) => node.setGap(yoga.Gutter.All, value),
  rowGap: (node, value) => node.setGap(yoga.Gutter.Row, value),
  columnGap: (node, value) => node.setGap(yoga.Gutter.Column, value),
}
for (const name of [
  ...['width', 'height', 'minWidth', 'minHeight', 'maxWidth', 'maxHeight', 'aspectRatio'],
  ...['flex', 'flexGrow', 'flexShrink', 'flexBasis'],
])
  setters[name] = (node, value) => node[`set${capital(name)}`](value)

const { Align, Direction, Display, Edge, FlexDirection, Justify, Overflow, PositionType, Wrap } = yoga
const words = {
  ...{ alignContent: Align, alignItems: Align, alignSelf: Align, direction: Direction, display: Display },
  ...{ flexDirection: FlexDirection, flexWrap: Wrap, justifyContent: Justify, overflow: Overflow },
  positionType: PositionType,
}
for (const [name, values] of Object.entries(words)) {
  const known = Object.fromEntries(Object.entries(values).map(([word, value]) => [word.toLowerCase(), value]))
  setters[name.replace('Type', '')] = (node, word) => node[`set${capital(name)}`](known[String(word).replace('-', '')])
}

// In Arabic, React Native takes the left for the right.
const sides = {
  Left: Edge.Start,
  Right: Edge.End,
  Start: Edge.Start,
  End: Edge.End,
  Top: Edge.Top,
  Bottom: Edge.Bottom,
}
const edges = { ...sides, '': Edge.All, Horizontal: Edge.Horizontal, Vertical: Edge.Vertical }
for (const [side, edge] of Object.entries(edges)) {
  setters[`margin${side}`] = (node, value) => node.setMargin(edge, value)
  setters[`padding${side}`] = (node, value) => node.setPadding(edge, value)
  setters[`border${side}Width`] = (node, value) => node.setBorder(edge, value)
  if (side in sides) setters[side.toLowerCase()] = (node, value) => node.setPosition(edge, value)
}
setters.inset = (node, value) => node.setPosition(Edge.All, value)

function applyStyle(node: World, props: World) {
  for (const name in props) if (props[name] != null) setters[name]?.(node, props[name])
}

const fonts = new Map<string, Font>()
function fontOf(family = '') {
  const file = `assets/fonts/Bukra-${/-(\w+)$/.exec(family)?.[1] ?? 'Regular'}.ttf`
  const font = fonts.get(file) ?? (create(readFileSync(file)) as Font)
  fonts.set(file, font)
  return font
}
const widths = new Map<string, number>()
/** The width of a word in a font of size 1. */
function widthOf(word: string, family: string) {
  const key = `${family} ${word}`
  const font = fontOf(family)
  // The marks of direction have no width.
  const width = widths.get(key) ?? font.layout(word.replace(/\p{Cf}/gu, '')).advanceWidth / font.unitsPerEm
  widths.set(key, width)
  return width
}

/** The parts of a text, each with its style. */
const runsOf = (view: View, style: World): { text: string; style: World }[] =>
  view.children.flatMap((part) =>
    part.props.text === undefined
      ? runsOf(part, { ...style, ...part.props })
      : { text: String(part.props.text), style },
  )

function measureText(runs: { text: string; style: World }[], { numberOfLines, lineHeight }: World, width: number) {
  // Yoga rounds a text's own width, which may leave it slightly too narrow for the same text.
  const room = width + 0.01
  const lines = [0]
  let space = 0
  let height = 0
  for (const { text, style } of runs) {
    const { fontFamily, fontSize = 14 } = style
    const { ascent, descent, unitsPerEm } = fontOf(fontFamily)
    height = Math.max(height, lineHeight ?? ((ascent - descent) / unitsPerEm) * fontSize)
    for (const word of text.split(/(\n|[ \t]+)/)) {
      const width = widthOf(word, fontFamily) * fontSize
      const line = lines.at(-1)!
      if (word === '\n') lines.push(0)
      else if (!word.trim()) space += width
      else if (line && line + space + width > room) lines.push(width)
      else lines[lines.length - 1] = line + space + width
      if (word.trim() || word === '\n') space = 0
    }
  }
  return {
    width: Math.min(width, Math.max(...lines)),
    height: height * Math.min(numberOfLines || Infinity, lines.length),
  }
}

/** Native controls that have a size of their own. */
const controls: World = { RCTSwitch: [51, 31], AndroidSwitch: [48, 28] }

export async function createLayout({ width, height }: { width: number; height: number }, isArabic: boolean) {
  const { Config, Node } = await yoga.loadYoga()
  const config = Config.create()
  config.setErrata(yoga.Errata.All)
  config.setPointScaleFactor(3)

  function build(view: View) {
    const { name, props, children } = view
    const node = Node.create(config)
    applyStyle(node, props)
    if (name === 'ModalHostView') applyStyle(node, { width, height, top: 0, left: 0 })
    if (name === 'RNCSafeAreaView')
      for (const edge of ['top', 'bottom'])
        if (props.edges[edge] !== 'off') applyStyle(node, { [`padding${capital(edge)}`]: insets[edge as 'top'] })
    if (name in controls) applyStyle(node, { width: controls[name][0], height: controls[name][1] })

    const isField = name.includes('TextInput')
    if (name === 'RCTText' || isField) {
      const runs = isField ? [{ text: props.text || props.placeholder || '', style: props }] : runsOf(view, props)
      const lines = isField ? { numberOfLines: 1 } : props
      node.setMeasureFunc((room) => measureText(runs, lines, Number.isNaN(room) ? Infinity : room))
    } else if (!name.startsWith('RNSVG') && props.activityState !== 0)
      children.forEach((child, at) => node.insertChild(build(child), at))
    return node
  }

  function collect(view: View, node: yoga.Node, found: Placed[], parent?: Placed) {
    const { left, top, width, height } = node.getComputedLayout()
    const layout = { x: left, y: top, width, height }
    // A window covers the screen, wherever the view is that opens it.
    const origin = view.name === 'ModalHostView' ? undefined : parent
    const placed = { view, parent, layout, x: (origin?.x ?? 0) + left, y: (origin?.y ?? 0) + top }
    found.push(placed)
    for (let at = 0; at < node.getChildCount(); at++) collect(view.children[at]!, node.getChild(at), found, placed)
  }

  /** The views with all their descendants, each parent before its children. */
  function place(views: View[]) {
    const root = Node.create(config)
    views.forEach((view, at) => root.insertChild(build(view), at))
    root.calculateLayout(width, height, isArabic ? yoga.Direction.RTL : yoga.Direction.LTR)
    const found: Placed[] = []
    views.forEach((view, at) => collect(view, root.getChild(at), found))
    root.freeRecursive()
    return found
  }
  return { place, size: { width, height, scale: 3, fontScale: 1 } }
}

export type Layout = Awaited<ReturnType<typeof createLayout>>
