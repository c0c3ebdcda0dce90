namespace Game;

/// <summary>The character who brings an event's currency.</summary>
/// <param name="Name">The key of the character's name. With "_text" behind it, it is the key of what he says.</param>
/// <param name="AdsLeftText">The key of his promise of a better offer. The text takes the number of ads until then.</param>
public sealed record CurrencyInvestorTheme(string Name, string AdsLeftText, HeaderLook Header, PersonLook Look)
{
    /// <summary>A picture of the place that the character comes from.</summary>
    public Func<Kit, Engine.Node>? Scenery { get; init; }

    public static CurrencyInvestorTheme Of(RewardId currency) =>
        CurrencyStatsData.AllCurrencyStats[currency].Investor ?? throw new ArgumentException($"Add an Investor to {currency}.", nameof(currency));
}
