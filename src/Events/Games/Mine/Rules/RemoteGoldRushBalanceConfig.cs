namespace Events;

/// <summary>
/// The document with all numbers of a run of Gold Rush. Its tables are saved by column, and name rewards and materials by their index in two lists.
/// The goods of the exchange can be in this document or in that of the shop.
/// </summary>
public sealed class RemoteGoldRushBalanceConfig : IVersionedConfig
{
    /// <summary>How many mines there are, and how many numbers the rules of offers have for the places of each.</summary>
    internal const int MineCount = 3, MostPlaces = 100;

    const int ProjectCodeVersion = 3, VideoCount = 3, NoReward = -1, DoubleTree = 0;

    static readonly RewardSource Source = new("gold_rush_digging");
    static readonly Logger Log = Logger.For<RemoteGoldRushBalanceConfig>();

    readonly int _version = 0, _codeVersion = 0;
    readonly Settings _s = new();
    readonly List<RewardData> _rw = [];
    readonly List<string> _mt = [];
    readonly List<Base> _b = [];
    readonly Levels _l = new();
    readonly Shop _sh = new();
    readonly Goods _ex = new();
    readonly FirstGood _tu = new();
    readonly Calls _pu = new();

    /// <summary>Rewards that a server has put into single blocks, nuggets among them.</summary>
    [NotSaved]
    Dictionary<(int Mine, Cell Place), IReadOnlyList<Reward>> _changed = [];

    public int Version => _version;

    /// <summary>How many seconds of digging a commercial saves; below, the seconds between two commercials, and how many there are for each block.</summary>
    public int VideoSeconds => _s._rvA;
    public int VideoPause => _s._rvC;
    public int VideosABlock => _s._rvT;

    /// <summary>How many gems buy how many drills.</summary>
    public (int Gems, int Drills) Swap => (_s._sw, _sh._swd);

    /// <summary>How many drills commercials pay: the first of a day, the second, and all others.</summary>
    public IReadOnlyList<int> DrillsForVideos => _sh._ad;

    /// <summary>What is sold for money, by the products that the store knows. The product of the golden pass names what comes with it.</summary>
    public IEnumerable<(string Product, int Drills, int Gems)> Packs =>
        _sh._pid.Select((product, index) => (product, _sh._pd[index], _sh._pg[index])).Where(pack => StoreProduct.All.ContainsKey(pack.product));

    /// <summary>The goods of the exchange. Null: they are in the document of the shop.</summary>
    public RemoteLteSoftShopConfig? Exchange => _ex._id.Count == 0 ? null : new(_version, PriceOfNuggets, _s._exC, _tu._rp, [.. GetGoods()]);

    /// <summary>What a handful of nuggets costs in gems. Only the game's own shop knows it.</summary>
    static int PriceOfNuggets =>
        BalanceDocument.Read<RemoteLteSoftShopConfig>(GoldRushGame.Definition.Exchange!.Document, "", static (shop, report) => shop.Check(report)).SwapPrice;

    /// <summary>The rewards in the mines of the first round that can be dug without the golden pass.</summary>
    internal IEnumerable<Reward> Prizes => Enumerable.Range(0, MineCount).SelectMany(number => GetMine(number).Blocks).Where(block => !block.NeedsPass).SelectMany(block => block.Prizes);

    /// <summary>The reminders that a server has sent, the most urgent first. Empty: the game uses its own.</summary>
    internal IReadOnlyList<MinePush> Pushes => [.. from index in Enumerable.Range(0, _pu._t.Count) where _pu._on[index] != 0 && Enum.IsDefined((MinePushKind)_pu._t[index])
        orderby _pu._p[index] select new MinePush((MinePushKind)_pu._t[index], TimeSpan.FromMinutes(_pu._m[index]), _pu._hk[index], _pu._bk[index])];

    /// <summary>How many reminders there are a day, at most.</summary>
    internal int PushesADay => _pu._dl > 0 ? _pu._dl : int.MaxValue;

    /// <summary>How many times as many drills as in the first mine are found, or paid for a commercial.</summary>
    public double GetDrillFactor(int number) => _l._dr.Count == 0 ? 1 : _l._dr[Math.Min(number, _l._dr.Count - 1)];

    /// <summary>How many seconds of digging a drill saves in a mine: more, where the time has grown faster than the drills.</summary>
    public double GetSecondsPerDrill(int number)
    {
        var level = Math.Min(number, _l._n.Count - 1);
        return _s._spd * (_l._t[level] / _l._d[level]);
    }

    /// <param name="isBegun">The player is in the middle of the run, which goes on with the document used last.</param>
    /// <param name="isOwn">The run is played in the mines that came with the game, whatever a server sends, but for rewards in single blocks.</param>
    public static RemoteGoldRushBalanceConfig Load(MRemoteConfig remote, IReadOnlyList<string> balanceKeys, bool isBegun = false, bool isOwn = false)
    {
        var key = balanceKeys.ElementAtOrDefault(1) ?? "";
        var prizes = BalanceDocument.ReadSent<RemoteGoldRushMineRewardsConfig>("gold_rush_prizes", key == "" ? "" : remote.GetDocument(key), static (_, _) => { });
        var mines = EventDocuments.Load<RemoteGoldRushBalanceConfig>(remote, isOwn || prizes is { IsOne: true } ? "" : key, "gold_rush_balance", GoldRushKeys.Balance, isBegun && !isOwn);
        if (prizes is { IsOne: true })
            mines.Take(prizes);
        return mines;
    }

    /// <summary>The mine with a number. The same few mines follow each other again and again, and get harder with each round.</summary>
    internal MinePlan GetMine(int number)
    {
        var (mine, level) = (_b[number % MineCount], Math.Min(number, _l._n.Count - 1));
        var (columns, rows) = (mine._x.Concat(mine._ex).Max() + 1, mine._y.Max());
        var common = mine._m.Where((_, i) => mine._v[i] == 0).Select(material => KindOf(_mt[material])).FirstOrDefault(kind => kind is not null) ?? BlockKind.Dirt;
        // Cells that the document doesn't name are empty.
        var blocks = Enumerable.Repeat(new MineBlock(BlockKind.Dirt) { IsOpen = true }, columns * rows + 1).ToArray();
        foreach (var (x, y, kind) in mine._ex.Zip(mine._ey, mine._ek))
            for (var i = 0; i < (kind == DoubleTree ? 2 : 1) && x + i < columns && y < rows; i++)
                blocks[y * columns + x + i] = new(kind switch { DoubleTree or 1 => BlockKind.Tree, 2 => BlockKind.Bush, _ => BlockKind.Shell });
        // The last row has room for one block only.
        foreach (var i in Enumerable.Range(0, mine._x.Count).Where(i => mine._y[i] < rows || mine._x[i] == 0))
            blocks[mine._y[i] * columns + mine._x[i]] = new(KindOf(_mt[mine._m[i]]) ?? (mine._v[i] != 0 ? BlockKind.Gold : common))
            {
                NeedsPass = mine._v[i] != 0,
                Work = new(Grown(mine._t[i], _l._t), Grown(mine._d[i], _l._d)),
                EasyWork = new(Grown(mine._tg[i], _l._t), Grown(mine._dg[i], _l._d)),
                Nuggets = Grown(NuggetsIn(mine, i), _l._n),
                Prizes = [.. PrizesIn(mine, i)],
            };
        return new(number, columns, blocks);

        IReadOnlyList<Reward>? ChangedIn(Base mine, int block) => _changed.GetValueOrDefault((number % MineCount, new(mine._x[block], mine._y[block])));

        int NuggetsIn(Base mine, int block) => ChangedIn(mine, block) is { } changed ? (int)changed.Where(IsNuggets).Sum(nuggets => nuggets.GetRawAmount().GetValue()) : mine._n[block];

        IEnumerable<Reward> PrizesIn(Base mine, int block)
        {
            if (ChangedIn(mine, block) is { } changed)
                return changed.Where(reward => !IsNuggets(reward));
            Reward[] prizes = IsThere(mine._r[block]) ? [Prize(_rw[mine._r[block]], mine._a[block])] : [];
            // The last row is a single block.
            return mine._g > 0 && mine._y[block] == mine._y.Max() ? [.. prizes, new(RewardId.CurrencyGem, RewardType.Currency, mine._g, Source)] : prizes;
        }

        Reward Prize(RewardData reward, int amount) => reward.ToReward(Source) is var prize && prize.ID == RewardId.CurrencyDrill
            ? prize.WithAmount((int)Math.Round(amount * GetDrillFactor(number))) : prize.WithAmount(amount);

        int Grown(int value, List<double> factors) => (int)Math.Round(value * factors[level], MidpointRounding.AwayFromZero);
    }

    void Take(RemoteGoldRushMineRewardsConfig prizes)
    {
        foreach (var (block, rewards) in prizes.Blocks)
        {
            var problem = rewards.Select(reward => reward.Problem).FirstOrDefault(problem => problem is not null);
            if (block.Mine < MineCount && _b[block.Mine] is var mine && mine._x.Zip(mine._y).Contains((block.Place.X, block.Place.Y)) && problem is null)
                _changed[block] = [.. rewards.ToRewards(Source).Summed()];
            else
                Log.Error($"Mine {block.Mine}, {block.Place}: {problem ?? "there is no such block"}");
        }
    }

    /// <summary>Whether a row names a reward, and one that the game knows: others are left out.</summary>
    bool IsThere(int reward) => reward != NoReward && ProblemOf(_rw[reward]) is null;

    /// <summary>How much there is of it, each row says for itself.</summary>
    static string? ProblemOf(RewardData reward) => reward.Of(1).Problem;

    static bool IsNuggets(Reward reward) => reward.ID == RewardId.CurrencyGoldNugget;

    /// <summary>Null for a material that only other versions of the game know.</summary>
    static BlockKind? KindOf(string material) => material.Trim().ToLowerInvariant().Split('_') switch
    {
        [_, "gold"] or ["gold" or "reward" or "vip", ..] => BlockKind.Gold,
        ["dirt", ..] => BlockKind.Dirt,
        ["stone" or "slate", ..] => BlockKind.Slate,
        ["onix" or "crystal", ..] => BlockKind.Crystal,
        _ => null,
    };

    public void Check(BalanceReport report)
    {
        BalanceReport.Insist(_codeVersion == ProjectCodeVersion, $"the mines are for code version {_codeVersion}");
        report.Require(_s is { _spd: > 0, _rvA: > 0, _rvC: >= 0, _rvT: >= 0, _sw: > 0 }, "settings are missing or seconds per drill is not positive");
        report.Require(_l._n.Count > 0 && HaveSameLength(_l._n, _l._d, _l._t), "level columns are missing, empty or of different length");
        report.Require(_l._dr.Count == 0 || _l._dr.Count == _l._n.Count, "level columns are missing, empty or of different length");
        report.Require(_l._n.Concat(_l._d).Concat(_l._t).Concat(_l._dr).All(factor => factor > 0), "level coefficients must be positive");
        CheckMines(report);
        CheckShop(report);
        CheckExchange(report);
        report.Require(HaveSameLength(_pu._t, _pu._on, _pu._p, _pu._m, _pu._hk.ConvertAll(_ => 0), _pu._bk.ConvertAll(_ => 0)), "push columns are missing or of different length");
    }

    /// <summary>Checks the mines. An error in one makes the whole document useless, since its tables belong together.</summary>
    void CheckMines(BalanceReport report)
    {
        BalanceReport.Insist(_b.Count == MineCount, $"expected {MineCount} bases, got {_b.Count}");
        foreach (var problem in _rw.Select(ProblemOf).OfType<string>())
            report.AddWarning($"a reward of the mines {problem}");
        foreach (var (number, mine) in _b.Index())
        {
            var problem = GetProblem(mine);
            BalanceReport.Insist(problem is null, $"base {number}: {problem}");
            BalanceReport.Insist(GetMine(number).HasWay(), $"base {number}: somebody without the pass is stuck there");
        }
    }

    /// <summary>The present of the lesson, and then all that is for sale. Of goods with the same id, only the first.</summary>
    IEnumerable<PlacementConfigOptimized> GetGoods()
    {
        if (IsThere(_tu._r))
            yield return Sell(_tu._r, _tu._a, _tu._p, 1, 0, Events.Exchange.First);
        foreach (var (i, id) in _ex._id.Index().Where(good => IsThere(_ex._r[good.Index])).DistinctBy(good => good.Item))
            yield return Sell(_ex._r[i], _ex._a[i], _ex._p[i], _ex._lm[i], _ex._f[i] != 0 ? _ex._m[i] - 1 : null, id);
    }

    PlacementConfigOptimized Sell(int reward, int amount, int price, int limit, int? level, string id) =>
        new(_rw[reward].Of(amount), price, limit, level, id);

    void CheckExchange(BalanceReport report)
    {
        if (!HaveSameLength(_ex._id.ConvertAll(_ => 0), _ex._f, _ex._m, _ex._r, _ex._a, _ex._p, _ex._lm))
            report.AddError("exchange columns are missing, empty or of different length");
        else if (_ex._r.Append(Math.Max(0, _tu._r)).Any(reward => reward < 0 || reward >= _rw.Count))
            report.AddError("exchange reward index is out of the reward table");
        else
        {
            if (_ex._id.Distinct().Count() < _ex._id.Count)
                report.AddWarning("of goods with the same id, the exchange sells only the first");
            Exchange?.Check(report);
        }
    }

    void CheckShop(BalanceReport report)
    {
        report.Require(_sh._pid.Exists(StoreProduct.All.ContainsKey), "the store has none of the packs");
        foreach (var product in _sh._pid.Where(product => !StoreProduct.All.ContainsKey(product)))
            report.AddWarning($"the store has no pack {product}");
        report.Require(HaveSameLength(_sh._pid.ConvertAll(_ => 0), _sh._pd, _sh._pg), "shop pack columns are of different length");
        report.Require(_sh._pd.TrueForAll(drills => drills > 0), "shop pack drills must be positive");
        report.Require(_sh._pg.TrueForAll(gems => gems >= 0), "shop pack gems must not be negative");
        report.Require(_sh._swd > 0, "shop swap drills must be positive");
        report.Require(_sh._ad.Count == VideoCount, $"shop must have {VideoCount} ad views");
        report.Require(_sh._ad.TrueForAll(drills => drills > 0), "shop ad drills must be positive");
    }

    string? GetProblem(Base mine)
    {
        if (mine._x.Count == 0 || !HaveSameLength(mine._x, mine._y, mine._m, mine._v, mine._t, mine._tg, mine._d, mine._dg, mine._n, mine._r, mine._a))
            return "cell columns are missing, empty or of different length";
        if (!HaveSameLength(mine._ex, mine._ey, mine._ek))
            return "environment columns are missing or of different length";
        if (mine._r.Exists(reward => reward != NoReward && (reward < 0 || reward >= _rw.Count)))
            return "reward index is out of the reward table";
        if (mine._m.Exists(material => material < 0 || material >= _mt.Count))
            return "material index is out of the material table";
        if (mine._t.Concat(mine._tg).Concat(mine._d).Concat(mine._dg).Concat(mine._n).Append(mine._g).Any(number => number < 0))
            return "a cell costs or holds less than nothing";
        // The last one has a row of its own.
        var rows = mine._y.Max();
        return mine._x.Concat(mine._y).Concat(mine._ex).Concat(mine._ey).Min() >= 0 && mine._x.Zip(mine._y).Contains((0, rows))
            && rows * (mine._x.Concat(mine._ex).Max() + 1) < MostPlaces ? null : "there is no last block, or the mine is too large";
    }

    static bool HaveSameLength<T>(params IEnumerable<List<T>> columns) => columns.Select(column => column.Count).Distinct().Count() == 1;

    sealed class Settings
    {
        public double _spd = 0;
        public int _rvA = 0, _rvC = 0, _rvT = 0, _sw = 0, _exC = 0;
    }

    /// <summary>
    /// A mine. By column: x, y, material and "needs the pass"; seconds and drills, each without and with the pass; nuggets, index of the reward and
    /// its amount; then x, y and kind of what can't be dug.
    /// </summary>
    sealed class Base
    {
        /// <summary>Gems that are in the last row besides its reward.</summary>
        public int _g = 0;

        public List<int> _x = [], _y = [], _m = [], _v = [], _t = [], _tg = [], _d = [], _dg = [], _n = [], _r = [], _a = [], _ex = [], _ey = [], _ek = [];
    }

    /// <summary>Factors for each mine of a run: of nuggets, of drills, of time, and of drills among the rewards.</summary>
    sealed class Levels
    {
        public List<double> _n = [], _d = [], _t = [], _dr = [];
    }

    /// <summary>
    /// The goods of the exchange. By column: id, "locked until a mine" and that mine's number, index of the reward and its amount, price, and stock;
    /// 0: no limit.
    /// </summary>
    sealed class Goods
    {
        public List<string> _id = [];
        public List<int> _f = [], _m = [], _r = [], _a = [], _p = [], _lm = [];
    }

    /// <summary>The present to which the lesson leads, and the id of the goods whose place it takes.</summary>
    sealed class FirstGood
    {
        public int _r = NoReward, _a = 0, _p = 0;
        public string _rp = "";
    }

    /// <summary>The reminders: how many there are a day; by column: kind, "is used", urgency, minutes, and the keys of title and text.</summary>
    sealed class Calls
    {
        public int _dl = 0;
        public List<int> _t = [], _on = [], _p = [], _m = [];
        public List<string> _hk = [], _bk = [];
    }

    sealed class Shop
    {
        public List<string> _pid = [];
        public List<int> _pd = [], _pg = [], _ad = [];
        public int _swd = 0;
    }
}
