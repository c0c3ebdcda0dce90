namespace Features;

/// <summary>Gives chests and cars. For a player who collects cards they wait, and so does a car that the balance has switched off.</summary>
sealed class AutoparkCarRewardProvider(
    AutoparkChests chests, AutoparkInventory inventory, CollectionChoice choice, MIAPManager store, MAnalytics analytics, Lazy<IEnumerable<CarChestShow>> shows) : IRewardProvider
{
    public bool Gives(Reward reward) => reward.Type == RewardType.AutoparkCar && choice.IsCars
        && (reward.ID == RewardId.AutoparkChest || FindRarity(reward) is { } rarity && inventory.Cars.Any(car => car.Rarity == rarity) || FindCar(reward) is not null);

    public async Task ApplyReward(Reward reward, Node? startPoint, float multiplier, string? sourceType, RewardAnimationSpeed speed)
    {
        var drops = Grant(reward, multiplier, sourceType);
        if (drops.Count > 0 && shows.Value.Only() is { } show)
            await show.Show(drops, CountChests(reward, multiplier));
    }

    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType) => Grant(reward, multiplier, sourceType);

    public void ApplyKept(Reward reward, float multiplier, string? sourceType)
    {
        var drops = Grant(reward, multiplier, sourceType);
        shows.Value.Only()?.ShowLater(drops, CountChests(reward, multiplier));
    }

    static int CountChests(Reward reward, float multiplier) => reward.ID == RewardId.AutoparkChest ? reward.GetIntAmount(multiplier) : 0;

    IReadOnlyList<AutoparkCarDrop> Grant(Reward reward, float multiplier, string? sourceType)
    {
        var amount = reward.GetIntAmount(multiplier);
        var drops = reward.ID == RewardId.AutoparkChest ? chests.Open(amount, isBought: reward.IsBought || reward.Source == RewardSource.HardCurrency)
            : FindRarity(reward) is { } rarity ? chests.Give(rarity, amount)
            : chests.Give(FindCar(reward)!, amount);
        if (reward.ID == RewardId.AutoparkChest)
            analytics.OnReward(reward.Source.Value, sourceType ?? reward.Source.Value, "chest", amount, "car_chest", balanceAfter: 0);
        foreach (var drop in drops)
            analytics.Send("car_got", ("car_id", drop.Car.Id), ("rarity", $"{drop.Car.Rarity}".ToLowerInvariant()), ("source_car", GetSource(reward, sourceType ?? "")),
                ("is_new", drop.IsNew), ("legendary_guarantee", drop.IsLegendaryGuarantee));
        return drops;
    }

    /// <summary>Where the car comes from, as the event log calls it.</summary>
    string GetSource(Reward reward, string detail) => reward.Source.Value switch
    {
        "autopark_ad" => "ad",
        _ when reward.ID != RewardId.AutoparkChest => "rarity_reward",
        "tutorial" => "tutorial",
        "hard_currency" => "chest_shop",
        "scripted_mail" => "chest_mail",
        _ when detail.StartsWith("mailbox_", StringComparison.Ordinal) => "chest_mail",
        "first_purchase_gift" or "second_purchase_gift" => "chest_offer",
        _ when detail.StartsWith("milestone_pack_", StringComparison.Ordinal) || store.Find(detail) is not null => "chest_offer",
        "quest_chapter" or "level_quest" or "level_up" or "level_completion" => "chest_reward",
        _ => "chest_event",
    };

    AutoparkCar? FindCar(Reward reward) => inventory.Cars.FirstOrDefault(car => car.Config.Reward == reward.ID);

    static AutoparkCarRarity? FindRarity(Reward reward) =>
        AutoparkCarRarities.All.Cast<AutoparkCarRarity?>().FirstOrDefault(rarity => rarity!.Value.RandomCar == reward.ID);
}
