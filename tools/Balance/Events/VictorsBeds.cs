using Events;
using Game;
using static Balance.Rewards;

namespace Balance;

/// <summary>What Victor has buried, bed by bed, and what his chests hold.</summary>
static class VictorsBeds
{
    const int CellsPerStone = 10;

    /// <summary>What is asked for, a letter for each key. The player needs all of them for the chest.</summary>
    static readonly Dictionary<char, (RewardId Id, int Width, int Height)> Keys = new()
    {
        ['s'] = (RewardId.DiggingDetailSmallKey, 1, 1), ['k'] = (RewardId.DiggingDetailMidKey, 2, 1),
        ['g'] = (RewardId.DiggingDetailLongKey, 3, 1), ['m'] = (RewardId.DiggingDetailRound, 2, 2),
    };

    static readonly (int Side, string Keys)[] Beds =
    [
        (3, "sk"), (3, "gs"), (4, "mk"), (4, "gks"), (4, "mg"),
        (5, "kgm"), (5, "smk"), (5, "gkm"), (5, "msg"), (5, "kmg"),
        (6, "gmks"), (6, "mgkm"), (6, "skgm"), (6, "ggmk"), (6, "mkgms"),
    ];

    /// <summary>A gem lies in each, and one of these in turn, worth two.</summary>
    static readonly object[] Small = [Currency(RewardId.CurrencyBourbon, 15), Currency(RewardId.CurrencyHammer, 1), Currency(RewardId.CurrencyShovel, 2)];

    /// <summary>After five chests Vivian lets the player into her own beds, where she has buried nothing but presents.</summary>
    static readonly object[][] Presents =
    [
        [Currency(RewardId.CurrencyShovel, 8), Minutes(1), Currency(RewardId.CurrencyHammer, 2), Currency(RewardId.CurrencyBourbon, 20)],
        [Currency(RewardId.CurrencyShovel, 10), Minutes(2), Currency(RewardId.CurrencyHammer, 2), Currency(RewardId.CurrencyBourbon, 20)],
    ];

    static readonly object[][] Chests =
    [
        [Gems(3), Minutes(1)], [Gems(3), Currency(RewardId.CurrencyBourbon, 20)], [Gems(4), Currency(RewardId.CurrencyHammer, 2)],
        [Gems(5), Chest(RewardId.ChestCommon)], [Gems(8), Chest(RewardId.ChestRare)],
    ];

    public static IEnumerable<(string Name, object Document)> All =>
    [
        ("victors_backyard_balance", new { _version = 1, _codeVersion = 0, _levels = Levels, _chests = Chests.Select(chest => new { _rewards = chest }) }),
    ];

    static IEnumerable<object> Levels => Beds.Chunk(Chests.Length).SelectMany((round, number) =>
        round.Select((bed, chest) => Victors(bed.Side, bed.Keys, number * Chests.Length + chest)).Concat(Presents.Skip(number).Take(1).Select(Vivians)));

    static object Victors(int side, string keys, int number) => new
    {
        _mode = (int)DiggingModeType.DetailedReward,
        _fieldSize = side,
        _strongCellAmount = (int)Math.Round(side * side / (double)CellsPerStone),
        _rewards = keys.Select(key => Keys[key]).Select(key => Item(Of(key.Id, RewardType.DiggingDetail, "1"), key.Width, key.Height))
            .Append(Item(Gems(1))).Append(Item(Small[number % Small.Length])),
        _mainReward = Chest(RewardId.ChestVictor1 + number % Chests.Length),
    };

    static object Vivians(object[] presents) => new
    {
        _mode = (int)DiggingModeType.Bonus,
        _fieldSize = 4,
        _rewards = presents.Select(present => Item(present, 2, 2)),
    };

    static object Item(object reward, int width = 1, int height = 1) => new { _reward = reward, _sizeX = width, _sizeY = height };
}
