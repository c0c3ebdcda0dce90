using System.Globalization;
using Game;
using LiveOps;
using static Game.VaultBuffRarity;
using static LiveOps.VaultCardType;

namespace Balance;

/// <summary>The cards of the vault. What a card does grows with its rarity and its level, at the same pace for all.</summary>
static class VaultNumbers
{
    const int Levels = 25, UniqueLevels = 10;

    static readonly Dictionary<VaultBuffRarity, (double Factor, int HammersACopy)> Rarities = new()
    {
        [Common] = (1, 5), [Rare] = (1.5, 6), [Epic] = (2, 9), [Legendary] = (2.5, 15), [Mythic] = (3, 20), [Ultimate] = (4, 30), [Unique] = (0, 0),
    };

    /// <summary>What a common card of the first level adds: to a factor of 1, or in percent.</summary>
    static readonly Dictionary<string, (double Base, bool IsPercent)> Stats = new()
    {
        ["offline_time"] = (.04, false),
        ["offline_earnings"] = (.04, false),
        ["ad_boost"] = (.03, false),
        ["ad_boost_dur"] = (.05, false),
        ["investor_power"] = (.05, false),
        ["double_income"] = (1, true),
        ["instant"] = (1, true),
        ["all_stations_instant"] = (.5, true),
        ["auto_push"] = (3, true),
        ["quest_reward"] = (2, true),
        ["station_reward"] = (2, true),
        ["investor_offer"] = (4, true),
        ["investor_ads_reward"] = (4, true),
        ["worker_move_faster"] = (2, true),
        ["road_reconstruction_car_speed"] = (2, true),
        ["start_money"] = (10, true),
    };

    static readonly Card[] Cards =
    [
        new(PrefKeys.MuscleCarVaultCard, InvestorOffer, Rare, "investor_offer"),
        new(PrefKeys.WallStreetBookVaultCard, OfflineIncomeDuration, Common, "offline_time"),
        new(PrefKeys.OldTiresVaultCard, OfflineIncomeCoefficient, Common, "offline_earnings"),
        new(PrefKeys.OldTVVaultCard, AdCoefficient, Rare, "ad_boost"),
        new(PrefKeys.OldRecordVaultCard, AdDuration, Common, "ad_boost_dur"),
        new(PrefKeys.BourbonVaultCard, DoubleIncome, Rare, "double_income"),
        new(PrefKeys.SunglassesVaultCard, StartMoney, Common, "start_money"),
        new(PrefKeys.SaltGunVaultCard, StationRewardMultiplier, Common, "station_reward"),
        new(PrefKeys.LicensePlateVaultCard, QuestRewardMultiplier, Rare, "quest_reward"),
        new(PrefKeys.HotDogVaultCard, InstantProcessing, Common, "instant"),
        new(PrefKeys.FinishFlagVaultCard, AutoPush, Common, "auto_push"),
        new(PrefKeys.GrilledRibsVaultCard, InvestorAdsReward, Common, "investor_ads_reward"),
        new(PrefKeys.GuitarVaultCard, Epic0, Epic, "ad_boost_dur", "auto_push"),
        new(PrefKeys.BikersJerseyVaultCard, Epic1, Epic, "investor_power", "road_reconstruction_car_speed"),
        new(PrefKeys.SheriffsBadgeVaultCard, Epic2, Epic, "quest_reward", "start_money"),
        new(PrefKeys.DeclarationVaultCard, Legendary0, Legendary, "double_income", "quest_reward", "station_reward"),
        new(PrefKeys.WanderlustCompassVaultCard, WorkerSpeed, Rare, "worker_move_faster"),
        new(PrefKeys.SmokyBbqGrillVaultCard, ExpeditionTime, Rare, "offline_earnings"),
        new(PrefKeys.VintageMotorcycleVaultCard, BadRoadSpeed, Rare, "road_reconstruction_car_speed"),
        new(PrefKeys.SecretMechanicsManualVaultCard, AllStationsInstant, Rare, "all_stations_instant"),
        new(PrefKeys.AntiqueRadioVaultCard, InvestorPower, Rare, "investor_power"),
        new(PrefKeys.HighwayCrownVaultCard, HighwayKingsCrown, Epic, "offline_time", "double_income"),
        new(PrefKeys.BanditsTreasureVaultCard, BanditsTreasure, Epic, "station_reward", "investor_offer"),
        new(PrefKeys.FoundersKeyVaultCard, FoundersKey, Epic, "offline_earnings", "start_money"),
        new(PrefKeys.FreedomBootsVaultCard, FreedomBoots, Epic, "instant", "worker_move_faster"),
        new(PrefKeys.MirroredShadesVaultCard, MirroredShades, Epic, "ad_boost", "investor_ads_reward"),
        new(PrefKeys.TimeTravelersWatchVaultCard, TimeTravelersWatch, Legendary, "offline_time", "ad_boost_dur", "instant"),
        new(PrefKeys.GhostRidersJacketVaultCard, GhostRidersJacket, Legendary, "all_stations_instant", "worker_move_faster", "road_reconstruction_car_speed"),
        new(PrefKeys.MonumentValleyPostcardVaultCard, MonumentValleyPostcard, Legendary, "offline_earnings", "investor_power", "start_money"),
        new(PrefKeys.PhoenixFeatherVaultCard, PhoenixFeather, Mythic, "offline_earnings", "ad_boost", "double_income"),
        new(PrefKeys.CelestialMapVaultCard, CelestialMap, Mythic, "offline_time", "investor_power", "quest_reward"),
        new(PrefKeys.ChariotOfTheGodsVaultCard, ChariotOfTheGods, Ultimate, "double_income", "all_stations_instant", "worker_move_faster"),
        new(PrefKeys.AtlasGlobeVaultCard, AtlasGlobe, Ultimate, "offline_earnings", "ad_boost", "investor_power"),
        new(PrefKeys.SpaceInvadersVaultCard, SpaceInvaders, Unique, "ufo_income"),
        new(PrefKeys.FlashTrapVaultCard, FlashTrap, Unique, "flash_trap_income"),
    ];

    /// <summary>The chances of each rarity, in percent, from common to ultimate: a row for each step of the vault.</summary>
    static readonly int[][] Chances =
    [
        [75, 25], [72, 26, 2], [68, 28, 4], [64, 30, 6], [60, 31, 8, 1], [56, 33, 10, 1], [52, 34, 12, 2], [48, 35, 14, 2, 1], [45, 36, 15, 3, 1],
        [42, 36, 17, 3, 1, 1],
    ];

    /// <summary>Cards that lead from each step to the next. The first number is never read.</summary>
    public static readonly int[] CardsToEvolve = [0, 10, 15, 20, 25, 30, 35, 40, 50, 60];

    public static IEnumerable<object> ToDocument() => Cards.Select(card => new
    {
        _id = card.Id, _n = VaultCardMap.Data[card.Type], _d = VaultCardMap.Data[card.Type]!.Replace("_Name", "_Story"), _r = card.Rarity,
        _data = string.Concat(card.Stats.Select(stat => Row(stat, card.Rarity))),
    });

    public static IEnumerable<object> GetChances() => Chances.Select(row => new { List = Document.Pairs(row.Select((percent, rarity) => ((VaultBuffRarity)rarity, percent))) });

    /// <summary>What all copies up to each level cost in hammers.</summary>
    public static IEnumerable<object> GetHammers() => Enumerable.Range(0, Levels).Select(level => new
    {
        List = Document.Pairs(Rarities.Select(rarity => (rarity.Key, rarity.Value.HammersACopy * CopiesTo(level)))),
    });

    static int CopiesTo(int level) => (level + 2) / 3;

    static string Row(string stat, VaultBuffRarity rarity)
    {
        var values = rarity == Unique
            ? Enumerable.Range(1, UniqueLevels).Select(level => 1 + .1 * level)
            : Enumerable.Range(1, Levels).Select(level => Value(Stats[stat], Rarities[rarity].Factor * (7 + level) / 8));
        return $"{stat};{values.Count()};" + string.Concat(values.Select(value => Math.Round(value, 3).ToString(CultureInfo.InvariantCulture).Replace('.', ',') + ";"));
    }

    /// <summary>Percents have two decimals, as players see them: so each level brings something.</summary>
    static double Value((double Base, bool IsPercent) stat, double growth) =>
        stat.IsPercent ? Math.Round(stat.Base * growth, 2, MidpointRounding.AwayFromZero) : 1 + stat.Base * growth;

    sealed record Card(string Id, VaultCardType Type, VaultBuffRarity Rarity, params string[] Stats);
}
