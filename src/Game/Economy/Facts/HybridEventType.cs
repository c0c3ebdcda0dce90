namespace Game;

/// <summary>Events that are played on the campaign's levels and pay in a currency of their own.</summary>
public enum HybridEventType
{
    Barbecue_season = 0,
    Burning_fest = 1,
    Victors_backyard = 2,
    Card_madness = 3,
    Gold_rush = 4,
    None = 5,
}
