export interface HttpRequest {
  readonly method: 'GET' | 'HEAD' | 'POST' | 'PUT' | 'PATCH' | 'DELETE'
  readonly url: string
  readonly headers: readonly (readonly [name: string, value: string])[]
  readonly body?: string
  /** For the answer to begin, and once more for its body. */
  readonly timeoutMs?: number
  /** It is sent to its end even when the app is closed meanwhile. For small bodies only. */
  readonly outlivesApp?: boolean
  readonly signal?: AbortSignal
}

export interface HttpResponse {
  readonly status: number
  readonly statusText: string
  /** Names in lower case; a name that was sent twice stands here twice. */
  readonly headers: readonly (readonly [name: string, value: string])[]
  /** Reads the body. An unread body costs nothing. */
  text(): Promise<string>
}

export type HttpFailureKind = 'cancelled' | 'timeout' | 'connection'

/** No answer came, or it broke off. */
export class HttpFailure extends Error {
  readonly kind: HttpFailureKind

  constructor(kind: HttpFailureKind, options?: ErrorOptions) {
    super(kind, options)
    this.name = 'HttpFailure'
    this.kind = kind
  }
}

export interface Http {
  /** Rejects with an HttpFailure only; every status is an answer. */
  send(request: HttpRequest): Promise<HttpResponse>
}
