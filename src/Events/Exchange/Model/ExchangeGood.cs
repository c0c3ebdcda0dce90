namespace Events;

/// <summary>What lies in one pocket now.</summary>
/// <param name="Left">How many can be bought.</param>
/// <param name="Stock">How many there were.</param>
/// <param name="Level">Of the event, from which on it is sold.</param>
public sealed record ExchangeGood(string Id, Reward Reward, int Price, int Left, int Stock, int Level, GoodState State);

public enum GoodState
{
    /// <summary>The event hasn't come so far.</summary>
    Locked,
    OnSale,

    /// <summary>Sold out. There is one more, for a commercial.</summary>
    OneMore,
    Gone,
}
