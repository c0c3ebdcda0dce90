namespace LiveOps;

/// <summary>Whether a product is used up or stays with the player.</summary>
public enum ProductType : byte { Consumable = (byte)'C', NonConsumable = (byte)'N' }
