using LiveOps;
using static Game.RewardId;

namespace OldSaves;

/// <summary>The classes that rewards had before there was one for all, and what each of them is today.</summary>
static class OldRewardTypesData
{
    /// <summary>Classes of rewards for things that the game doesn't have any more.</summary>
    static readonly string[] Retired =
    [
        "PiggyPurchaseReward", "BarbecueConvertReward", "BarbecueConvertRewardOptimized", "BurningFestConvertReward",
        "BurningFestConvertRewardOptimized", "HEProgressLevelReward", "HybridEventReward", "LevelEventOfferReward",
        "PiggyGemReward", "PiggyReward", "PiggyRewardOptimized", "StarterPackProgressReward",
    ];

    static readonly Dictionary<string, Func<OldFields, Reward>> Data =
        new(Retired.ToDictionary(name => name, Func<OldFields, Reward> (_) => _ => Reward.Obsolete))
    {
        ["AdTicketReward"] = Currency(CurrencyAdTicket, "Default"),
        ["BarbecueReward"] = Currency(CurrencyBbq),
        ["BourbonReward"] = Currency(CurrencyBourbon, "IAP"),
        ["BurningFestReward"] = Currency(CurrencyBurning),
        ["ChargingCellReward"] = Currency(CurrencyChargingCell, "space_invaders_event"),
        ["DrillReward"] = Currency(CurrencyDrill),
        ["GemExtractionManagerCurrencyReward"] = Currency(CurrencyManagerCurrencyGemExtraction, "IAP"),
        ["GemExtractionSlotMachineTokenReward"] = Currency(CurrencySlotMachineTokenGemExtraction, "quest"),
        ["GemsReward"] = Currency(CurrencyGem),
        ["GeneralLeaderboardTokenReward"] = Currency(CurrencyGeneralLeaderboardToken, "barbecue_season_soft_shop_screen"),
        ["GoldNuggetReward"] = Currency(CurrencyGoldNugget),
        ["HammerReward"] = Currency(CurrencyHammer),
        ["KeyReward"] = Currency(CurrencyKey),
        ["MadnessBombReward"] = Currency(CurrencyCardMadnessBomb, "None"),
        ["MadnessTokenReward"] = Currency(CurrencyCardMadnessToken, "quest"),
        ["MafiaManagerCurrencyReward"] = Currency(CurrencyManagerCurrencyMafia, "IAP"),
        ["MafiaSlotMachineTokenReward"] = Currency(CurrencySlotMachineTokenMafia, "quest"),
        ["PrestigeTokenReward"] = Currency(CurrencyPrestigeToken, "fuel_order"),
        ["ShovelReward"] = Currency(CurrencyShovel),
        ["SlotMachineTokenReward"] = Currency(CurrencySlotMachineTokenTanks, "quest"),
        ["SpaceInvadersReward"] = Currency(CurrencySpaceInvadersToken, "QuestReward"),
        ["StarCityManagerCurrencyReward"] = Currency(CurrencyManagerCurrencyStarCity, "IAP"),
        ["StarCitySlotMachineTokenReward"] = Currency(CurrencySlotMachineTokenStarCity, "quest"),
        ["SwampLouisianaManagerCurrencyReward"] = Currency(CurrencyManagerCurrencySwamp, "IAP"),
        ["SwampLouisianaSlotMachineTokenReward"] = Currency(CurrencySlotMachineTokenSwamp, "quest"),
        ["TanksManagerCurrencyReward"] = Currency(CurrencyManagerCurrencyTanks, "IAP"),

        ["AllProfitMultiplierReward"] = old =>
            new(RewardIdHelper.OfferMultipliers[old.Member("_type", OfferMultiplierType.x2_20)], RewardType.MoneyBooster,
                Math.Max(old.Amount, 1), old.Source("none")),
        ["BoosterReward"] = Counted(RewardType.GemBooster, "none", old => old.Choice("_boosterType", ("GemMultiplier", RewardId.GemBooster))),
        ["ChestReward"] = Counted(RewardType.Chest, "none", Chest),
        ["NonReactiveChestReward"] = Counted(RewardType.Chest, "none", Chest),
        ["FrameReward"] = Counted(RewardType.Frame, "BattlePass", old => Named("Frame" + old.Text("_frameId", "standard"))),
        ["GlobalUpgradeReward"] = old => new(GlobalUpgradeRandom, RewardType.GlobalUpgrade, 1, old.Source("slot_machine")),
        ["ManagerReward"] = old => Manager(old, ManagerCommonVehicular),
        ["ManagerRewardOptimized"] = old => Manager(old, RewardIdHelper.Managers.Find(old.Text("_id", "manager_common_vehicular"))),
        ["RandomManagerReward"] = Counted(
            RewardType.ManagerRandom, "barbecue_season_soft_shop_screen",
            old => RewardIdHelper.RandomManagerCards[old.Member("_managerRarity", ManagerRarity.Common)]),
        ["OrderMechanicItemReward"] = Counted(RewardType.Order, "quest", old => old.Choice("_type",
            ("reward_token", OrderRewardToken), ("reward_money", OrderRewardMoney), ("reagent_octane", OrderReagentOctane),
            ("reagent_cactus", OrderReagentCactus), ("reagent_wd", OrderReagentWd), ("reward_gems", OrderRewardGems),
            ("reward_crowbar", OrderRewardCrowbar), ("reagent_titan", OrderReagentTitan), ("reagent_zone51", OrderReagentZone51))),
        ["VaultCardReward"] = Counted(RewardType.VaultCard, "summon_1", VaultCard),
        ["VaultCardRewardOptimized"] = Counted(RewardType.VaultCard, "summon_1", VaultCard),
        ["PiggyCapacityReward"] =
            Counted(RewardType.PiggyCapacity, "piggy_bank", old => Named($"PiggyCapacity{old.Member("_bundleIcon", PiggyBundleIcon.BlueRacing)}")),
        ["BigBossBonusReward"] = Counted(RewardType.Progress, "none", _ => ProgressBigBossBonus),
        ["GemPassReward"] = Counted(RewardType.GemPass, "gem_pass", old => old.Number("_durationDays", 7) switch
        {
            7 => GemPassWeek,
            30 => GemPassMonth,
            var days => throw new FormatException($"No pass lasts {days} days"),
        }),

        ["MoneyReward"] = old => new(Money, RewardType.Money, old.PrettyAmount),
        ["ConstMoneyReward"] = old => new(MoneyConst, RewardType.Money, old.Text("_rewardAsString", "1")),
        ["InvestorMoney"] = old => new(old.Flag("_isPercents", true) ? InvestorMoneyPercent : InvestorMoney, RewardType.InvestorMoney, old.PrettyAmount),
        ["LevelEventInvestorMoney"] = old =>
            new(old.Flag("_isPercents", true) ? LevelEventInvestorMoneyPercent : LevelEventInvestorMoney, RewardType.LevelEventInvestorMoney, old.PrettyAmount),

        ["BourbonProgressOfferReward"] = Progress(_ => ProgressBourbonOffer),
        ["EndlessOfferProgressReward"] = Progress(_ => ProgressEndlessOffer),
        ["EvidenceBattlePassReward"] = Progress(_ => ProgressEvidenceBattlePass),
        ["GoldenPassReward"] = Progress(_ => ProgressGoldenRushBattlePass),
        ["MadameBellaOfferProgressReward"] = Progress(_ => ProgressMadameBellaOffer),
        ["MadnessNewChanceReward"] = Progress(_ => ProgressCardMadnessNewChance),
        ["MadnessShieldReward"] = Progress(_ => ProgressCardMadnessShield),
        ["ManagerOfferProgressReward"] = Progress(_ => ProgressLettyClutchManagerOffer),
        ["NoAdsReward"] = Progress(_ => ProgressNoAds),
        ["OfflineBoostOfferProgressReward"] = Progress(_ => ProgressOfflineBoostOfferMid),
        ["TrackQueenOfferProgressReward"] = Progress(_ => ProgressTrackQueenOffer),
        ["AdTicketSubscriptionReward"] =
            Progress(old => old.Choice("_type", ("Regular", ProgressTicketSubscriptionRegular), ("VIP", ProgressTicketSubscriptionVip))),
        ["BoxProgressReward"] = Progress(old => old.Choice("_type", ("Free", ProgressBoxOfferFree), ("Max", ProgressBoxOfferMax), ("Min", ProgressBoxOfferMin))),
        ["RetentionOfferProgressReward"] = Progress(old =>
            old.Choice("_type", ("Max", ProgressRetentionOfferMax), ("Mid", ProgressRetentionOfferMid), ("Min", ProgressRetentionOfferMin))),
        ["WorkshopOfferProgressReward"] = Progress(old => Named(old.Choice("_type",
            ("Min", ProgressWorkshopOfferMin), ("Mid", ProgressWorkshopOfferMid), ("Max", ProgressWorkshopOfferMax), ("All", ProgressWorkshopOfferAll))
            + (old.Flag("_isUpSale", false) ? "Upsale" : ""))),
        ["BattlePassTierReward"] = Progress(old => (old.Member("_battlePassType", ConcreteCalendarEventType.None), old.Number("_tier", 0)) switch
        {
            (ConcreteCalendarEventType.SpaceInvadersEvent, 1) => ProgressBattlePassTier1,
            (ConcreteCalendarEventType.SpaceInvadersEvent, 2) => ProgressBattlePassTier2,
            var pass => throw new FormatException($"There is no pass {pass}"),
        }),
        ["LevelEventBattlePassTierReward"] = Progress(old => old.Member("_levelEventType", LevelEventType.None) switch
        {
            LevelEventType.Tanks => ProgressBattlePassTanks,
            LevelEventType.StarCity => ProgressBattlePassStars,
            LevelEventType.SwampLouisiana => ProgressBattlePassSwamp,
            LevelEventType.EmpireOfCrime => ProgressBattlePassMafia,
            LevelEventType.GemExtraction => ProgressBattlePassGemExtraction,
            var type => throw new FormatException($"{type} has no pass"),
        }),
    };

    public static bool Knows(string className) => Data.ContainsKey(className);

    /// <summary>Throws where a field holds something that the class never had.</summary>
    /// <param name="fields">As texts, by their names.</param>
    public static Reward Convert(string className, IReadOnlyDictionary<string, string> fields) => Data[className](new(fields));

    static Func<OldFields, Reward> Counted(RewardType type, string source, Func<OldFields, RewardId> id) =>
        old => new(id(old), type, old.Amount, old.Source(source));
    static Func<OldFields, Reward> Currency(RewardId id, string source = "none") => Counted(RewardType.Currency, source, _ => id);
    static Func<OldFields, Reward> Progress(Func<OldFields, RewardId> id) => old => Reward.CreateProgressReward(id(old));

    static Reward Manager(OldFields old, RewardId id) => new(id, RewardType.Manager, old.Amount, old.Source("CommonChest", "_chestType"));
    static RewardId Chest(OldFields old) => RewardIdHelper.Chests[old.Member("_type", LootBoxType.none)];
    static RewardId Named(string name) => Enum.TryParse(name, ignoreCase: true, out RewardId id) ? id : None;

    /// <summary>A card that doesn't say which it is becomes the bottle of bourbon.</summary>
    static RewardId VaultCard(OldFields old) => old.Flag("_randomCard", false)
        ? old.Choice("_vaultRarity",
            ("Common", VaultCardRandomCommon), ("Rare", VaultCardRandomRare), ("Epic", VaultCardRandomEpic), ("Legendary", VaultCardRandomLegendary),
            ("Mythic", VaultCardRandomMythic), ("Ultimate", VaultCardRandomUltimate), ("Unique", VaultCardRandomUnique))
        : old.Choice("_vaultBuffType",
        [
            ("None", VaultCardBourbon),
            .. from card in Enumerable.Range((int)VaultCardMuscleCar, VaultCardAtlasGlobe - VaultCardMuscleCar + 1)
                .Cast<RewardId>().Prepend(VaultCardSpaceInvaders).Prepend(VaultCardFlashTrap)
               select (card == VaultCardHighwayKingsCrown ? "HighwayCrownVaultCard" : $"{card}".Replace("VaultCard", "") + "VaultCard", card),
        ]);
}
