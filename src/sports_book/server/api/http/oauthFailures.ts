/** An OAuth refusal that has a code of its own. */
type Refusal = readonly [code: number, status: number, error: string, descriptionHolds?: string];

interface Grant {
  /** Any other failure is this plus the HTTP status. */
  readonly baseCode: number;
  /** The first that fits holds. */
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

/** Only a row that tests the server's description, be it for the empty text, repeats it in its message. */
export function findGrantRefusal(requestCode: string, status: number, body: Record<string, unknown>) {
  const description = String(body.error_description ?? null);
  const refusal = GRANTS[requestCode]?.refusals.find(
    ([, rowStatus, error, holds = '']) => rowStatus === status && error === body.error && description.includes(holds),
  );
  if (!refusal) return undefined;
  const [code, , error, holds] = refusal;
  const got = holds === undefined ? error : `${error} (${description})`;
  return { code, message: `details [got ${got} for ${requestCode}]` };
}
