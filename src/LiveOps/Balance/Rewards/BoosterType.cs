namespace LiveOps;

/// <summary>The boosters that a reward can hold.</summary>
public enum BoosterType
{
    None,
    GemX2H1 = 10,
    AllProfitX2M10 = 30, AllProfitX2M20,
    AllProfitX3M20 = 50,
}
