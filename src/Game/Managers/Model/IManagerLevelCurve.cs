namespace Game;

/// <summary>What the levels of managers cost and bring where the player is: the highway and each event have their own numbers.</summary>
public interface IManagerLevelCurve
{
    /// <summary>What a manager multiplies at a level, counted from 0.</summary>
    float GetManagerProfitMultiplier(int level, ManagerCardConfig config);

    /// <summary>Bourbon, or what an event has in its place, that brings a card to a level.</summary>
    int GetCurrencyToManagerUpgrade(int targetLevel, ManagerRarity rarity);

    /// <summary>Duplicates that bring a card to a level.</summary>
    int GetCardsToManagerUpgrade(int targetLevel, ManagerRarity rarity);

    /// <summary>Duplicates that bring a card to its next level.</summary>
    int GetCardsToManagerUpgrade(ManagerCard card) => GetCardsToManagerUpgrade(card.Level + 1, card.Config.Rarity);

    /// <summary>Gems for a duplicate that the player lacks.</summary>
    float GetMissingCardCoefficient(ManagerRarity rarity);

    /// <summary>What a <see cref="StationsBoostAbility"/> multiplies at a level.</summary>
    float GetStationBoostMultiplier(int level);
}

/// <summary>The same numbers for a card as it is now.</summary>
public static class ManagerLevelCurve
{
    extension(IManagerLevelCurve curve)
    {
        public float GetManagerProfitMultiplier(ManagerCard card) => curve.GetManagerProfitMultiplier(card.Level, card.Config);
        public int GetCurrencyToManagerUpgrade(ManagerCard card) => curve.GetCurrencyToManagerUpgrade(card.Level + 1, card.Config.Rarity);
    }
}
