namespace Game;

/// <summary>Multipliers of all profit, with the minutes they last.</summary>
public enum OfferMultiplierType
{
    x2_permanent = -2,
    any = -1,
    x2_20 = 0,
    x3_20 = 1,
    x2_10 = 2,
}
