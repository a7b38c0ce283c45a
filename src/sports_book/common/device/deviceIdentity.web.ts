export const isNotchedIphone: boolean = false;

export const getUniqueDeviceId = async (): Promise<string | null> => 'browser';
