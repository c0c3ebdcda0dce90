using LiveOps;
using static Game.RewardId;

namespace Game;

/// <summary>Finds the game's rewards for what the backend sends under names of its own.</summary>
static class BackendIds
{
    public static readonly IReadOnlyDictionary<ItemType, RewardId> Currencies =
        CurrencyStatsData.AllCurrencyStats.Where(currency => currency.Value.Item != ItemType.None).ToDictionary(currency => currency.Value.Item, currency => currency.Key);

    public static readonly IReadOnlyDictionary<ItemType, (RewardId, RewardType)> Others = new Dictionary<ItemType, (RewardId, RewardType)>
    {
        [ItemType.NoAds] = (ProgressNoAds, RewardType.Progress),
        [ItemType.MadnessNewChance] = (ProgressCardMadnessNewChance, RewardType.Progress),
        [ItemType.MadnessShield] = (ProgressCardMadnessShield, RewardType.Progress),
        [ItemType.BigBossBonus] = (ProgressBigBossBonus, RewardType.Progress),
        [ItemType.GemPassBonus7] = (GemPassWeek, RewardType.GemPass),
        [ItemType.GemPassBonus30] = (GemPassMonth, RewardType.GemPass),
        [ItemType.ConstMoney] = (MoneyConst, RewardType.Money),
        [ItemType.InvestorMoney] = (InvestorMoney, RewardType.InvestorMoney),
        [ItemType.InvestorMoneyPercent] = (InvestorMoneyPercent, RewardType.InvestorMoney),
    };

    /// <summary>The backend's names for cards tell what the first version of each card did.</summary>
    static readonly Dictionary<VaultCardType, RewardId> VaultCards = new()
    {
        [VaultCardType.AdCoefficient] = VaultCardOldTV,
        [VaultCardType.DoubleIncome] = VaultCardBourbon,
        [VaultCardType.AdDuration] = VaultCardOldRecord,
        [VaultCardType.InvestorOffer] = VaultCardMuscleCar,
        [VaultCardType.StartMoney] = VaultCardSunglasses,
        [VaultCardType.OfflineIncomeDuration] = VaultCardWallStreetBook,
        [VaultCardType.OfflineIncomeCoefficient] = VaultCardOldTires,
        [VaultCardType.StationRewardMultiplier] = VaultCardSaltGun,
        [VaultCardType.QuestRewardMultiplier] = VaultCardLicensePlate,
        [VaultCardType.InstantProcessing] = VaultCardHotDog,
        [VaultCardType.AutoPush] = VaultCardFinishFlag,
        [VaultCardType.InvestorAdsReward] = VaultCardGrilledRibs,
        [VaultCardType.WorkerSpeed] = VaultCardWanderlustCompass,
        [VaultCardType.ExpeditionTime] = VaultCardSmokyBbqGrill,
        [VaultCardType.BadRoadSpeed] = VaultCardVintageMotorcycle,
        [VaultCardType.AllStationsInstant] = VaultCardSecretMechanicsManual,
        [VaultCardType.InvestorPower] = VaultCardAntiqueRadio,
        [VaultCardType.Epic0] = VaultCardGuitar,
        [VaultCardType.Epic1] = VaultCardBikersJersey,
        [VaultCardType.Epic2] = VaultCardSheriffsBadge,
        [VaultCardType.Legendary0] = VaultCardDeclaration,
    };

    public static RewardId Of(VaultCardType card) =>
        VaultCards.TryGetValue(card, out var id) || Enum.TryParse($"VaultCard{card}", out id) ? id : None;

    /// <summary>The leaderboards of all events share their three chests.</summary>
    public static RewardId Of(ChestType chest)
    {
        var name = ChestMap.Data.GetValueOrDefault(chest) ?? "";
        if (name.StartsWith("liveOpsLeaderboard_"))
            name = "liveOpsLeaderboard_general_leaderboard" + name[name.LastIndexOf('_')..];
        return Enum.TryParse(name, ignoreCase: true, out LootBoxType type) ? RewardIdHelper.Chests.Find(type) : None;
    }

    public static (RewardId Id, RewardType Type) Of(LiveOps.BoosterType booster) => booster switch
    {
        LiveOps.BoosterType.GemX2H1 => (RewardId.GemBooster, RewardType.GemBooster),
        LiveOps.BoosterType.AllProfitX2M10 => (MoneyBoosterX2For10, RewardType.MoneyBooster),
        LiveOps.BoosterType.AllProfitX2M20 => (MoneyBoosterX2For20, RewardType.MoneyBooster),
        LiveOps.BoosterType.AllProfitX3M20 => (MoneyBoosterX3For20, RewardType.MoneyBooster),
        _ => default,
    };
}
