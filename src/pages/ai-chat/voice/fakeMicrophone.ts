import { vi } from "vitest";

class Recorder {
  state = "inactive";
  ondataavailable = (_event: { data: Blob }) => {};
  onstop = () => {};
  start() {
    this.state = "recording";
  }
  stop() {
    this.state = "inactive";
    this.ondataavailable({ data: new Blob(["sound"]) });
    this.onstop();
  }
}

/** For tests: a microphone that opens at once, and a recorder that always hears something. */
export function fakeMicrophone() {
  let open = 0;
  const getUserMedia = async () => {
    open++;
    let on = true;
    const stop = () => {
      if (on) open--;
      on = false;
    };
    return { getTracks: () => [{ stop }] };
  };
  vi.stubGlobal("navigator", { mediaDevices: { getUserMedia } });
  vi.stubGlobal("MediaRecorder", Recorder);
  return { isOn: () => open > 0 };
}
