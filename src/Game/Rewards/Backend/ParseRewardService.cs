using LiveOps;

namespace Game;

/// <summary>Turns what the backend promises into rewards that the game can give.</summary>
public static class ParseRewardService
{
    static readonly Logger Log = Logger.For<Reward>();

    /// <summary>In the backend's order. What this version doesn't know is left out, with an error.</summary>
    public static IReadOnlyList<Reward> ParseIReward(IReward? reward, RewardSource source) =>
        [.. from item in reward?.Items ?? [] select Parse(item, source) into parsed where parsed is not null select parsed];

    static Reward? Parse(IRewardItem? item, RewardSource source)
    {
        var (id, type) = item switch
        {
            RewardItem { Type: var kind } when BackendIds.Currencies.TryGetValue(kind, out var currency) => (currency, RewardType.Currency),
            RewardItem { Type: var kind } => BackendIds.Others.GetValueOrDefault(kind),
            ConstMoneyRewardItem => (RewardId.MoneyConst, RewardType.Money),
            ChestRewardItem { ChestType: ChestType.Autopark } => (RewardId.AutoparkChest, RewardType.AutoparkCar),
            ChestRewardItem chest => (BackendIds.Of(chest.ChestType), RewardType.Chest),
            ManagerCardRewardItem card => (RewardIdHelper.Managers.Find(card.ExternalCardType ?? ""), RewardType.Manager),
            VaultCardRewardItem card => (BackendIds.Of(card.CardType), RewardType.VaultCard),
            BoosterRewardItem booster => BackendIds.Of(booster.BoosterType),
            FrameRewardItem frame => (Named($"Frame{frame.FrameType}"), RewardType.Frame),
            CarRewardItem car => (Named($"AutoparkCar{car.CarType}"), RewardType.AutoparkCar),
            RandomRewardItem { Type: ItemType.ManagerCardRandom } random => (Named($"ManagerRandom{random.Tier}"), RewardType.ManagerRandom),
            RandomRewardItem { Type: ItemType.VaultCardRandom } random => (Named($"VaultCardRandom{random.Tier}"), RewardType.VaultCard),
            RandomRewardItem { Type: ItemType.CarRandom } random => (Named($"AutoparkCar{random.Tier}"), RewardType.AutoparkCar),
            _ => default,
        };
        if (id == RewardId.None)
            Log.Error($"The backend promises something that the game doesn't know: {item}");
        return id == RewardId.None ? null
            : item is ConstMoneyRewardItem money ? new(id, type, money.DoubleCount.AsSafeDouble(), source)
            : new(id, type, item!.Count, source);
    }

    static RewardId Named(string name) => Enum.TryParse(name, out RewardId id) ? id : RewardId.None;
}
