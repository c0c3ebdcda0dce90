namespace LiveOps;

/// <summary>What the ribbon on a bundle says.</summary>
public enum SaleLabel : byte
{
    None, Popular, BestValue, Hot,
}
