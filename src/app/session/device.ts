import { secretText } from "#/platform/device";
import { deviceStore } from "#/platform/stores";

let secret = "";

/**
 * By this the backend knows a device that has signed in before: strangers who try passwords make only each
 * other wait. It belongs to the device, not to a person.
 */
export function deviceSecret() {
  secret ||= deviceStore.get("device_secret") || secretText();
  if (!deviceStore.get("device_secret")) deviceStore.set("device_secret", secret);
  return secret;
}
