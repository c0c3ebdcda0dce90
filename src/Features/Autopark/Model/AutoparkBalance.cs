using System.Text.Json;
using System.Text.Json.Nodes;

namespace Features;

/// <summary>All numbers of the car collection: the document "autopark_balance". Lists "by state" go on with their last entry.</summary>
public sealed record AutoparkBalance
{
    const string Document = "autopark_balance";

    static readonly JsonSerializerOptions Format = new()
    {
        PropertyNamingPolicy = JsonNamingPolicy.SnakeCaseLower, Converters = { new KnownNames() },
        RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true,
    };

    /// <summary>Of all visitors, at most this share comes in collected cars.</summary>
    public required float SpawnChanceCap { get; init; }

    /// <summary>Collected cars take at most this share of the level's places at once, and always may take one.</summary>
    public required float PlacesCap { get; init; }

    /// <summary>How often the lesson's car comes at first, and the seconds over which that sinks to the usual.</summary>
    public required float TutorialCarBoostChance { get; init; }
    public required float TutorialCarBoostDuration { get; init; }

    /// <summary>Of so many chests in a row, at least one holds a legendary car.</summary>
    public required int LegendaryGuaranteeChests { get; init; }

    /// <summary>After buying so many chests, a player finds all rarities, however far he is. 0: never.</summary>
    public required int AllRaritiesPurchasedChests { get; init; }

    /// <summary>In gems.</summary>
    public required int ChestPrice { get; init; }
    public required int ChestBundleAmount { get; init; }
    public required int ChestBundlePrice { get; init; }

    /// <summary>How often each offer can be had for a commercial. All attempts come back together, so many seconds after the first was used.</summary>
    public required int AdOfferAttempts { get; init; }
    public required float AdOfferCooldown { get; init; }

    /// <summary>What commercials pay, by state.</summary>
    public required IReadOnlyList<int> AdParts { get; init; }
    public required IReadOnlyList<int> AdRareCars { get; init; }

    /// <summary>How often players can have the offers who needn't watch commercials.</summary>
    public required int BigBossPartsAttempts { get; init; }
    public required int BigBossRareCarAttempts { get; init; }

    /// <summary>The gems that collectors of cars get in place of the vault's hammers and cards. Cards of rarities that aren't listed stay what they are.</summary>
    public required float WorkshopHammerGems { get; init; }
    public required IReadOnlyList<AutoparkCardCompensation> WorkshopCardGems { get; init; }

    /// <summary>Triggers of letters about the vault, which collectors of cars don't get.</summary>
    public IReadOnlyList<string> WorkshopMailTriggers { get; init; } = [];

    /// <summary>What finishing a level brings, by state.</summary>
    public required IReadOnlyList<AutoparkLevelUpReward> LevelUpRewards { get; init; }

    /// <summary>Quests that ask for vault cards ask collectors of cars for so many times as many cars.</summary>
    public required float AddCarsQuestMultiplier { get; init; }
    public required float UpgradeCarsQuestMultiplier { get; init; }
    public required float ServeCarsQuestMultiplier { get; init; }

    public required IReadOnlyList<AutoparkRarityBalance> Rarities { get; init; }

    /// <summary>In the order of the collection. A car that isn't here is off.</summary>
    public required IReadOnlyList<AutoparkCarBalance> Cars { get; init; }
    public required IReadOnlyList<AutoparkPartsPack> PartsPacks { get; init; }

    public AutoparkRarityBalance this[AutoparkCarRarity rarity] => Rarities.First(balance => balance.Rarity == rarity);

    public static AutoparkBalance Load(MRemoteConfig remote) => Read(remote.GetDocument(Document));

    /// <param name="sent">A server's text; empty when it says nothing.</param>
    internal static AutoparkBalance Read(string sent) => BalanceDocument.Read<AutoparkBalance>(Document, sent, Lay, (balance, report) => balance.Check(report));

    static AutoparkBalance Lay(string own, string sent)
    {
        var whole = JsonNode.Parse(own)!.AsObject();
        foreach (var member in Json.ParseWhole(sent).EnumerateObject())
            whole[member.Name] = JsonNode.Parse(member.Value.GetRawText());
        var balance = whole.Deserialize<AutoparkBalance>(Format)!;
        return balance with { Cars = [.. balance.Cars.DistinctBy(car => car.Id)] };
    }

    /// <param name="level">The player's, counted from 0 through all rounds.</param>
    public static T ByState<T>(IReadOnlyList<T> list, int level) => list[Math.Min(level / Campaign.LevelsInState, list.Count - 1)];

    internal void Check(BalanceReport report)
    {
        foreach (var rarity in AutoparkCarRarities.All)
            if (Rarities.FirstOrDefault(balance => balance.Rarity == rarity) is { } balance)
                balance.Check(report);
            else
                report.AddError($"no {rarity} rarity");
        report.Require(LevelUpRewards.Count > 0, "no level up rewards");
        report.Require(AdParts.Count > 0, "no ad parts");
        report.Require(AdRareCars.Count > 0, "no ad Rare cars");
        // The lessons need this car.
        report.Require(Cars.Any(car => car.Id == AutoparkCars.TutorialCarId), $"no {AutoparkCars.TutorialCarId}");
        foreach (var (name, number, least) in new (string, float, float)[]
        {
            ("legendary_guarantee_chests", LegendaryGuaranteeChests, 1), ("all_rarities_purchased_chests", AllRaritiesPurchasedChests, 0),
            ("chest_price", ChestPrice, 1), ("chest_bundle_amount", ChestBundleAmount, 2), ("chest_bundle_price", ChestBundlePrice, 1),
            ("ad_offer_attempts", AdOfferAttempts, 1), ("ad_offer_cooldown", AdOfferCooldown, 1), ("tutorial_car_boost_duration", TutorialCarBoostDuration, 0),
            ("big_boss_parts_attempts", BigBossPartsAttempts, 1), ("big_boss_rare_car_attempts", BigBossRareCarAttempts, 1),
            ("workshop_hammer_gems", WorkshopHammerGems, 0), ("workshop_card_gems", WorkshopCardGems.Select(card => card.Gems).DefaultIfEmpty().Min(), 0),
            ("add_cars_quest_multiplier", AddCarsQuestMultiplier, 0), ("upgrade_cars_quest_multiplier", UpgradeCarsQuestMultiplier, 0),
            ("serve_cars_quest_multiplier", ServeCarsQuestMultiplier, 0),
            ("ad_parts", AdParts.DefaultIfEmpty(1).Min(), 1), ("ad_rare_cars", AdRareCars.DefaultIfEmpty(1).Min(), 1),
            ("level_up_rewards", LevelUpRewards.Select(reward => Math.Min(reward.Parts, reward.Chests)).DefaultIfEmpty().Min(), 0),
            ("parts_packs", PartsPacks.Select(pack => Math.Min(pack.Parts, pack.Price)).DefaultIfEmpty(1).Min(), 1),
        })
            report.Require(number >= least, $"{name}: {number} is below {least}");
        foreach (var (name, share) in new[] { ("spawn_chance_cap", SpawnChanceCap), ("places_cap", PlacesCap), ("tutorial_car_boost_chance", TutorialCarBoostChance) })
            report.Require(share is >= 0 and <= 1, $"{name}: {share} is no share");
    }
}

public sealed record AutoparkCarBalance(string Id, AutoparkCarRarity Rarity);

public sealed record AutoparkCardCompensation(VaultBuffRarity CardRarity, float Gems);

/// <summary>For finishing a level.</summary>
public sealed record AutoparkLevelUpReward(int Parts = 0, int Chests = 0);

/// <param name="Price">In gems.</param>
public sealed record AutoparkPartsPack(CurrencyOfferAmountType Pack, int Parts, int Price);
