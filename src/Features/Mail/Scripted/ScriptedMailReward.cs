using System.Text.Json.Serialization;
using static Game.RewardId;
using static Game.RewardType;

namespace Features;

/// <summary>Something in a letter, as those who write remote values call it.</summary>
sealed record ScriptedMailReward([property: JsonPropertyName("type")] string Type = "", [property: JsonPropertyName("amount")] double Amount = 0)
{
    static readonly Logger Log = Logger.For<ScriptedMailReward>();

    static readonly Dictionary<string, (RewardId Id, RewardType Type)> Known = new([.. OfEvents(), .. OfCars()], StringComparer.OrdinalIgnoreCase)
    {
        ["Gems"] = (CurrencyGem, Currency),
        ["Hammer"] = (CurrencyHammer, Currency),
        ["Bourbon"] = (CurrencyBourbon, Currency),
        ["Fuel"] = (RewardId.Fuel, Currency),
        ["Common Chest"] = (ChestCommon, Chest),
        ["Rare Chest"] = (ChestRare, Chest),
        ["Epic Chest"] = (ChestEpic, Chest),
        ["Booster x2 10 min"] = (MoneyBoosterX2For10, MoneyBooster),
        ["Booster x3 20 min"] = (MoneyBoosterX3For20, MoneyBooster),
        ["Gem Booster"] = (RewardId.GemBooster, RewardType.GemBooster),
        ["Workshop Card Common (Random)"] = (VaultCardRandomCommon, VaultCard),
        ["Workshop Card Rare (Random)"] = (VaultCardRandomRare, VaultCard),
        ["Workshop Card Epic (Random)"] = (VaultCardRandomEpic, VaultCard),
        ["Autopark Parts"] = (CurrencyAutoparkParts, Currency),
        ["Autopark Chest"] = (AutoparkChest, RewardType.AutoparkCar),
        ["Autopark Car Rare (Random)"] = (AutoparkCarRare, RewardType.AutoparkCar),
        ["Autopark Car Epic (Random)"] = (AutoparkCarEpic, RewardType.AutoparkCar),
        ["Autopark Car Legendary (Random)"] = (AutoparkCarLegendary, RewardType.AutoparkCar),
    };

    /// <summary>Null, with an error, for what the game doesn't know.</summary>
    public Reward? ToReward()
    {
        if (Known.TryGetValue(Type.Trim(), out var known))
            return new(known.Id, known.Type, Amount.AsSafeDouble());
        Log.Error($"unknown reward type '{Type}'");
        return null;
    }

    static IEnumerable<KeyValuePair<string, (RewardId, RewardType)>> OfEvents() =>
        from currency in CurrencyStatsData.AllCurrencyStats
        where currency.Value.MailName.Length > 0
        select KeyValuePair.Create(currency.Value.MailName, (currency.Key, Currency));

    static IEnumerable<KeyValuePair<string, (RewardId, RewardType)>> OfCars() =>
        AutoparkCars.All.Select(car => KeyValuePair.Create($"Autopark Car {car.Id}", (car.Reward, RewardType.AutoparkCar)));
}
