/**
 * Draws rendered views in Chromium, each at its place on the phone. What a phone itself draws stays empty: animations,
 * maps, web pages, gradients, switches and sliders, and so do the bundle's own pictures. Whatever moves stands where it
 * starts: sheets below the screen, for example. The text of a field lies at its upper edge rather than in the middle.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { openBrowser } from '../browser'
import type { Placed } from './layout'
import type { World } from './quiet'
import type { View } from './views'

const FONTS = 'assets/fonts'
const fontFace = (file: string) => {
  const data = readFileSync(`${FONTS}/${file}`, 'base64')
  return `@font-face { font-family: '29LT${file.slice(0, -4)}'; src: url(data:font/ttf;base64,${data}) }`
}
const css = () => `
  ${readdirSync(FONTS)
    .filter((file) => file.endsWith('.ttf'))
    .map(fontFace)
    .join('\n')}
  body { margin: 0; display: inline-flex; gap: 8px; background: #777; text-rendering: geometricPrecision }
  body > div { position: relative; overflow: hidden; background: #fff }
  div div, svg, img { position: absolute; box-sizing: border-box; isolation: isolate; border: 0 solid; white-space: pre-wrap }
  svg, img { inset: 0; width: 100%; height: 100%; border-radius: inherit }`

const escape = (text: unknown) => String(text).replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`)
const kebab = (name: string) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)
const element = (tag: string, attributes: World, content = '') => {
  const given = Object.entries(attributes).filter(([, value]) => value != null)
  return `<${tag}${given.map(([name, value]) => ` ${kebab(name)}="${escape(value)}"`).join('')}>${content}</${tag}>`
}

/** Phones have the opacity of a colour first. */
function colour(value: number) {
  const digits = (value >>> 0).toString(16).padStart(8, '0')
  return `#${digits.slice(2)}${digits.slice(0, 2)}`
}

const understood =
  /^(opacity|zIndex|font(Family|Size)|lineHeight|text(Align|Anchor|DecorationLine)|overflow|writingDirection|(border|padding).*)$/
const renamed: [string | RegExp, string][] = [
  ['writingDirection', 'direction'],
  ['Left', 'Start'],
  ['Right', 'End'],
  [/padding(Start|End)/, 'paddingInline$1'],
  ['paddingHorizontal', 'paddingInline'],
  ['paddingVertical', 'paddingBlock'],
  [/borderTop(?=Start|End)/, 'borderStart'],
  [/borderBottom(?=Start|End)/, 'borderEnd'],
]

function styleOf(props: World, more: World = {}) {
  const style: World = {}
  for (const [name, value] of Object.entries(props)) {
    const isNumber = typeof value === 'number' && !/opacity|zIndex/.test(name)
    if (value == null || !(understood.test(name) || /^(backgroundC|c)olor$/.test(name))) continue
    const known = renamed.reduce((so, [from, to]) => so.replace(from, to), name)
    style[known] = /color$/i.test(name) ? colour(value) : isNumber ? `${value}px` : value
    if (name === 'fontFamily') style[known] = `'${value}'`
  }
  if (Array.isArray(props.transform))
    style.transform = props.transform
      .flatMap((step: World) => Object.entries(step))
      .map(([name, value]) => `${name}(${value}${name.startsWith('translate') ? 'px' : ''})`)
      .join(' ')
  for (const { offsetX, offsetY, blurRadius, color } of props.boxShadow ?? [])
    style.boxShadow = `${offsetX}px ${offsetY}px ${blurRadius}px ${colour(color)}`
  return Object.entries({ ...style, ...more })
    .map(([name, value]) => `${kebab(name)}:${value}`)
    .join(';')
}

const textOf = ({ props, children }: View): string =>
  props.text === undefined
    ? element('span', { style: styleOf(props) }, children.map(textOf).join(''))
    : escape(props.text)

const geometry = 'd x y width height rx ry cx cy r x1 y1 x2 y2 fx fy opacity'.split(' ')
const painting = 'fill stroke fillOpacity strokeOpacity strokeWidth strokeLinecap strokeLinejoin strokeDasharray'
const ends: World = { strokeLinecap: ['butt', 'round', 'square'], strokeLinejoin: ['miter', 'round', 'bevel'] }

function paint(name: string, value: unknown) {
  if (name in ends) return ends[name][value as number]
  if (name !== 'fill' && name !== 'stroke') return value
  const brush = value as World | null
  return !brush ? 'none' : brush.brushRef ? `url(#${brush.brushRef})` : colour(brush.payload ?? 0xff000000)
}

/** A part of a drawing. What isn't in its `propList` comes from the part around it. */
function shapeOf({ name, props, children }: View): string {
  const { matrix, propList = [], gradient = [], content = '' } = props
  const attributes: World = {
    id: props.name,
    transform: matrix && `matrix(${matrix})`,
    style: styleOf(props.font ?? {}),
  }
  for (const key of geometry) attributes[key] = Array.isArray(props[key]) ? props[key][0] : props[key]
  for (const key of painting.split(' ')) if (propList.includes(key)) attributes[key] = paint(key, props[key])
  const stops = gradient.map((value: number, at: number) =>
    at % 2 ? element('stop', { offset: gradient[at - 1], stopColor: colour(value) }) : '',
  )
  const tag = name.replace('RNSVG', '').replace('Group', 'g').replace('TSpan', 'tspan')
  return element(
    tag.charAt(0).toLowerCase() + tag.slice(1),
    attributes,
    `${stops.join('')}${escape(content)}${children.map(shapeOf).join('')}`,
  )
}

/** What a view shows besides its children. */
function contentOf({ name, props, children }: View) {
  if (name === 'RCTText') return children.map(textOf).join('')
  if (name.includes('TextInput')) return escape(props.text || props.placeholder || '')
  if (name === 'RCTImageView') {
    const fit = { contain: 'contain', stretch: 'fill', center: 'none' }[props.resizeMode as string] ?? 'cover'
    return element('img', { src: props.source?.[0]?.uri, style: `object-fit:${fit}` })
  }
  if (!name.startsWith('RNSVGSvgView')) return ''
  const { minX, minY, vbWidth, vbHeight } = props
  const viewBox = vbWidth ? `${minX} ${minY} ${vbWidth} ${vbHeight}` : undefined
  return `<svg${viewBox ? ` viewBox="${viewBox}"` : ''}>${children.map(shapeOf).join('')}</svg>`
}

/** The page as the customer sees it after scrolling down this many times. */
function screenOf(views: Placed[], scrolled: number, isArabic: boolean) {
  const inner = new Map<Placed | undefined, Placed[]>()
  for (const one of views) {
    // Windows lie above everything else.
    const parent = one.view.name === 'ModalHostView' ? undefined : one.parent
    inner.set(parent, [...(inner.get(parent) ?? []), one])
  }
  const draw = (placed: Placed): string => {
    const { view, parent, layout } = placed
    if (view.props.display === 'none') return ''
    const isScrolled = parent?.view.name.endsWith('ScrollView') && parent.view.props.flexDirection !== 'row'
    const rest = isScrolled ? Math.max(0, layout.height - parent!.layout.height) : 0
    const top = layout.y - Math.min(rest, scrolled * (parent?.layout.height ?? 0))
    // Otherwise a rounded width might break a line more.
    const width = layout.width + (view.name === 'RCTText' ? 1 : 0)
    const place: World = { left: `${layout.x}px`, top: `${top}px`, width: `${width}px`, height: `${layout.height}px` }
    // In Arabic, React Native also takes the left for the right here, but not in fields.
    const turned = { left: 'right', right: 'left' }[view.props.textAlign as string]
    if (isArabic && turned && view.name === 'RCTText') place.textAlign = turned
    const parts = (inner.get(placed) ?? []).map(draw).join('')
    return element('div', { style: styleOf(view.props, place) }, contentOf(view) + parts)
  }
  const { width, height } = views[0]!.layout
  return element('div', { style: `width:${width}px;height:${height}px` }, inner.get(undefined)!.map(draw).join(''))
}

/** Returns a function that saves a picture of a page: its first screen, and what comes when scrolling down. */
export async function startDrawing(bankUrl: (address: string) => string, isArabic: boolean) {
  const browser = await openBrowser()
  const page = await browser.newPage({ viewport: { width: 390, height: 844 } })
  await page.setContent(`<style>${css()} body > div { direction: ${isArabic ? 'rtl' : 'ltr'} }</style>`)
  return async (views: Placed[], path: string) => {
    const screens = [0, 1, 2, 3].map((scrolled) => screenOf(views, scrolled, isArabic))
    const different = screens.filter((screen, at) => screen !== screens[at - 1]).join('')
    await page.evaluate(
      (html) => {
        document.body.innerHTML = html
        return Promise.allSettled([...document.images].map((image) => image.decode()))
      },
      different.replace(/(?<=src=")[^"]+/g, bankUrl),
    )
    await page.locator('body').screenshot({ path })
  }
}
