import { Component, type ReactNode } from 'react'
import { recordFailure } from '@/core/analytics/providers/firebase'

type Props = { children?: ReactNode; Instead: (props: { onRetry: () => void }) => ReactNode }

/** Keeps a failure to draw its children to itself, reports it and shows `Instead`. */
export class Boundary extends Component<Props, { failed: boolean }> {
  state = { failed: false }

  static getDerivedStateFromError = () => ({ failed: true })

  componentDidCatch(error: unknown) {
    recordFailure(error instanceof Error ? error.message : String(error)).catch(() => undefined)
  }

  render() {
    const { children, Instead } = this.props
    return this.state.failed ? <Instead onRetry={() => this.setState({ failed: false })} /> : children
  }
}

/** Draws within the boundary around it what a function of its caller makes. */
export const Drawn = ({ draw }: { draw: () => ReactNode }) => draw()

const nothing = () => null

/** A row of a list. One that can't be drawn, for something that the bank has left out say, is missing alone. */
export const SafeRow = ({ draw }: { draw: () => ReactNode }) => (
  <Boundary Instead={nothing}>
    <Drawn draw={draw} />
  </Boundary>
)
