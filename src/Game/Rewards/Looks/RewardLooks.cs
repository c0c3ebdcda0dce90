using static Game.RewardId;

namespace Game;

/// <summary>What everything looks like that the player can get.</summary>
public static class RewardLooks
{
    static readonly Dictionary<RewardId, RewardLook> ById = new()
    {
        [RewardId.Money] = new(Icon.Money, "reward_money") { FlyingIcon = Icon.Coin },
        [CurrencyGem] = new(Icon.Gem, "reward_gems") { Rarity = RarityLook.Epic },
        [CurrencyAdTicket] = new(Icon.Ticket, "reward_tickets") { Rarity = RarityLook.Rare },
    };

    static readonly Dictionary<RewardType, RewardLook> ByType = new()
    {
        [RewardType.Money] = ById[RewardId.Money],
        [RewardType.InvestorMoney] = ById[RewardId.Money],
        [RewardType.LevelEventInvestorMoney] = ById[RewardId.Money],
        [RewardType.Chest] = new(Icon.Chest, "reward_chest") { Rarity = RarityLook.Rare },
        [RewardType.Manager] = new(Icon.Cards, "reward_manager") { Rarity = RarityLook.Rare },
        [RewardType.ManagerRandom] = new(Icon.Cards, "reward_manager") { Rarity = RarityLook.Rare },
        [RewardType.MoneyBooster] = new(Icon.DoubleProfit, "reward_money_booster") { Rarity = RarityLook.Legendary },
    };

    static readonly RewardLook Unknown = new(Icon.Gift, "reward_gift");

    public static RewardLook Of(RewardId id, RewardType type = RewardType.Currency) =>
        ById.GetValueOrDefault(id) ?? ByType.GetValueOrDefault(type) ?? Unknown;
}
