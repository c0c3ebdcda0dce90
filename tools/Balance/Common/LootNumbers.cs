using Game;
using Robot;
using static Game.LootBoxType;
using static Game.ManagerResourceType;

namespace Balance;

/// <summary>What chests hold. There are six sizes; every chest of the game is one of them.</summary>
static class LootNumbers
{
    /// <summary>How many times as much a chest holds far down the highway, and how fast that is reached.</summary>
    const double Growth = 6, Pace = -.045;

    /// <summary>
    /// The highway's chests hold this share of the bourbon below. Those of events hold all of their currency, which isn't won anywhere else.
    /// </summary>
    const double HighwayBourbon = 2 / 3d;

    static readonly Size
        Tiny = new(Bourbon: 9, Cards: 3, Managers: 3, Promised: 0, [1], [99.5, .5], Guests: 1),
        Small = new(Bourbon: 12, Cards: 6, Managers: 4, Promised: 0, [1], [98.5, 1.4, .1], Guests: 1),
        Middling = new(Bourbon: 23, Cards: 8, Managers: 5, Promised: 0, [1], [97, 2.8, .2], Guests: 1),
        Large = new(Bourbon: 36, Cards: 12, Managers: 6, Promised: .08, [0, 1], [97, 2.5, .5], Guests: 2),
        Huge = new(Bourbon: 140, Cards: 30, Managers: 6, Promised: .2, [0, 5, 1], [82, 15, 3], Guests: 5),
        Grand = new(Bourbon: 350, Cards: 60, Managers: 8, Promised: .3, [0, 3, 1], [72, 22, 6], Guests: 8);

    static readonly (Size Size, LootBoxType[] Chests)[] Highway =
    [
        (Tiny, [sub_chapter_0, tutorial_level_0_chapter_1, tutorial_level_0_carwash, tutorial_level_0_toilet, victor_chest_1]),
        (Small, [common, first_free_chest, tutorial_level_0_chapter_2, tutorial_level_0_stage_chest, tutorial_lilly, tutorial_level_1_gas_station,
            tutorial_level_1_gas_station_new, road_common, victor_chest_2, fuel_chest_common]),
        (Middling, [sub_chapter_1, tutorial_level_1_chapter_0_new, renovation, expedition, victor_chest_3, liveOpsLeaderboard_general_leaderboard_bronze]),
        (Large, [rare, road_rare, gold_rush_rare, victor_chest_4, fuel_chest_rare, liveOpsLeaderboard_general_leaderboard_silver]),
        (Huge, [epic, road_epic, gold_rush_epic, victor_chest_5, fuel_chest_epic, liveOpsLeaderboard_general_leaderboard_gold]),
        (Grand, [Legendary, road_grand]),
    ];

    /// <summary>Half of an event's managers are rare, for its later businesses, and both of those who look after all of them are epic.</summary>
    static readonly double[] EventWeights = [66, 30, 4];

    /// <summary>
    /// What chests hold for running events, and how much of it counts as one piece: a sausage, a match, a tenth of a quest's photos, two
    /// trophies.
    /// </summary>
    static readonly (ManagerResourceType Type, int Piece)[] GuestLoot = [(Barbecue, 1), (BurningFest, 1), (SpaceInvaders, 5), (GeneralLeaderboardToken, 2)];

    /// <summary>Each event has the same six chests, with a currency of its own in place of bourbon.</summary>
    static readonly (string Name, Size Size)[] EventChests =
        [("quest_small", Tiny), ("free", Small), ("quest_big", Middling), ("common", Middling), ("rare", Large), ("epic", Huge)];

    public static IEnumerable<object> ToDocument() =>
    [
        .. from tier in Highway from chest in tier.Chests select Row(chest, tier.Size with { Bourbon = (int)Math.Round(HighwayBourbon * tier.Size.Bourbon) }, Bourbon),
        .. from target in EventTarget.All.DistinctBy(target => target.Event.FreeChest) from chest in EventChests
           select Row(target.Chest(chest.Name), chest.Size with { Weights = EventWeights }, target.Event.Recipe.Managers.Currency),
    ];

    static object Row(LootBoxType chest, Size size, ManagerResourceType currency) => new
    {
        _k = chest,
        _v = new
        {
            _xACoeffBourbon = size.Bourbon * Growth, _xBCoeffBourbon = size.Bourbon * Growth, _xCCoeffBourbon = size.Bourbon,
            _xDCoeffBourbon = Pace, _xECoeffBourbon = 1,
            _yBourbonCoefficient = 1.25, _resourceType = currency,
            _xACoeffDuplicates = size.Cards * Growth, _xBCoeffDuplicates = size.Cards * Growth, _xCCoeffDuplicates = size.Cards,
            _xDCoeffDuplicates = Pace, _xECoeffDuplicates = 1,
            _maxCardsAmount = size.Managers, _guaranteedCardsPercentage = size.Promised,
            // The rarest are served first, so that rounding never takes them away.
            _guaranteedWeights = ByRarity(size.PromisedWeights).Reverse(), _randomWeights = ByRarity(size.Weights),
            // On an event's own level, chests hold nothing for other events, but for the race.
            _eventLoot = Document.Pairs(GuestLoot.Where(guest => currency == Bourbon || guest.Type == GeneralLeaderboardToken).Select(guest => (guest.Type, guest.Piece * size.Guests))),
        },
    };

    static IEnumerable<object> ByRarity(double[] weights) =>
        Document.Pairs(weights.Index().Where(weight => weight.Item > 0).Select(weight => ((ManagerRarity)weight.Index, weight.Item)));

    /// <summary>What a chest holds on the first level. Weights are listed from common upwards.</summary>
    /// <param name="Managers">Over how many managers its cards are spread.</param>
    /// <param name="Promised">The share of cards whose rarity is certain.</param>
    /// <param name="Guests">Pieces for each event that is on.</param>
    sealed record Size(int Bourbon, int Cards, int Managers, double Promised, double[] PromisedWeights, double[] Weights, int Guests);
}
