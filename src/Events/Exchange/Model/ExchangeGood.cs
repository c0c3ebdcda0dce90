namespace Events;

/// <summary>What lies in one of the salesman's pockets.</summary>
/// <param name="Left">How many can still be bought.</param>
/// <param name="Stock">How many there were at first.</param>
/// <param name="Level">The level of the event from which on it is sold.</param>
public sealed record ExchangeGood(string Id, Reward Reward, int Price, int Left, int Stock, int Level, GoodState State);

public enum GoodState
{
    /// <summary>The event's level is still too low.</summary>
    Locked,
    OnSale,

    /// <summary>Sold out, but one more can be had for a commercial.</summary>
    OneMore,
    Gone,
}
