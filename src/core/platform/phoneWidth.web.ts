const WIDEST = 430

/** In a wide window, limits the app to a column of a phone's width. */
export function keepPhoneWidth() {
  // Because of the transform, fixed elements (sheets, banners, loaders) are positioned within the column.
  const textContent = `@media (min-width:${WIDEST + 1}px){
    html{max-width:${WIDEST}px;margin:0 auto;background:#ecebe9}
    body{transform:translateZ(0);overflow:clip;background:#fff;box-shadow:0 0 0 1px #1b18180f,0 0 48px #1b18181f}
  }`
  document.head.append(Object.assign(document.createElement('style'), { textContent }))

  // `useWindowDimensions` reads the viewport, in our code and in the navigators, and must return the column's width.
  const viewport = window.visualViewport
  if (!viewport) return
  Object.defineProperty(viewport, 'width', { get: () => document.documentElement.offsetWidth / viewport.scale })
  viewport.dispatchEvent(new Event('resize'))
}
