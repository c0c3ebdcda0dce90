namespace Game;

/// <summary>Who brings an event's currency.</summary>
/// <param name="Name">The key of what he is called. With "_text" behind it, that of what he says.</param>
/// <param name="AdsLeftText">The key of his promise, which takes the number of ads until he keeps it.</param>
public sealed record CurrencyInvestorTheme(string Name, string AdsLeftText, HeaderLook Header, PersonLook Look)
{
    /// <summary>A picture of where he comes from.</summary>
    public Func<Kit, Engine.Node>? Scenery { get; init; }

    public static CurrencyInvestorTheme Of(RewardId currency) =>
        CurrencyStatsData.AllCurrencyStats[currency].Investor ?? throw new ArgumentException($"Add an Investor to {currency}.", nameof(currency));
}
