namespace Features;

/// <summary>What the collection's rewards look like: a certain car as it is, and any car of a rarity under a sheet.</summary>
sealed class AutoparkRewardLooks(Portraits pictures, AutoparkInventory inventory, MUI ui) : IRewardVisualSource
{
    public RewardLook? GetLook(Reward reward)
    {
        if (reward.ID == RewardId.CurrencyAutoparkParts)
            return new(AutoparkIcons.Parts, "autopark_parts") { Rarity = RarityLook.Rare };
        if (reward.Type != RewardType.AutoparkCar)
            return null;
        if (reward.ID == RewardId.AutoparkChest)
            return new(pictures.Of(CarWares.Chest), "autopark_chest") { Rarity = RarityLook.Legendary, Prefix = "x" };
        foreach (var rarity in AutoparkCarRarities.All)
            if (reward.ID == rarity.RandomCar)
                return new(pictures.Of(CarWares.Mystery[rarity]), NameOfAny(rarity)) { Rarity = rarity.Look, Prefix = "x" };
        return inventory.Cars.FirstOrDefault(car => car.Config.Reward == reward.ID) is { } named
            ? new(pictures.Of(named.Config.Photo), named.Config.NameTerm) { Kind = NameOfAny(named.Rarity), Rarity = named.Rarity.Look, Prefix = "x" } : null;
    }

    /// <summary>A chest says what may be in it.</summary>
    public bool TryShowPreview(Reward reward)
    {
        if (reward.ID != RewardId.AutoparkChest)
            return false;
        ui.ShowWindowByFade<CarChestChancesPopup>(WindowOpenSource.Manual);
        return true;
    }

    static string NameOfAny(AutoparkCarRarity rarity) => $"autopark_any_{rarity}".ToLowerInvariant();
}
