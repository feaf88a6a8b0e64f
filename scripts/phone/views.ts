import type { World } from './quiet'

/** A view as rendered by the scripts. `handle` identifies it for events. */
export type View = { tag: number; name: string; props: World; handle: unknown; children: View[] }

/** The views with all their descendants, each parent before its children. */
export function viewsIn(views: View[], found: View[] = []) {
  for (const view of views) {
    found.push(view)
    viewsIn(view.children, found)
  }
  return found
}

const isWindow = ({ name }: View) => name === 'ModalHostView'

/** The windows opened directly from the page, not from another window. */
const windowsOnPage = (views: View[]): View[] =>
  views.flatMap((view) => (isWindow(view) ? [view] : windowsOnPage(view.children)))

/** Faults that the platform has with such views, though React Native accepts them. */
export function faultsOf(views: View[], isAndroid: boolean): string[] {
  const all = viewsIn(views)
  const faults: (string | false)[] = [
    !isAndroid && windowsOnPage(views).length > 1 && 'An iPhone never brings the second of two sheets.',
    !isAndroid &&
      all.some((view) => isWindow(view) && view.props.animationType !== 'none') &&
      'While an iPhone moves a window by itself, no other one comes.',
    isAndroid &&
      all.some(({ name, props }) => name === 'RNCWebView' && !props.userAgent) &&
      'Android tells a page without a user agent of its own that of the page before it.',
    all.some(({ name, children: [pin] }) => name === 'RNMapsMarker' && pin?.props.collapsable !== false) &&
      'React Native leaves out the view that a pin is measured by.',
  ]
  return faults.filter((fault) => fault !== false)
}
