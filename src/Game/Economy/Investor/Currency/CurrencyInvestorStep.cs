namespace Game;

/// <summary>What the investor gives for each ad, until the player has watched a number of them.</summary>
/// <param name="AdsToNextLevelCum">The number of ads, counted over the whole event, after which the next step begins. The last step never ends.</param>
/// <param name="Cooldown">Minutes for which the investor rests after an ad.</param>
public sealed record CurrencyInvestorStep(int GivenAmount, int AdsToNextLevelCum, int Cooldown);
