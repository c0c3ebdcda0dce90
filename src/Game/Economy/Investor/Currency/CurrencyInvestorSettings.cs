namespace Game;

/// <param name="Currency">The event's currency, in which he pays.</param>
/// <param name="StartDelay">Seconds that he rests at least whenever the player comes to the event.</param>
public sealed record CurrencyInvestorSettings(RewardId Currency, IReadOnlyList<CurrencyInvestorStep> Steps, int StartDelay);
