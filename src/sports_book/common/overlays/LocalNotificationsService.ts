import { createRef } from 'react';

export interface LocalNotificationsHandle {
  onAppInitialized(): void;
}

/** Starts the queue of reward notifications. Does nothing while that queue is not mounted. */
export class LocalNotificationsService {
  static readonly ref = createRef<LocalNotificationsHandle>();

  static readonly onAppInitialized = () => this.ref.current?.onAppInitialized();
}
