using R3;

namespace Features;

public enum MiniOrdersState
{
    Locked,

    /// <summary>Companies wait at the gates.</summary>
    Ready,

    /// <summary>A convoy is on its way.</summary>
    Active,

    /// <summary>Nobody wants in for a while.</summary>
    Cooldown,
}

/// <summary>Mini orders: a company pays at once, and sends a convoy. When its last car is served, the gates stay shut for some minutes.</summary>
public sealed class MiniOrdersService(
    FeatureGates gates, MRemoteConfig remote, MiniOrdersBalanceData numbers, MiniOrdersGenerator generator, RewardService rewards, GameStats stats, MLevelStats levelStats,
    ILevelFacts facts, FairClock time, ClocksService clocks, MAnalytics analytics, Linker level)
{
    const int On = 1, Off = 2;

    readonly ReactiveProperty<MiniOrdersState> _state = new();
    readonly ReactiveProperty<int> _servedCars = new();
    readonly ICountdownTimer _poolAge = level.Own(clocks.CreateGameTime(GameClockId.FairUtc));
    bool _isOffered;

    public ReadOnlyReactiveProperty<MiniOrdersState> State => _state;

    /// <summary>How many cars were served of the convoy that is on its way.</summary>
    public ReadOnlyReactiveProperty<int> ServedCars => _servedCars;
    public MiniOrder? ActiveOrder { get; private set; }

    /// <summary>Who stands at the gates, from left to right.</summary>
    public IReadOnlyList<MiniOrder> Pool { get; private set; } = [];

    /// <summary>The gates only wait for the level's first business. <see cref="WhenTheyBegin"/> says what level it needs.</summary>
    public bool AreAhead => _state.Value == MiniOrdersState.Locked && _isOffered && stats.LevelNumber > 0 && NeededLevel is not null;

    public string WhenTheyBegin => "opens_with_business".Localized(NeededLevel, $"{facts.Stations[0].Type}".Localized());

    public FeatureGate Gate => gates.Of("mini-orders");
    public TimeSpan CooldownLeft => time.GetLeft(MiniOrdersKeys.MiniOrdersCooldownBegin, TimeSpan.FromSeconds(numbers.OrderCooldownSeconds));

    /// <summary>Pauses that were cut short since the last special deal.</summary>
    public int CooldownSkips
    {
        get => PrefsManager.GetInt(MiniOrdersKeys.MiniOrdersCooldownSkips);
        private set => PrefsManager.SetInt(MiniOrdersKeys.MiniOrdersCooldownSkips, value);
    }

    /// <summary>The player has turned all companies away. Such a pause can't be skipped for nothing, or he could do that all day.</summary>
    public bool WereRejected
    {
        get => PrefsManager.GetBool(MiniOrdersKeys.MiniOrdersRejected);
        private set => PrefsManager.SetBool(MiniOrdersKeys.MiniOrdersRejected, value);
    }

    bool IsSpecialDealDue
    {
        get => PrefsManager.GetBool(MiniOrdersKeys.MiniOrdersSpecialDealPending);
        set => PrefsManager.SetBool(MiniOrdersKeys.MiniOrdersSpecialDealPending, value);
    }

    int PoolsUntilVip
    {
        get => PrefsManager.GetInt(MiniOrdersKeys.MiniOrdersPoolsUntilVip);
        set => PrefsManager.SetInt(MiniOrdersKeys.MiniOrdersPoolsUntilVip, value);
    }

    public void OnAwake()
    {
        _isOffered = IsOffered();
        if (!_isOffered)
            return;
        if (PrefsManager.GetInt(MiniOrdersKeys.MiniOrdersLevelNumber) != stats.LevelNumber)
            PrefsManager.Together(() =>
            {
                Save(null);
                PrefsManager.DeleteKey(MiniOrdersKeys.MiniOrdersCooldownBegin);
                PrefsManager.SetInt(MiniOrdersKeys.MiniOrdersLevelNumber, stats.LevelNumber);
            });
        level.Own(clocks.Seconds.AsUnitObservable().Prepend(Unit.Default).Subscribe(_ => Tick()));
    }

    /// <summary>The player looks at the gates. Companies that have stood there for long enough leave, and others come.</summary>
    public void Look()
    {
        if (_state.Value != MiniOrdersState.Ready || _poolAge.IsActive)
            return;
        PrefsManager.Together(() =>
        {
            var special = MiniOrderType.SpecialDeal;
            if (!IsSpecialDealDue)
            {
                PoolsUntilVip--;
                special = PoolsUntilVip <= 0 ? MiniOrderType.Vip : MiniOrderType.Standard;
                if (special == MiniOrderType.Vip)
                    PoolsUntilVip = Runtime.Current.Random.Range(numbers.VipPoolPeriodMin, numbers.VipPoolPeriodMax + 1);
            }
            Pool = generator.Draw(special);
        });
        _poolAge.Start(TimeSpan.FromSeconds(numbers.PoolRefreshSeconds));
    }

    /// <summary>Opens a gate. The pay is the player's at once, whatever becomes of the convoy.</summary>
    /// <param name="isDoubled">The player has watched a commercial for it.</param>
    /// <param name="from">Where the pay flies from.</param>
    public bool Accept(MiniOrder order, bool isDoubled = false, Node? from = null)
    {
        if (_state.Value != MiniOrdersState.Ready || !Pool.Contains(order))
            return false;
        PrefsManager.Together(() =>
        {
            Save(order);
            Pool = [];
            rewards.ApplyRewardsSimultaneously([order.GetReward(isDoubled ? numbers.AdRewardMultiplier : 1)], _ => from, waitSimultaneously: false, sourceType: order.Type switch
            {
                MiniOrderType.Vip => "vip",
                MiniOrderType.SpecialDeal => "special",
                _ => "common",
            }).Detach();
        });
        Tell(order.Type switch
        {
            MiniOrderType.Vip => "vip_order",
            MiniOrderType.SpecialDeal => "special_order",
            _ => isDoubled ? "common_order_x2" : "common_order",
        });
        _state.Value = MiniOrdersState.Active;
        return true;
    }

    /// <summary>Turns all waiting companies away.</summary>
    public void Reject()
    {
        if (_state.Value != MiniOrdersState.Ready)
            return;
        Tell("reject");
        Rest(isRejected: true);
    }

    /// <summary>A car of the convoy leaves its business.</summary>
    public void ReportCarServed()
    {
        if (ActiveOrder is not { } order)
            return;
        if (_servedCars.Value + 1 >= order.CarCount)
        {
            Rest();
            return;
        }
        PrefsManager.SetInt(MiniOrdersKeys.MiniOrdersServedCars, _servedCars.Value + 1);
        _servedCars.Value++;
    }

    /// <summary>Ends the pause: the player has watched a commercial for it.</summary>
    public void SkipCooldown()
    {
        if (_state.Value != MiniOrdersState.Cooldown)
            return;
        PrefsManager.Together(() =>
        {
            if (CooldownLeft > TimeSpan.Zero)
                IsSpecialDealDue |= ++CooldownSkips >= numbers.SpecialDealSkipCounter;
            GetReady();
        });
    }

    /// <summary>False without enough gems. A pause that is over costs none.</summary>
    public bool BuyCooldown()
    {
        if (CooldownLeft > TimeSpan.Zero && numbers.SkipPriceGems > 0)
            return stats.Get(RewardId.CurrencyGem).TryPay(numbers.SkipPriceGems, new("mini_order_cooldown_skip", "mini_order", "cooldown_skip"), SkipCooldown);
        SkipCooldown();
        return true;
    }

    /// <summary>The player has been at the gates.</summary>
    public bool WereVisited => PrefsManager.HasKey(MiniOrdersKeys.MiniOrdersLastWindowOpen);

    /// <summary>Notes the visit in the log of events.</summary>
    public void OnWindowOpened()
    {
        Tell("window_opened");
        time.Begin(MiniOrdersKeys.MiniOrdersLastWindowOpen);
    }

    /// <summary>Whether there are mini orders on the level for which that was decided last.</summary>
    internal static bool WereOffered => PrefsManager.GetInt(MiniOrdersKeys.MiniOrdersFeatureVariant) == On;

    /// <summary>Whether there are mini orders on this level. Decided once for each, so that no convoy gets lost on its way.</summary>
    bool IsOffered()
    {
        if (PrefsManager.GetInt(MiniOrdersKeys.MiniOrdersVariantLevel) != stats.LevelNumber + 1)
            PrefsManager.Together(() =>
            {
                PrefsManager.SetInt(MiniOrdersKeys.MiniOrdersFeatureVariant, remote.GetBooleanValue("mini_orders") ? On : Off);
                PrefsManager.SetInt(MiniOrdersKeys.MiniOrdersVariantLevel, stats.LevelNumber + 1);
            });
        return WereOffered;
    }

    internal void Tick()
    {
        if (_state.Value == MiniOrdersState.Locked && CanBegin())
            Begin();
        else if (_state.Value == MiniOrdersState.Cooldown && CooldownLeft == TimeSpan.Zero)
            GetReady();
    }

    /// <summary>How far the level's first business has to be. Null: no companies come to this level yet.</summary>
    int? NeededLevel =>
        numbers.HasBeginning ? numbers.GetStationLevel(stats.LevelNumber)
        : !Gate.IsOpen ? null
        : Gate.Opening?.Level == stats.LevelNumber ? 0 : MiniOrdersBalanceData.LaterStationLevel;

    bool CanBegin() => levelStats.Stats.GetStat(facts.Stations[0]).UpgradedLevelNumber.Value >= NeededLevel && generator.Staffed.Any();

    void Begin()
    {
        Gate.Open();
        if (PoolsUntilVip < 1)
            PoolsUntilVip = Runtime.Current.Random.Range(numbers.VipPoolPeriodMin, numbers.VipPoolPeriodMax + 1);
        var saved = PrefsManager.GetRecord<MiniOrder>(PrefKeys.MiniOrdersActiveOrder);
        if (saved.CarCount > 0)
        {
            (ActiveOrder, _servedCars.Value) = (saved, PrefsManager.GetInt(MiniOrdersKeys.MiniOrdersServedCars));
            _state.Value = MiniOrdersState.Active;
        }
        else if (CooldownLeft > TimeSpan.Zero)
            _state.Value = MiniOrdersState.Cooldown;
        else
            GetReady();
    }

    void GetReady()
    {
        PrefsManager.DeleteKey(MiniOrdersKeys.MiniOrdersCooldownBegin);
        Pool = [];
        _poolAge.Stop();
        _state.Value = MiniOrdersState.Ready;
    }

    /// <summary>Shuts the gates for a while.</summary>
    void Rest(bool isRejected = false)
    {
        PrefsManager.Together(() =>
        {
            Save(null);
            WereRejected = isRejected;
            if (IsSpecialDealDue)
                (IsSpecialDealDue, CooldownSkips) = (false, 0);
            time.Begin(MiniOrdersKeys.MiniOrdersCooldownBegin);
        });
        Pool = [];
        _state.Value = MiniOrdersState.Cooldown;
    }

    void Save(MiniOrder? order)
    {
        (ActiveOrder, _servedCars.Value) = (order, 0);
        PrefsManager.SetInt(MiniOrdersKeys.MiniOrdersServedCars, 0);
        if (order is null)
            PrefsManager.DeleteKey(PrefKeys.MiniOrdersActiveOrder);
        else
            PrefsManager.SetRecord(PrefKeys.MiniOrdersActiveOrder, order);
    }

    void Tell(string action) => analytics.Send("mini_order_interaction", ("action_type", action),
        ("time_from_opening", time.GetBegin(MiniOrdersKeys.MiniOrdersLastWindowOpen) is { } opened ? (time.Now - opened).TotalSeconds : 0));
}
