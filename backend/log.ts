/**
 * Defines a log as a function of one line, with a console version and a silent one.
 */
export type Log = (line: string) => void;

export const logToConsole: Log = (line) => console.log(line);
export const logNothing: Log = () => {};
