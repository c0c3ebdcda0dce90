namespace Offers;

/// <summary>What one station still lacks so that a manager collects its income: a manager, or some levels for one.</summary>
/// <param name="Card">The manager's card. Null: the player hasn't found him yet, and gets him with the purchase.</param>
/// <param name="Target">The level that the station asks for, from 0.</param>
/// <param name="Cost">What all levels up to the target take.</param>
public sealed record ManagerContextOfferEntry(StationId Station, ManagerCardConfig Manager, ManagerCard? Card, int Target, ManagerUpgradeCost Cost)
{
    public int Level => Card?.Level ?? 0;
    public int GemPrice => Math.Max(1, Cost.Gems);

    /// <summary>A player who has all the cards can raise the manager without gems: he gets bourbon every day.</summary>
    public bool IsWorthShowing => Card is null || !Cost.Duplicates.IsEnough;
}
