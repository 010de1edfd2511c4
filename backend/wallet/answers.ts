// How the wallet's server refuses: by a name, and what the app needs to explain it.

class WalletRefusal extends Error {
  readonly status: number;
  readonly details: Record<string, number> | undefined;

  constructor(name: string, status: number, details?: Record<string, number>) {
    super(name);
    this.status = status;
    this.details = details;
  }
}

export const refuseWallet = (name: string, details?: Record<string, number>, status = 400): never => {
  throw new WalletRefusal(name, status, details);
};

export const answerRefusal = (error: unknown) => {
  if (!(error instanceof WalletRefusal)) throw error;
  const { message, status, details } = error;
  return Response.json({ name: message, ...(details && { details }) }, { status });
};
