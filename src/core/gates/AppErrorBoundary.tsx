import { Component, type ErrorInfo, type ReactNode } from 'react'
import { GlobalErrorView, type RenderFailure } from './GlobalErrorView'

/** Shows the global error view in place of the app when drawing it has failed, until the app is started anew. */
export class AppErrorBoundary extends Component<{ children: ReactNode }, { failure?: RenderFailure }> {
  state: { failure?: RenderFailure } = {}

  static getDerivedStateFromError = (error: unknown) => ({
    failure: { errorMessage: error instanceof Error ? error.message : String(error) },
  })

  componentDidCatch(error: Error, { componentStack }: ErrorInfo) {
    this.setState({ failure: { errorMessage: error.message, componentStack } })
  }

  render() {
    const { failure } = this.state
    return failure ? <GlobalErrorView variant="error" error={failure} /> : this.props.children
  }
}
