/*
 * Adapts the AppsFlyer library to the `AttributionSdk` interface. `attributionSdk` loads the
 * library only if there is a key, then returns an object whose methods forward to it. Where the
 * library reports through callbacks, the adapter turns them into a promise, so callers can await
 * each step.
 */
import { AppConfig } from '@/common/config/AppConfig';

export interface DeepLink {
  readonly status: string;
  readonly deepLinkStatus: string;
  readonly data?: { readonly deep_link_value?: string };
}

export interface AttributionSdk {
  start(options: object): Promise<unknown>;
  logEvent(name: string, values: object): Promise<unknown>;
  setCustomerUserId(userId: string): Promise<unknown>;
  /**
   * `hashingType` is passed to the library as `emailsCryptType`.
   */
  setUserEmails(emails: string[], hashingType: number): Promise<unknown>;
  setLinkTemplate(templateId: string): Promise<unknown>;
  setLinkDomain(domain: string): Promise<unknown>;
  onDeepLink(listener: (link: DeepLink) => void): void;
  generateInviteLink(invitation: {
    readonly channel: string;
    readonly campaign: string;
    readonly customerID: string;
    readonly brandDomain: string;
    readonly referrerName: string;
    readonly userParams: { readonly deep_link_value: string };
  }): Promise<unknown>;
}

/**
 * Serves for success and failure alike, since a promise's resolve and reject functions both fit
 * it.
 */
type Callback = (result: unknown) => void;

/** The part of the library that the app uses. Its own types import sources that fail under our compiler settings. */
interface Library extends Pick<AttributionSdk, 'logEvent' | 'onDeepLink'> {
  initSdk(options: object): Promise<unknown>;
  setCustomerUserId(userId: string, done: Callback): void;
  setUserEmails(options: object, done: Callback, fail: Callback): void;
  setAppInviteOneLinkID(templateId: string, done: Callback): void;
  setOneLinkCustomDomains(domains: string[], done: Callback, fail: Callback): void;
  generateInviteLink(invitation: object, done: Callback, fail: Callback): void;
}

/** Returns undefined, without loading the library, when the build has no key. */
export function attributionSdk(): AttributionSdk | undefined {
  const devKey = AppConfig.appsflyerKey;
  if (!devKey) return undefined;
  // `require` returns an untyped value, so the compiler does not compare `Library` with the real
  // module. A change to the library's signatures has to be copied there by hand.
  const sdk: Library = require('react-native-appsflyer').default;
  return {
    // The key comes after the spread, so an equally named option cannot replace it.
    start: (options) => sdk.initSdk({ ...options, devKey }),
    logEvent: (name, values) => sdk.logEvent(name, values),
    // The library takes no failure callback here, nor for the link template, so these promises
    // settle only when it calls `done`. An exception thrown by the call itself still rejects them.
    setCustomerUserId: (userId) => new Promise((done) => sdk.setCustomerUserId(userId, done)),
    setUserEmails: (emails, emailsCryptType) =>
      new Promise((done, fail) => sdk.setUserEmails({ emails, emailsCryptType }, done, fail)),
    setLinkTemplate: (templateId) => new Promise((done) => sdk.setAppInviteOneLinkID(templateId, done)),
    // The library expects a list of domains, so the single one is wrapped.
    setLinkDomain: (domain) => new Promise((done, fail) => sdk.setOneLinkCustomDomains([domain], done, fail)),
    onDeepLink: (listener) => sdk.onDeepLink(listener),
    generateInviteLink: (invitation) => new Promise((done, fail) => sdk.generateInviteLink(invitation, done, fail)),
  };
}
