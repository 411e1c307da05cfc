/** The customer data that outside services receive. */
export type CustomerIdentity = {
  public_id: string;
  email: string;
  first_name: string;
  last_name: string;
  membership?: { status: string; origin: string; created_at: string } | null;
};
