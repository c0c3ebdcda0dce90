using Events;
using Game;
using static Balance.Rewards;

namespace Balance;

/// <summary>What Victor has buried, bed by bed, and what his chests hold.</summary>
static class VictorsBeds
{
    const int CellsPerStone = 10;

    /// <summary>The parts of keys that lie in a bed, each with a letter. The player needs all of them to open its chest.</summary>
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

    /// <summary>What small chests hold besides a gem, in turn. Each is worth two gems.</summary>
    static readonly object[] Small = [Currency(RewardId.CurrencyBourbon, 15), Currency(RewardId.CurrencyHammer, 1), Currency(RewardId.CurrencyShovel, 2)];

    /// <summary>After five chests Vivian lets the player into her own beds, where she has buried nothing but presents.</summary>
    static readonly object[][] Presents =
    [
        [Currency(RewardId.CurrencyShovel, 8), Minutes(1), Currency(RewardId.CurrencyHammer, 2), Currency(RewardId.CurrencyBourbon, 20)],
        [Currency(RewardId.CurrencyShovel, 10), Minutes(2), Currency(RewardId.CurrencyHammer, 2), Currency(RewardId.CurrencyBourbon, 20)],
    ];

    /// <summary>What Victor's first four chests hold.</summary>
    static readonly object[][] Savings =
    [
        [Gems(2), Minutes(1)], [Gems(2), Currency(RewardId.CurrencyBourbon, 10)], [Gems(2), Currency(RewardId.CurrencyHammer, 1)], [Gems(3), Currency(RewardId.CurrencyBourbon, 20)],
    ];

    /// <summary>What his golden chests hold. The second is the last that a normal player reaches, and the one that he tells his friends about.</summary>
    static readonly object[] Pension = [Gems(5), Chest(RewardId.ChestCommon)], WholePension = [Gems(25), Chest(RewardId.ChestEpic)];

    static int OnShelf => Savings.Length + 1;

    public static IEnumerable<(string Name, object Document)> All =>
    [
        ("victors_backyard_balance", new
        {
            _version = 1, _codeVersion = 0, _levels = InTurn(Victors), _simpleLevels = InTurn(Simple),
            _chests = new[] { Pension, WholePension }.SelectMany(pension => Savings.Append(pension)).Select(chest => new { _rewards = chest }),
        }),
    ];

    static IEnumerable<object> InTurn(Func<int, string, int, object> make) => Beds.Chunk(OnShelf).SelectMany((round, number) =>
        round.Select((bed, chest) => make(bed.Side, bed.Keys, number * OnShelf + chest)).Concat(Presents.Skip(number).Take(1).Select(Vivians)));

    /// <summary>A bed with the chest itself in it. As that is found sooner than keys, the bed is larger.</summary>
    static object Simple(int side, string keys, int number) => Bed(DiggingModeType.SingleReward, Math.Min(side + 2, 6), number, [Item(ChestOf(number), 2, 2)]);

    static object Victors(int side, string keys, int number) => Bed(DiggingModeType.DetailedReward, side, number,
        keys.Select(key => Keys[key]).Select(key => Item(Of(key.Id, RewardType.DiggingDetail, "1"), key.Width, key.Height)), ChestOf(number));

    static object Bed(DiggingModeType mode, int side, int number, IEnumerable<object> wanted, object? chest = null) => new
    {
        _mode = (int)mode,
        _fieldSize = side,
        _strongCellAmount = (int)Math.Round(side * side / (double)CellsPerStone),
        _rewards = wanted.Append(Item(Gems(1))).Append(Item(Small[number % Small.Length])),
        _mainReward = chest,
    };

    static object ChestOf(int number) => Chest(RewardId.ChestVictor1 + number % OnShelf);

    static object Vivians(object[] presents) => new
    {
        _mode = (int)DiggingModeType.Bonus,
        _fieldSize = 4,
        _rewards = presents.Select(present => Item(present, 2, 2)),
    };

    static object Item(object reward, int width = 1, int height = 1) => new { _reward = reward, _sizeX = width, _sizeY = height };
}
