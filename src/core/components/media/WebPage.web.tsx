import type { WebPageProps } from './WebPage'

/** A frame that the page cannot leave. */
const WebPage = ({ url, title, onFirstLoad }: WebPageProps) => (
  <iframe
    src={url}
    title={title}
    sandbox="allow-scripts allow-same-origin allow-forms"
    allow="autoplay; fullscreen"
    onLoad={onFirstLoad}
    onError={onFirstLoad}
    style={{ flex: 1, border: 0 }}
  />
)

export default WebPage
