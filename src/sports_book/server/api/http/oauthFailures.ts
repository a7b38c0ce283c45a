/** An OAuth error response that maps to its own error code. */
type Refusal = readonly [code: number, status: number, error: string, descriptionIncludes?: string];

interface Grant {
  /** The code of any other failure is this plus the HTTP status. */
  readonly baseCode: number;
  /** The first match wins. */
  readonly refusals: readonly Refusal[];
}

const GRANTS: Record<string, Grant> = {
  account_login: {
    baseCode: 11000,
    refusals: [
      [11090, 400, 'invalid_grant', ''],
      [11001, 401, 'invalid_client'],
    ],
  },
  social_login: {
    baseCode: 12000,
    refusals: [
      [12001, 401, 'invalid_client'],
      [12002, 400, 'invalid_request', 'client_id parameter'],
      [12003, 400, 'invalid_request', 'backend parameter'],
      [12004, 400, 'invalid_request', 'access token'],
      [12019, 400, 'invalid_request', ''],
      [12020, 400, 'access_denied', ''],
    ],
  },
  refresh_token: {
    baseCode: 13000,
    refusals: [
      [13092, 400, 'invalid_grant'],
      [13001, 401, 'invalid_client'],
    ],
  },
};

export const baseCodeOfGrant = (requestCode: string) => GRANTS[requestCode]?.baseCode;

/** The message includes the server's description only if the row has a `descriptionIncludes`, even an empty one. */
export function findGrantRefusal(requestCode: string, status: number, body: Record<string, unknown>) {
  const description = String(body.error_description ?? null);
  const refusal = GRANTS[requestCode]?.refusals.find(
    ([, rowStatus, error, fragment = '']) =>
      rowStatus === status && error === body.error && description.includes(fragment),
  );
  if (!refusal) return undefined;
  const [code, , error, fragment] = refusal;
  const got = fragment === undefined ? error : `${error} (${description})`;
  return { code, message: `details [got ${got} for ${requestCode}]` };
}
