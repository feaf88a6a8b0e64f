import { Component, type ReactNode } from 'react'
import { recordFailure } from '@/core/analytics/providers/firebase'

type Props = { children?: ReactNode; Instead: (props: { onRetry: () => void }) => ReactNode }

/** Catches the render errors of its children, reports them and shows `Instead`. */
export class Boundary extends Component<Props, { failed: boolean }> {
  state = { failed: false }

  static getDerivedStateFromError = () => ({ failed: true })

  componentDidCatch(error: unknown) {
    recordFailure(error).catch(() => undefined)
  }

  render() {
    const { children, Instead } = this.props
    return this.state.failed ? <Instead onRetry={() => this.setState({ failed: false })} /> : children
  }
}

/** Calls the caller's render function within the boundary around it, which then catches its errors. */
export const Drawn = ({ draw }: { draw: () => ReactNode }) => draw()

const nothing = () => null

/** A row of a list. If it can't be rendered, e.g. because a field is missing, only this row is left out. */
export const SafeRow = ({ draw }: { draw: () => ReactNode }) => (
  <Boundary Instead={nothing}>
    <Drawn draw={draw} />
  </Boundary>
)
