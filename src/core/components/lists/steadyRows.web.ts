type Place = { index?: number; offset: number; length: number }

/** What the browser's lists know of their rows. */
type Rows = {
  _averageCellLength: number
  /** The measured place of a row, which may be that of another one whose index it had before. */
  _getFrameMetrics?: (index: number, props: unknown) => Place | undefined
  __getFrameMetricsApprox: (index: number, props: unknown) => Place
}

type List = { _wrapperListRef?: { getListRef(): Rows | null } | null }

/**
 * For the `ref` of a very long list. The browser's lists guess where rows stand that were not drawn yet, and forget the
 * header above them; close to the end they then find no row at the finger, and draw thousands. This guesses from the
 * last row whose place is known, as the lists on phones do.
 */
export function steadyRows(list: object | null) {
  const rows = (list as List | null)?._wrapperListRef?.getListRef()
  const measured = rows?._getFrameMetrics
  if (!measured) return
  rows.__getFrameMetricsApprox = (index, props) => {
    let at = index
    let place = measured(at, props)
    while (place?.index !== at && at > 0) place = measured(--at, props)
    if (place?.index !== at) return { offset: index * rows._averageCellLength, length: rows._averageCellLength }
    if (at === index) return place
    const length = rows._averageCellLength
    return { offset: place.offset + place.length + (index - at - 1) * length, length }
  }
}
