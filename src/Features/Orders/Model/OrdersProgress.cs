using R3;

namespace Features;

/// <summary>
/// The player's orders: some to choose from, then the one that he brews in stages. A stage that has its reagents follows the one
/// before by itself, also while the game is closed.
/// </summary>
public sealed partial class OrdersProgress(
    FuelOrdersBalanceProvider balance, OrdersStorage storage, OrdersCollection collection, OrderRewards orderRewards, RewardPresenter presenter,
    LevelQuestChapters quests, GameStats stats, QuestEvents events, MAnalytics analytics, ClocksService clocks, FairClock time, Runtime game, RewardService rewards,
    Linker level)
{
    /// <summary>A longer pause between two seconds of play means that the player was away.</summary>
    static readonly TimeSpan Away = TimeSpan.FromSeconds(5);

    readonly PlayerOrdersSave _save = Load(balance, rewards);
    readonly Subject<Unit> _changed = new();

    /// <summary>The player's own number is that of the next level already while the rewards for this one are shown.</summary>
    readonly int _level = stats.OverallLevelNumber;

    /// <summary>There are other orders, or the one in the making has come further. Time alone changes nothing.</summary>
    public Observable<Unit> Changed => _changed;

    /// <summary>Null while the player has the choice.</summary>
    public CurrentOrderState? Current => _save.CurrentOrder;

    /// <summary>Of the order in the making.</summary>
    public OrderRecipe? Recipe => Current is { } order ? balance.GetRecipe(order.RecipeId) : null;

    /// <summary>Of the stage that is being brewed; 0 when there is none.</summary>
    public double SecondsLeft => Current is { State: OrderState.InProgress } order ? Math.Max(0, (StageEnd(order) - time.Now).TotalSeconds) : 0;

    /// <summary>"2/3": the stage that is being brewed, or the last one that is over.</summary>
    public string StepText =>
        Current is { } order ? $"{Math.Max(1, order.CurrentStage + (order.State == OrderState.InProgress ? 1 : 0))}/{Recipe!.Stages.Count}" : "";

    /// <summary>What the next stage waits for.</summary>
    public IReadOnlyList<FuelOrdersItemAmount> Missing =>
        Current is { State: OrderState.WaitingStart } order ? storage.GetMissing(Recipe!, order.CurrentStage) : [];

    public int SkipPrice => balance.GetStageSkipPriceGems(SecondsLeft);
    public int MissingPrice => balance.GetMissingReagentsPriceGems(Missing);

    /// <summary>What is in the vessels, and would be lost with the order.</summary>
    public IReadOnlyList<FuelOrdersItemAmount> Spent => Recipe?.GetReagents(0, Current!.AutoBuildUntil) ?? [];

    /// <summary>The player has yet to accept his first order.</summary>
    public bool IsNew => _save.TotalOrdersAccepted == 0;

    /// <summary>No reagents have ever been put into the vessels.</summary>
    public bool IsUnbegun => IsNew || Current is { Number: 1, AutoBuildUntil: 0 };

    /// <summary>No order has ever paid anything.</summary>
    public bool IsUnpaid => _save.TotalOrdersCompleted == 0;

    /// <summary>The first stage is over, and the order can still be given up.</summary>
    public bool CanCancel => Current is { State: not OrderState.Completed, CurrentStage: > 0 };

    /// <summary>Something can be taken, begun or chosen now.</summary>
    public bool NeedsPlayer => Current switch
    {
        null or { State: OrderState.Completed } => true,
        { State: OrderState.WaitingStart } => Missing.Count == 0,
        _ => false,
    };

    public void OnAwake()
    {
        if (Current is null && _save.AvailableOrders.Count == 0)
            GenerateNewOrders();
        Tick(OrderStageStartReason.offline);
        if (Current is { State: OrderState.Completed } done)
            events.OnOrderFinished(done.Number);
        Save();

        var last = time.Now;
        level.Own(clocks.Seconds.Subscribe(_ =>
        {
            var now = time.Now;
            Tick(now - last > Away ? OrderStageStartReason.offline : OrderStageStartReason.auto);
            last = now;
        }));
    }

    /// <summary>What an order pays. Its recipe may have become better since it was accepted.</summary>
    public IReadOnlyList<Reward> GetRewards(CurrentOrderState order) => GetRewards(order, order.MoneyRewardLevel == _level ? order.MoneyRewardAmount : 0);

    public IReadOnlyList<Reward> GetRewards(AvailableOrderState offer) =>
        orderRewards.Get(offer.RecipeId, offer.Rewards, collection.GetScale(balance.GetRecipe(offer.RecipeId)!));

    /// <summary>Begins the next stage, and puts in what the shelf has for those after it. False while something is missing.</summary>
    public bool StartOrderProcessing()
    {
        if (Current is not { State: OrderState.WaitingStart } order || Missing.Count > 0)
            return false;
        PrefsManager.Together(() =>
        {
            order.AutoBuildUntil = storage.GetAutoBuildStage(Recipe!, order.CurrentStage);
            storage.Take(Recipe!, order.CurrentStage, order.AutoBuildUntil);
            Begin(order, time.Now, OrderStageStartReason.manual);
            Save();
        });
        return true;
    }

    /// <summary>Buys what the next stage lacks, and begins it.</summary>
    public bool BuyMissing()
    {
        var missing = Missing;
        return missing.Count > 0 && TryPay(MissingPrice, "missing_reagents_orders", "ingredient_purchase", () =>
        {
            foreach (var (item, amount) in missing)
                storage.Add(item, amount, new("missing_ingredient_popup"));
        }) && StartOrderProcessing();
    }

    /// <summary>Finishes the stage for gems.</summary>
    public bool SkipOrderStage()
    {
        if (Current is not { State: OrderState.InProgress } order)
            return false;
        return TryPay(SkipPrice, "order_time_skip", "timer_skip", () =>
        {
            Tell("stage_timer_skipped", order.CurrentStage + 1);
            Finish(order, time.Now, OrderStageStartReason.gem_skip);
        });
    }

    /// <summary>A commercial makes the stage shorter.</summary>
    public bool TryApplyAdTimeCut()
    {
        if (!CanCutTime)
            return false;
        Tell("stage_timer_skipped_rv", Current!.CurrentStage + 1);
        _save.TimerCutsUsedToday++;
        Current.StageBegan -= TimeSpan.FromMinutes(balance.Data.Ads.RvCutMinutes).Ticks;
        // Minutes beyond the end of the stage aren't taken off the next one.
        if (StageEnd(Current) <= time.Now)
            Finish(Current, time.Now, OrderStageStartReason.ad_skip);
        Save();
        return true;
    }

    /// <summary>The minutes that a commercial cuts off: no more than are left.</summary>
    public int MinutesForCommercial => (int)Math.Min(balance.Data.Ads.RvCutMinutes, Math.Ceiling(SecondsLeft / 60));

    public bool CanCutTime =>
        Current is { State: OrderState.InProgress } && balance.Data.Ads.RvCutMinutes > 0 && IsWithin(balance.Data.Ads.TimerCutDailyLimit, _save.TimerCutsUsedToday);

    /// <summary>Gives the order up, with what is in the vessels.</summary>
    public bool CancelCurrentOrder()
    {
        if (!CanCancel)
            return false;
        Tell("order_cancelled", Current!.CurrentStage + 1, Spent.Sum(lost => lost.Amount));
        GenerateNewOrders();
        Save();
        return true;
    }

    /// <summary>The order's pay is the player's from this call on. The task ends when he has seen it.</summary>
    public Task ClaimOrderRewards()
    {
        if (Current is not { State: OrderState.Completed } order)
            return Task.CompletedTask;
        return PrefsManager.Together(() =>
        {
            var pay = GetRewards(order);
            _save.TotalOrdersCompleted++;
            Tell("reward_collected", Recipe!.Stages.Count);
            events.OnOrderPaid();
            GenerateNewOrders();
            Save();
            return presenter.Show("orders_paid", pay, order.RecipeId);
        });
    }

    static PlayerOrdersSave Load(FuelOrdersBalanceProvider balance, RewardService rewards)
    {
        var save = PrefsManager.GetRecord<PlayerOrdersSave>(OrdersKeys.FuelOrdersProgressSave);
        // A newer document may have dropped a recipe.
        if (save.CurrentOrder is { } order && balance.GetRecipe(order.RecipeId) is null)
            PrefsManager.Together(() =>
            {
                // A player who had begun is paid as if he had finished: it isn't his fault.
                if (order.AutoBuildUntil > 0)
                    rewards.Promise(order.Pay);
                save.CurrentOrder = null;
                PrefsManager.SetRecord(OrdersKeys.FuelOrdersProgressSave, save);
            });
        if (save.AvailableOrders.Exists(offer => balance.GetRecipe(offer.RecipeId) is null))
            save.AvailableOrders.Clear();
        // Callers have no names in saves of earlier versions.
        HashSet<string> names = [];
        if (save.CurrentOrder is { RequesterName: "" } accepted)
            accepted.RequesterName = CallerNames.Draw(accepted.Requester, names);
        foreach (var caller in save.AvailableOrders.Where(caller => caller.RequesterName.Length == 0))
            caller.RequesterName = CallerNames.Draw(caller.Requester, names);
        return save;
    }

    /// <summary>For the debug menu.</summary>
    internal void FinishStage()
    {
        if (Current is { State: OrderState.InProgress } order)
            Finish(order, time.Now, OrderStageStartReason.manual);
    }

    /// <summary>All stages that are over have ended, each when the next one began.</summary>
    internal void Tick(OrderStageStartReason reason)
    {
        if (Current is not { State: OrderState.InProgress } order)
            return;
        order.StageBegan = time.Correct(order.StageBegan).Ticks;
        while (order.State == OrderState.InProgress && StageEnd(order) is var end && end < time.Now)
            Finish(order, end, reason);
    }

    DateTime StageEnd(CurrentOrderState order) =>
        new DateTime(order.StageBegan, DateTimeKind.Utc).AddSeconds(Recipe!.Stages[order.CurrentStage].TimeSeconds);

    void Finish(CurrentOrderState order, DateTime end, OrderStageStartReason reason)
    {
        order.CurrentStage++;
        if (order.CurrentStage < order.AutoBuildUntil)
            Begin(order, end, reason);
        else if (order.CurrentStage < Recipe!.Stages.Count)
            order.State = OrderState.WaitingStart;
        else
        {
            order.State = OrderState.Completed;
            order.MoneyRewardAmount = GetRewards(order, money: 0).FirstOrDefault(reward => reward.Type.IsMoney)?.GetAmount().GetValue() ?? 0;
        }
        Save();
        if (order.State == OrderState.Completed)
            events.OnOrderFinished(order.Number);
    }

    void Begin(CurrentOrderState order, DateTime now, OrderStageStartReason reason)
    {
        (order.State, order.StageBegan) = (OrderState.InProgress, now.Ticks);
        Tell("stage_started", order.CurrentStage + 1, startType: $"{reason}");
    }

    /// <summary>Price and goods reach the disk together.</summary>
    bool TryPay(int price, string cause, string detail, Action buy)
    {
        var gems = stats.Get(RewardId.CurrencyGem);
        if (gems.CurrentAmount < price)
            return false;
        PrefsManager.Together(() =>
        {
            buy();
            gems.Spend(price, new(cause, "fuel_order", detail) { Amount = 0 });
        });
        return true;
    }

    internal void Tell(string action, int stage, int? count = null, string startType = "none", string? recipeId = null) => analytics.Send("fuel_order_interaction",
        ("action_type", action), ("stage_number", stage), ("recipe_id", recipeId ?? Current?.RecipeId ?? ""), ("orders_completed", _save.TotalOrdersCompleted),
        ("level", Recipe is { } recipe ? collection.GetLevel(recipe) : 0), ("count", count ?? _save.OfferRerollCount), ("start_type", startType));

    IReadOnlyList<Reward> GetRewards(CurrentOrderState order, double money) =>
        orderRewards.Get(order.RecipeId, order.Rewards, new(order.RewardMultiplier, order.TokenMultiplier > 0 ? order.TokenMultiplier : order.RewardMultiplier), money);

    void Save()
    {
        if (Current is { } order)
            order.Pay = [.. GetRewards(order, money: 0)];
        PrefsManager.SetRecord(OrdersKeys.FuelOrdersProgressSave, _save);
        _changed.OnNext(default);
    }

    sealed class PlayerOrdersSave
    {
        public CurrentOrderState? CurrentOrder;
        public List<AvailableOrderState> AvailableOrders = [];
        public int TotalOrdersCompleted, TotalOrdersAccepted;

        /// <summary>The set in which each recipe was offered last.</summary>
        public Dictionary<string, int> OfferHistory = [];
        public int OfferGeneration, OfferRerollCount;

        /// <summary>The run of an event that was advertised last.</summary>
        public int ShowcaseEvtId;

        /// <summary>The day in ticks, and how often commercials were used on it.</summary>
        public long AdLimitsDay;
        public int RerollsUsedToday, TimerCutsUsedToday;
    }
}
