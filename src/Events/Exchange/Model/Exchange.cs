using R3;

namespace Events;

/// <summary>
/// Where an event's own coins are spent. All its state is in the save, so a new run needs no reset; and goods are only given together with their
/// payment.
/// </summary>
public sealed class Exchange
{
    /// <summary>The commercial for one more of something that is sold out. Players who are free of commercials also get better goods.</summary>
    internal static readonly RewardedPlacement OneMore = new("hybrid_rewardshop_levels", AdViewType.HybridEventShopRewardedLevels);

    /// <summary>The id of the present to which lessons lead.</summary>
    internal const string First = "5b7b42b0-95ae-45e5-943f-e352aa38f7cc";

    static readonly RewardSource Source = new("exchange");
    static readonly TimeSpan BetweenGifts = TimeSpan.FromMinutes(5);

    /// <summary>The most goods that are traded at an event's end, since they all go into one letter.</summary>
    const int MostTraded = 100;

    readonly ExchangeDesk _desk;
    readonly Subject<Unit> _changed = new();

    /// <summary>What was bought since the player came. Where that was the last one, he can have one more for a commercial until he leaves.</summary>
    readonly HashSet<string> _bought = [];

    /// <summary>The player has left a commercial for coins unwatched.</summary>
    bool _declined;

    RemoteLteSoftShopConfig? _terms;
    bool? _isAway;

    /// <param name="level">How far the player has come in the event.</param>
    public Exchange(LiveEvent live, ReadOnlyReactiveProperty<int> level, ExchangeDesk desk)
    {
        Plan = live.Definition.Exchange ?? throw new InvalidOperationException($"Add an {nameof(ExchangePlan)} to the {nameof(EventDefinition)} of {live.Definition.ExternalId}.");
        (Event, Level, _desk, Coins) = (live, level, desk, desk.Stats.Get(Plan.Coin));
        live.Begun += _ =>
        {
            (_terms, _isAway) = (null, null);
            ExchangeRuns.Decide(live, desk.Remote.GetBooleanValue("soft_shop_enabled"));
        };
        live.Returned += () => (_terms, _isAway) = (null, null);
        desk.Level.Own(level.Subscribe(reached => Shelves.StockUp(reached)));
    }

    public ExchangePlan Plan { get; }
    public LiveEvent Event { get; }
    public ReadOnlyReactiveProperty<int> Level { get; }
    public BalanceProvider Coins { get; }

    /// <summary>The event is over, and the player can spend his last coins.</summary>
    public bool IsLastChance { get; set; }

    public bool IsOpen => IsLastChance || Event.State.CurrentValue == CalendarEventState.Active;

    /// <summary>A server has switched off the trade for this run. What the salesman has for money, gems and commercials is still there.</summary>
    public bool IsAway => _isAway ??= ExchangeRuns.IsAway(Event);

    /// <summary>The player can buy something else now, or less than before.</summary>
    public Observable<Unit> Changed => Observable.Merge(_changed, Coins.Balance.AsUnitObservable(), Level.AsUnitObservable(), Event.State.AsUnitObservable());

    public IReadOnlyList<ExchangeGood> Goods => IsAway ? [] : Assortment;

    /// <summary>All goods, even while the trade is switched off. At the event's end, leftover coins buy them all the same.</summary>
    IReadOnlyList<ExchangeGood> Assortment
    {
        get
        {
            var shelves = Shelves;
            var goods = Terms.SoftShopConfigs.Select(good => Describe(good, shelves)).ToList();
            // Nobody can use drills any more when the event is over: the next run begins without them.
            if (IsLastChance)
                goods.RemoveAll(good => MarkOf(good.Reward.ID) is { } mark && mark == MarkOf(Plan.Coin));
            // The present takes the place of other goods until it is claimed.
            if (goods.Exists(good => good is { Id: First, State: GoodState.OnSale }))
                goods.RemoveAll(good => IsReplaced(good.Id));
            return Terms.KeepConfigOrder ? goods : [.. goods.OrderBy(good => good.Price > 0).ThenBy(good => good.Price > 0 ? good.Price : good.Level).ThenBy(good => good.Level)];
        }
    }

    /// <summary>What can be taken for free; null once it is taken.</summary>
    public ExchangeGood? Present => Goods.FirstOrDefault(good => good is { Price: 0, State: GoodState.OnSale });

    /// <summary>The present that the player has just taken. He can have it once more for a commercial, until he leaves.</summary>
    public ExchangeGood? SecondPresent => Goods.FirstOrDefault(good => good is { Price: 0, State: GoodState.OneMore });

    /// <summary>The player can buy something.</summary>
    public bool HasNews => Goods.Any(CanBuy);

    /// <summary>The player's coins are enough for something, even when the event is over.</summary>
    public bool HasTrade => Goods.Any(good => good is { Price: > 0, State: GoodState.OnSale } && good.Price <= Coins.CurrentAmount);

    /// <summary>What a handful of coins costs in gems.</summary>
    public int SwapPrice => Terms.SwapPrice;

    public int GiftsLeft => Plan.Gifts.Count - GiftsTaken;

    /// <summary>How many coins the next commercial brings, or the last one brought.</summary>
    public int NextGift => Plan.Gifts[Math.Min(GiftsTaken, Plan.Gifts.Count - 1)];

    /// <summary>There are coins for a commercial, and the player hasn't seen that yet.</summary>
    public bool HasNewGift => !_declined && UntilNextGift <= TimeSpan.Zero;

    public TimeSpan UntilNextGift => GiftsLeft > 0 ? _desk.Clock.GetLeft(Plan.LastGiftKey, BetweenGifts) : _desk.Clock.UntilMidnight;

    int GiftsTaken => _desk.Clock.IsNewDaySince(Plan.LastGiftKey) ? 0 : PrefsManager.GetInt(Plan.GiftsKey);

    ExchangeShelves Shelves => new(Plan.StockKey, Terms, Plan.LastLevel);

    /// <summary>The goods of the last run that has begun, even when it is over.</summary>
    RemoteLteSoftShopConfig Terms => _terms ??= Plan.ReadTerms(_desk.Remote, RunningEvents.DocumentsOf(Event.Definition));

    public bool CanBuy(ExchangeGood good) => IsOpen && !IsAway && good.State == GoodState.OnSale && good.Price <= Coins.CurrentAmount;

    /// <param name="from">Where the reward flies from.</param>
    /// <returns>Null when the player can't have it. Otherwise, the task ends with the reward's flight.</returns>
    public Task? Buy(string id, Node? from = null) => Find(id) is var (good, config) && CanBuy(good) ? Give(good.Reward, from, () =>
    {
        Shelves.Take(config);
        // A server's present may have nothing for a commercial.
        if (!_desk.Ads.IsFree(OneMore) && config.RewardForAd.Problem is null)
            _bought.Add(good.Id);
        if (good.Id == First && Terms.SoftShopConfigs.FirstOrDefault(other => IsReplaced(other.UniqueID)) is { } replaced)
            Shelves.Clear(replaced);
        Coins.Spend(good.Price);
        Report(good, good.Price > 0 && !_desk.Ads.IsFree(OneMore) ? $"{CurrencyStatsData.AllCurrencyStats[Plan.Coin].AnalyticsName}_{good.Price}" : "free");
    }) : null;

    /// <summary>Gives one more of something that is sold out, for a commercial.</summary>
    /// <inheritdoc cref="Buy"/>
    public Task? TakeOneMore(string id, Node? from = null) =>
        !IsAway && Find(id) is var (good, _) && good.State == GoodState.OneMore ? Give(good.Reward, from, () =>
        {
            _bought.Remove(id);
            Report(good, "ad");
        }) : null;

    /// <summary>The player leaves the salesman.</summary>
    public void Leave()
    {
        _bought.Clear();
        _declined = UntilNextGift <= TimeSpan.Zero;
    }

    /// <summary>Sells coins for gems.</summary>
    /// <inheritdoc cref="Buy"/>
    public Task? Swap(Node? from = null) => !IsOpen ? null : _desk.Stats.Get(RewardId.CurrencyGem).TryPay(
        SwapPrice, new("exchange", detail: Plan.Document) { Amount = Plan.Handful }, () => Give(Pay(Plan.Handful), from));

    /// <summary>Gives coins for a commercial.</summary>
    /// <inheritdoc cref="Buy"/>
    public Task? TakeGift(Node? from = null) => UntilNextGift > TimeSpan.Zero ? null : Give(Pay(NextGift), from, () =>
    {
        PrefsManager.SetInt(Plan.GiftsKey, GiftsTaken + 1);
        _desk.Clock.Begin(Plan.LastGiftKey);
    });

    /// <summary>
    /// The event is over: buys the dearest goods that the player's coins are enough for, again and again. Coins that were bought for money wait for
    /// the next run.
    /// </summary>
    /// <returns>The goods. The caller gives them to the player.</returns>
    public IReadOnlyList<Reward> TradeRest()
    {
        List<Reward> traded = [];
        PrefsManager.Together(() =>
        {
            while (traded.Count < MostTraded && Assortment.Where(CanTrade).MaxBy(good => good.Price) is { } best)
            {
                Shelves.Take(Find(best.Id)!.Value.Config);
                Coins.Spend(best.Price);
                traded.Add(best.Reward);
            }
        });
        return traded;

        bool CanTrade(ExchangeGood good) =>
            good is { Price: > 0, State: GoodState.OnSale } && good.Price <= Coins.CurrentAmount - _desk.Stats.CurrencyStats.GetBought(Plan.Coin);
    }

    Reward Pay(int coins) => new(Plan.Coin, RewardType.Currency, coins, Source);

    (ExchangeGood Good, PlacementConfigOptimized Config)? Find(string id) =>
        Terms.SoftShopConfigs.FirstOrDefault(good => good.UniqueID == id) is { } config ? (Describe(config, Shelves), config) : null;

    ExchangeGood Describe(PlacementConfigOptimized good, ExchangeShelves shelves)
    {
        var (old, stock, level) = (shelves.GetOld(good), shelves.GetNew(good), shelves.GetLevel(good));
        var isReached = level <= Level.CurrentValue;
        var left = old + (isReached ? Math.Max(0, stock) : 0);
        var state = left > 0 ? GoodState.OnSale : !isReached ? GoodState.Locked : _bought.Contains(good.UniqueID) ? GoodState.OneMore : GoodState.Gone;
        var reward = _desk.Ads.IsFree(OneMore) && good.RewardForBigBoss.Problem is null ? good.RewardForBigBoss : state == GoodState.OneMore ? good.RewardForAd : good.Reward;
        return new(good.UniqueID, reward.ToReward(Source).For(_desk.Collection), good.Price, left, Math.Max(good.AvailableAmount ?? 0, left), level, state);
    }

    static Type? MarkOf(RewardId currency) => CurrencyStatsData.AllCurrencyStats.GetValueOrDefault(currency)?.Mark;

    bool IsReplaced(string id) => id.Equals(Terms.TutorialReplaces, StringComparison.OrdinalIgnoreCase);

    /// <param name="price">What the player paid with, for the event log.</param>
    void Report(ExchangeGood good, string price) => Event.Report("shop_event_purchase",
        ("shop_type", Plan.Report), ("resource", $"{good.Reward.ID}_{good.Reward.Amount}"), ("resource_level", good.Level), ("currency", price));

    Task Give(Reward reward, Node? from, Action? pay = null)
    {
        var show = PrefsManager.Together(() =>
        {
            pay?.Invoke();
            return _desk.Rewards.ApplyRewardsSimultaneously([reward], _ => from);
        });
        _changed.OnNext(default);
        return show;
    }
}

/// <summary>The services that every exchange needs.</summary>
public sealed record ExchangeDesk(GameStats Stats, RewardService Rewards, MRemoteConfig Remote, FairClock Clock, MAds Ads, CollectionChoice Collection, Linker Level);
