namespace Offers;

/// <summary>The gems that are sold for money, in six vessels.</summary>
sealed record GemPack(string ProductId, Trinket Vessel, float Size)
{
    public static readonly IReadOnlyList<GemPack> All =
    [
        new("gems_100", GemWares.Cup, 220), new("gems_550", GemWares.Bucket, 246), new("gems_1200", GemWares.Toolbox, 290),
        new("gems_2600", GemWares.Barrel, 272), new("gems_7000", GemWares.Bathtub, 330), new("gems_15000", GemWares.Pickup, 330),
    ];

    /// <summary>By how many percent a pack gives more gems for a dollar than the smallest one, rounded down.</summary>
    public static int GetBonus(StoreProduct pack, StoreProduct smallest)
    {
        const int step = 5;
        return (int)(100 * (PerCent(pack) / PerCent(smallest) - 1)) / step * step;

        static double PerCent(StoreProduct product) => (double)product.Rewards[0].Amount / product.Cents;
    }
}
