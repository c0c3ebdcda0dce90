namespace LiveOps;

/// <summary>How far the currency collected would bring the player.</summary>
public readonly record struct StepLevelDetail(int LastClaimedLevel, int CurrencyAchievedLevel, int Currency, int RequiredCurrency)
{
    public float Progress => RequiredCurrency < 1 ? 0 : (float)Currency / RequiredCurrency;
}
