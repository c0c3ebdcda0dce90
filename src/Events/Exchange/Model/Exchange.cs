using R3;

namespace Events;

/// <summary>
/// Where an event's own coins are spent. It remembers nothing but what is saved, so that a new run finds it as new; and nothing leaves it that
/// wasn't paid for.
/// </summary>
public sealed class Exchange
{
    /// <summary>For a commercial when something is sold out. Whoever needs to watch none gets better goods, too.</summary>
    internal static readonly RewardedPlacement OneMore = new("hybrid_rewardshop_levels", AdViewType.HybridEventShopRewardedLevels);

    /// <summary>What lessons lead to.</summary>
    internal const string First = "5b7b42b0-95ae-45e5-943f-e352aa38f7cc";

    static readonly RewardSource Source = new("exchange");
    static readonly TimeSpan BetweenGifts = TimeSpan.FromMinutes(5);

    /// <summary>Goods in a letter. Nobody digs for more.</summary>
    const int MostTraded = 100;

    readonly ExchangeDesk _desk;
    readonly Subject<Unit> _changed = new();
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

    /// <summary>The event is over, and whoever has coins left can spend them once more.</summary>
    public bool IsLastChance { get; set; }

    public bool IsOpen => IsLastChance || Event.State.CurrentValue == CalendarEventState.Active;

    /// <summary>A server has told him to leave his goods at home, for the whole run. What he has for money, gems and commercials is there all the same.</summary>
    public bool IsAway => _isAway ??= ExchangeRuns.IsAway(Event);

    /// <summary>Something else can be had now, or less than before.</summary>
    public Observable<Unit> Changed => Observable.Merge(_changed, Coins.Balance.AsUnitObservable(), Level.AsUnitObservable(), Event.State.AsUnitObservable());

    public IReadOnlyList<ExchangeGood> Goods => IsAway ? [] : Assortment;

    /// <summary>Also what he has left at home. When the event is over, coins buy that all the same.</summary>
    IReadOnlyList<ExchangeGood> Assortment
    {
        get
        {
            var shelves = Shelves;
            var goods = Terms.SoftShopConfigs.Select(good => Describe(good, shelves)).ToList();
            // It has the first one's place, until that is taken.
            if (goods.Exists(good => good is { Id: First, State: GoodState.OnSale }))
                goods.RemoveAll(good => IsReplaced(good.Id));
            return Terms.KeepConfigOrder ? goods : [.. goods.OrderBy(good => good.Price > 0).ThenBy(good => good.Price > 0 ? good.Price : good.Level).ThenBy(good => good.Level)];
        }
    }

    /// <summary>What is there for nothing, until it is taken.</summary>
    public ExchangeGood? Present => Goods.FirstOrDefault(good => good is { Price: 0, State: GoodState.OnSale });

    /// <summary>He has something that the player can pay for.</summary>
    public bool HasNews => Goods.Any(CanBuy);

    /// <summary>His coins are enough for something, also when the event is over.</summary>
    public bool HasTrade => Goods.Any(good => good is { Price: > 0, State: GoodState.OnSale } && good.Price <= Coins.CurrentAmount);

    /// <summary>Gems for a handful of coins.</summary>
    public int SwapPrice => Terms.SwapPrice;

    public int GiftsLeft => Plan.Gifts.Count - GiftsTaken;

    /// <summary>How many coins the next commercial brings, or the last one brought.</summary>
    public int NextGift => Plan.Gifts[Math.Min(GiftsTaken, Plan.Gifts.Count - 1)];

    public TimeSpan UntilNextGift => GiftsLeft > 0 ? _desk.Clock.GetLeft(Plan.LastGiftKey, BetweenGifts) : _desk.Clock.UntilMidnight;

    int GiftsTaken => _desk.Clock.IsNewDaySince(Plan.LastGiftKey) ? 0 : PrefsManager.GetInt(Plan.GiftsKey);

    ExchangeShelves Shelves => new(Plan.StockKey, Terms, Plan.LastLevel);

    /// <summary>Of the last run that has begun, also when it is over.</summary>
    RemoteLteSoftShopConfig Terms => _terms ??= Plan.ReadTerms(_desk.Remote, RunningEvents.DocumentsOf(Event.Definition));

    public bool CanBuy(ExchangeGood good) => IsOpen && !IsAway && good.State == GoodState.OnSale && good.Price <= Coins.CurrentAmount;

    /// <param name="from">Where it flies from.</param>
    /// <returns>Null when the player can't have it. Ends with the show.</returns>
    public Task? Buy(string id, Node? from = null) => Find(id) is var (good, config) && CanBuy(good) ? Give(good.Reward, from, () =>
    {
        Shelves.Take(config, hasOneMore: !_desk.Ads.IsFree(OneMore));
        if (good.Id == First && Terms.SoftShopConfigs.FirstOrDefault(other => IsReplaced(other.UniqueID)) is { } replaced)
            Shelves.Take(replaced);
        Coins.Spend(good.Price);
        Report(good, good.Price > 0 ? $"{CurrencyStatsData.AllCurrencyStats[Plan.Coin].AnalyticsName}_{good.Price}" : "free");
    }) : null;

    /// <summary>The one that is there for a commercial when a good is sold out.</summary>
    /// <inheritdoc cref="Buy"/>
    public Task? TakeOneMore(string id, Node? from = null) =>
        !IsAway && Find(id) is var (good, config) && good.State == GoodState.OneMore ? Give(good.Reward, from, () =>
        {
            Shelves.Take(config);
            Report(good, "ad");
        }) : null;

    /// <summary>Coins for gems.</summary>
    /// <inheritdoc cref="Buy"/>
    public Task? Swap(Node? from = null)
    {
        var gems = _desk.Stats.Get(RewardId.CurrencyGem);
        return IsOpen && gems.CurrentAmount >= SwapPrice
            ? Give(Pay(Plan.Handful), from, () => gems.Spend(SwapPrice, "exchange", "exchange", Plan.Document, Plan.Handful))
            : null;
    }

    /// <summary>Coins for a commercial.</summary>
    /// <inheritdoc cref="Buy"/>
    public Task? TakeGift(Node? from = null) => UntilNextGift > TimeSpan.Zero ? null : Give(Pay(NextGift), from, () =>
    {
        PrefsManager.SetInt(Plan.GiftsKey, GiftsTaken + 1);
        _desk.Clock.Begin(Plan.LastGiftKey);
    });

    /// <summary>The event is over: all that is enough for a trade is traded, the dearest goods first. Coins that were bought wait for the next run.</summary>
    /// <returns>What it has brought. The caller gives it.</returns>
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
        var state = left > 0 ? GoodState.OnSale : !isReached ? GoodState.Locked : stock == 0 && good.Price > 0 ? GoodState.OneMore : GoodState.Gone;
        var reward = _desk.Ads.IsFree(OneMore) && good.RewardForBigBoss.Problem is null ? good.RewardForBigBoss : state == GoodState.OneMore ? good.RewardForAd : good.Reward;
        return new(good.UniqueID, reward.ToReward(Source).For(_desk.Collection), good.Price, left, Math.Max(good.AvailableAmount ?? 0, left), level, state);
    }

    bool IsReplaced(string id) => id.Equals(Terms.TutorialReplaces, StringComparison.OrdinalIgnoreCase);

    /// <param name="price">What he paid with.</param>
    void Report(ExchangeGood good, string price) => Event.Report("shop_event_purchase",
        ("shop_type", Plan.Report), ("resource", $"{good.Reward.ID}_{good.Reward.Amount}"), ("resource_level", good.Level), ("currency", price));

    Task Give(Reward reward, Node? from, Action pay)
    {
        var show = Task.CompletedTask;
        PrefsManager.Together(() =>
        {
            pay();
            show = _desk.Rewards.ApplyRewardsSimultaneously([reward], _ => from);
        });
        _changed.OnNext(default);
        return show;
    }
}

/// <summary>What every exchange needs.</summary>
public sealed record ExchangeDesk(GameStats Stats, RewardService Rewards, MRemoteConfig Remote, FairClock Clock, MAds Ads, CollectionChoice Collection, Linker Level);
