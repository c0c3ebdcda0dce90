namespace Offers;

/// <summary>The one step that a station still lacks so that a manager collects its income.</summary>
/// <param name="Card">Who takes it. Null: the player hasn't found him yet, and gets him with it.</param>
/// <param name="Target">The level that the station asks for, from 0.</param>
/// <param name="Cost">All that the levels up to there take.</param>
public sealed record ManagerContextOfferEntry(StationId Station, ManagerCardConfig Manager, ManagerCard? Card, int Target, ManagerUpgradeCost Cost)
{
    public int Level => Card?.Level ?? 0;
    public int GemPrice => Math.Max(1, Cost.Gems);

    /// <summary>Whoever has all the cards can take the step himself: bourbon comes every day.</summary>
    public bool IsWorthShowing => Card is null || !Cost.Duplicates.IsEnough;
}
