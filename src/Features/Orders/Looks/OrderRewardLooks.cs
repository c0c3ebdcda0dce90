namespace Features;

/// <summary>Shows reagents and pieces of recipes where they are a reward.</summary>
sealed class OrderRewardLooks(Portraits portraits, FuelOrdersBalanceProvider balance) : IRewardVisualSource
{
    static readonly RewardLook Token = new(OrderPapers.Token, "orders_token") { Rarity = RarityLook.Epic };
    static readonly RewardLook Crowbar = new(OrderPapers.Crowbar, "orders_crowbar") { Rarity = RarityLook.Rare, Single = "orders_crowbar" };
    static readonly RewardLook Surprise = new(OrderPapers.With(OrderPapers.Piece, Icon.Question), "fuel_pieces") { Rarity = RarityLook.Locked, Prefix = "x" };

    static readonly Dictionary<RewardId, RewardLook> Chests = new()
    {
        [RewardId.ChestFuelCommon] = Chest(ChestLook.Wooden, "chest_fuel_common", RarityLook.Common),
        [RewardId.ChestFuelRare] = Chest(ChestLook.Blue, "chest_fuel_rare", RarityLook.Rare),
        [RewardId.ChestFuelEpic] = Chest(ChestLook.Violet, "chest_fuel_epic", RarityLook.Epic),
    };

    public RewardLook? GetLook(Reward reward)
    {
        if (Chests.TryGetValue(reward.ID, out var chest))
            return chest;
        if (reward.ID is RewardId.CurrencyPrestigeToken or RewardId.OrderRewardCrowbar)
            return reward.ID == RewardId.CurrencyPrestigeToken ? Token : Crowbar;
        if (Reagents.Rewards.Contains(reward.ID))
        {
            var item = Reagents.Rewards.KeyOf(reward.ID);
            return new(portraits.Of(item.GetModel()), $"{item}") { Rarity = item.GetRarity() };
        }
        if (FuelFragment.Find(reward, balance.Recipes) is { } fragment)
            return new(portraits.Of(fragment.Recipe.GetFuel().Can), $"fuel_{fragment.Recipe.RecipeId}")
            {
                Rarity = fragment.Recipe.Rarity.GetLook(), FlyingIcon = OrderPapers.Piece,
                // The picture alone looks as if the player had won the fuel itself.
                Single = "recipes_pieces".Localized(reward.GetIntAmount()), IsUncounted = true,
            };
        if (FuelFragment.FindRarity(reward) is { } rarity)
            return new(OrderPapers.Piece, $"fuel_pieces_{rarity}") { Rarity = rarity.GetLook(), Prefix = "x" };
        return FuelFragment.IsUnknown(reward) ? Surprise : null;
    }

    /// <summary>A piece of a recipe marks the chest: the crew has chests of the same colors.</summary>
    static RewardLook Chest(ChestLook look, string name, RarityLook rarity) => new(OrderPapers.With(look.Icon, OrderPapers.Piece), name) { Rarity = rarity, Prefix = "x" };
}

static class OrderLooks
{
    public static RarityLook GetLook(this OrderRecipeRarity rarity) => rarity switch
    {
        OrderRecipeRarity.Common => RarityLook.Common,
        OrderRecipeRarity.Rare => RarityLook.Rare,
        _ => RarityLook.Epic,
    };

    public static RarityLook GetRarity(this OrderItemType item) => item switch
    {
        OrderItemType.reagent_titan => RarityLook.Rare,
        OrderItemType.reagent_zone51 => RarityLook.Epic,
        _ => RarityLook.Common,
    };
}
