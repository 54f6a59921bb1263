import type { Service } from '../service/service'

export interface TestViewer {
  /** With it, another `createTestViewer` is the same viewer on another phone. */
  readonly refreshToken: string
  /** The header that proves who they are. */
  readonly authorization: string
  /** Sends a request below /api and gives its status and decoded body. */
  send(method: string, path: string, body?: unknown): Promise<{ status: number; body: unknown }>
}

/** Somebody who is signed in and, unless it is said otherwise, has an account. */
export async function createTestViewer(
  service: Service,
  { refreshToken, hasAccount = true }: { refreshToken?: string; hasAccount?: boolean } = {},
): Promise<TestViewer> {
  const token = refreshToken ?? (await post(service, '/identity/anonymous', {})).refreshToken!
  const { idToken } = await post(service, '/identity/token', { refreshToken: token })
  const authorization = `Bearer ${idToken}`
  const viewer: TestViewer = {
    refreshToken: token,
    authorization,
    async send(method, path, body) {
      const answer = await service.fetch(
        new Request(`http://localhost/api${path}`, {
          method,
          headers: { authorization, 'content-type': 'application/json' },
          body: body === undefined ? undefined : JSON.stringify(body),
        }),
      )
      const text = await answer.text()
      const isJson = answer.headers.get('content-type')?.includes('json')
      return { status: answer.status, body: isJson ? JSON.parse(text) : text || undefined }
    },
  }
  if (hasAccount) await viewer.send('POST', '/v1/users', { avatarId: 'fox', name: 'Rin', sex: 4 })
  return viewer
}

async function post(
  service: Service,
  path: string,
  body: object,
): Promise<Record<string, string | undefined>> {
  const request = new Request(`http://localhost${path}`, {
    method: 'POST',
    body: JSON.stringify(body),
  })
  const answer = await service.fetch(request)
  return (await answer.json()) as Record<string, string>
}
