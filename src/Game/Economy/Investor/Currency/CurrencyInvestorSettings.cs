namespace Game;

/// <param name="Currency">The event's currency, which the investor gives.</param>
/// <param name="StartDelay">The least number of seconds for which the investor rests when the player comes to the event.</param>
public sealed record CurrencyInvestorSettings(RewardId Currency, IReadOnlyList<CurrencyInvestorStep> Steps, int StartDelay);
