// What every test needs before anything is loaded.
export {};
