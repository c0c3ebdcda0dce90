namespace Game;

/// <summary>What the investor gives for each ad until the player has watched so many of them.</summary>
/// <param name="AdsToNextLevelCum">Ads in the whole event after which the next step begins; the last step has no end.</param>
/// <param name="Cooldown">Minutes for which the investor rests after an ad.</param>
public sealed record CurrencyInvestorStep(int GivenAmount, int AdsToNextLevelCum, int Cooldown);
