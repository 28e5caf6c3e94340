/** The system may start a phone's app only to hand it a message: there the first drawing starts everything. */
export {};
