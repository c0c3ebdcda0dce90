namespace LiveOps;

/// <summary>The boosters and the game's ids for them.</summary>
public static class BoosterMap
{
    public static readonly IReadOnlyDictionary<BoosterType, string?> Data = new OrderedDictionary<BoosterType, string?>
    {
        [BoosterType.None] = null,
        [BoosterType.GemX2H1] = "GemMultiplier",
        [BoosterType.AllProfitX2M10] = "AllProfitMultiplier x2_10",
        [BoosterType.AllProfitX2M20] = "AllProfitMultiplier x2_20",
        [BoosterType.AllProfitX3M20] = "AllProfitMultiplier x3_20",
    };
}
