/*
 * Catches what is thrown while the children draw, reports it, and then either draws the component
 * from `BrokenPageContext` or leaves the rest to `onBroken`. `Boundary` keeps the failure in its
 * state: `getDerivedStateFromError` sets it, so that the next `render` takes the fallback, and
 * `componentDidCatch` passes the error on to be reported. Retrying clears that state.
 */
import { Component, createContext, useContext, type ComponentType, type ReactNode } from 'react'

import { reportError } from '../core/detach'
import { useApp } from '../core/useApp'

/** Drawn instead of a page that failed to draw. */
export const BrokenPageContext = createContext<
  ComponentType<{ error: unknown; onRetry: () => void }>
>(() => null)

/** Keeps the failure of a page or dialog from taking the whole app down. */
export function PageBoundary({
  onBroken,
  children,
}: {
  /** Called instead of drawing `BrokenPageContext`. */
  onBroken?: () => void
  children: ReactNode
}) {
  const app = useApp()
  const BrokenPage = useContext(BrokenPageContext)
  return (
    <Boundary
      onError={(error) => {
        reportError(app, error, { reason: 'Drawing a page', fatal: true })
        onBroken?.()
      }}
      renderError={(error, retry) => !onBroken && <BrokenPage error={error} onRetry={retry} />}
    >
      {children}
    </Boundary>
  )
}

interface BoundaryProps {
  onError: (error: unknown) => void
  renderError: (error: unknown, retry: () => void) => ReactNode
  children: ReactNode
}

class Boundary extends Component<BoundaryProps, { failure: { error: unknown } | null }> {
  /**
   * Wrapped in an object, so that even a thrown `null` or `undefined` counts as a failure.
   */
  override state: { failure: { error: unknown } | null } = { failure: null }

  static getDerivedStateFromError(error: unknown) {
    return { failure: { error } }
  }

  override componentDidCatch(error: unknown) {
    this.props.onError(error)
  }

  override render() {
    const { failure } = this.state
    if (!failure) return this.props.children
    // The children are mounted afresh on retry, without their former state; if they throw again,
    // the failure is caught and reported again.
    return this.props.renderError(failure.error, () => this.setState({ failure: null }))
  }
}
