import { createRef } from 'react';

export interface LocalNotificationsHandle {
  onAppInitialized(): void;
}

/** Tells the queue of reward notices that it may begin. Does nothing while that queue is not mounted. */
export class LocalNotificationsService {
  static readonly ref = createRef<LocalNotificationsHandle>();

  static readonly onAppInitialized = () => this.ref.current?.onAppInitialized();
}
