using Game;

namespace Balance;

/// <summary>Three mines, one below the other, and then all of them again, dearer each time.</summary>
static class GoldMines
{
    const int SecondsPerDrill = 60, Rounds = 5, PrizeEvery = 4;
    const double RoundFactor = 1.5;
    const char Shell = 'h';

    /// <summary>
    /// What the first mines of a run take of their usual time and drills: the salesman's present is drills for almost thirty blocks, which is
    /// enough for eight minutes. The third mine makes up for it.
    /// </summary>
    static readonly double[] FirstMines = [.16, .14, 1.5];

    /// <summary>
    /// What a letter stands for, and how much of the mine's usual gold is in such a block. Blocks with a capital letter only open with the pass.
    /// </summary>
    static readonly (char Letter, string Material, double Gold)[] Materials = [('d', "Dirt", .5), ('s', "Slate", 1), ('o', "Crystal", 1), ('g', "Gold", 1.5)];

    static readonly Prize[] Prizes =
    [
        new(RewardId.CurrencyGem, 2), new(RewardId.CurrencyHammer, 2), new(RewardId.InvestorMoney, 1, RewardType.InvestorMoney), new(RewardId.CurrencyBourbon, 20),
    ];

    /// <summary>The blocks of each mine, row by row. The last prize lies below them.</summary>
    static readonly Mine[] Mines =
    [
        new(4, 10, new(RewardId.CurrencyGem, 5), "Ghos", "hosO", "gshG", "Odoh", "Ghgd", "hgdO"),
        new(6, 20, new(RewardId.CurrencyGem, 10), "Ghog", "hgsO", "gohG", "Osdh", "Ghog", "hodO", "sdGh", "hsdO"),
        new(10, 30, new(RewardId.ChestGoldRushRare, 1, RewardType.Chest), "Gogh", "Ohdo", "hgoG", "odhO", "Gdsh", "Ohgs", "hsdG", "sghO", "Gdgh", "hOso") { Gems = 10 },
    ];

    public static IEnumerable<(string Name, object Document)> All =>
    [
        ("gold_rush_balance", new
        {
            _version = 1,
            _codeVersion = 3,
            _s = new { _spd = SecondsPerDrill, _rvA = 300, _rvC = 300, _rvT = 2, _sw = 10 },
            _rw = AllPrizes.Select(prize => Rewards.Of(prize.Id, prize.Type, $"{prize.Amount}")),
            _mt = Materials.Select(material => material.Material),
            _b = Mines.Select(ToColumns),
            _l = new { _n = Levels, _d = Work, _t = Work },
            _sh = new { _pid = new[] { "offer_199" }, _pd = new[] { 150 }, _pg = new[] { 100 }, _swd = 10, _ad = new[] { 3, 4, 5 } },
        }),
    ];

    static Prize[] AllPrizes => [.. Prizes, .. Mines.Select(mine => mine.Last)];

    static IEnumerable<double> Levels => Enumerable.Range(0, Rounds * Mines.Length).Select(level => Math.Pow(RoundFactor, level / Mines.Length));

    static IEnumerable<double> Work => [.. FirstMines, .. Levels.Skip(FirstMines.Length)];

    static object ToColumns(Mine mine, int number)
    {
        var places = mine.Rows.SelectMany((row, y) => row.Select((letter, x) => (Letter: letter, X: x, Y: y))).ToList();
        var shells = places.Where(place => place.Letter == Shell).ToList();
        var blocks = places.Except(shells).Append((Letter: 's', X: 0, Y: mine.Rows.Length)).ToList();
        var materials = blocks.Select(block => Array.FindIndex(Materials, material => material.Letter == char.ToLower(block.Letter))).ToList();
        var minutes = blocks.Select(block => mine.Minutes * (1 + block.Y / 4.0)).ToList();
        var prizes = blocks.Select((_, index) => index == blocks.Count - 1 ? Prizes.Length + number
            : index % PrizeEvery == PrizeEvery - 1 ? index / PrizeEvery % Prizes.Length : -1).ToList();
        return new
        {
            _x = blocks.Select(block => block.X), _y = blocks.Select(block => block.Y), _m = materials, _v = blocks.Select(block => char.IsUpper(block.Letter) ? 1 : 0),
            _t = minutes.Select(time => Whole(time * 60)), _tg = minutes.Select(time => Whole(time * 30)),
            _d = minutes.Select(time => Whole(time * 60 / SecondsPerDrill)), _dg = minutes.Select(time => Whole(time * 30 / SecondsPerDrill)),
            _n = materials.Select(material => Whole(mine.Nuggets * Materials[material].Gold)),
            _r = prizes, _a = prizes.Select(prize => prize < 0 ? 0 : AllPrizes[prize].Amount),
            _g = mine.Gems, _ex = shells.Select(shell => shell.X), _ey = shells.Select(shell => shell.Y), _ek = shells.Select(_ => 3),
        };
    }

    static int Whole(double number) => (int)Math.Round(number, MidpointRounding.AwayFromZero);

    /// <param name="Minutes">How long a block of the first row takes. Those below take longer.</param>
    /// <param name="Last">The prize for reaching the bottom.</param>
    sealed record Mine(int Minutes, int Nuggets, Prize Last, params string[] Rows)
    {
        /// <summary>Gems that come with the last prize.</summary>
        public int Gems { get; init; }
    }

    sealed record Prize(RewardId Id, int Amount, RewardType Type = RewardType.Currency);
}
