using Shared;
using Engine;
using Features;
using Game;
using Offers;

namespace Robot;

/// <summary>
/// <c>claims [NAME]</c>: takes and buys what the features have, one thing after the other, and notes every state in which the save is
/// meanwhile. A game that is killed there must start with all of it or with nothing: never with the price and no goods, nor with the
/// goods and no note that they were taken.
/// </summary>
public static class ClaimDrill
{
    const int Level = 6, Businesses = 2, BusinessLevel = 12, Fortune = 5000;

    /// <summary>Seconds until all that flies has landed.</summary>
    const double Landing = 4;

    /// <summary>All things that can be taken or bought: what has to happen before, and how each is taken.</summary>
    public static readonly IReadOnlyDictionary<string, (Action<Scope> Prepare, Action<Scope> Take)> Claims = new Dictionary<string, (Action<Scope>, Action<Scope>)>
    {
        ["free gems"] = (_ => { }, level => level.Get<FreeGems>().Take(From(level))),
        ["bourbon drop"] = (_ => { }, level => level.Get<BourbonGift>().Take(From(level)).Detach()),
        ["day of a pass"] = (level => Give(level, new(RewardId.GemPassWeek, RewardType.GemPass, 1)),
            level => level.Get<DailyPasses>().GemWeek.Claim(level.Get<RewardService>(), From(level)).Detach()),
        ["first exit of the endless road"] = (level => Open(level, "endless_offer"), level => Offer(level, "endless_offer").TakeGift(From(level)).Detach()),
        ["last key of the box"] = (level => Open(level, "box_offer", steps: 2), level => Buy(level, Offer(level, "box_offer").Deals.Single()).Detach()),
        ["what is in the box"] = (level => Open(level, "box_offer", steps: 3), level => Offer(level, "box_offer").TakeGift(From(level)).Detach()),
        ["profit booster"] = (level => Give(level, new(RewardIdHelper.OfferMultipliers[OfferMultiplierType.x3_20], RewardType.MoneyBooster, 1)),
            level => level.Get<ShopOfferController>().ActivateOffer(OfferMultiplierType.x3_20)),
        ["gem booster"] = (level => Give(level, new(RewardId.GemBooster, RewardType.GemBooster, 1)), level => level.Get<GemBooster>().TryActivate()),
        ["commercial for hammers"] = (_ => { }, level => level.Get<ScaleRewardService>().Pay(ScaleRewardsConfig.Hammers, From(level))),
        ["chest"] = (_ => { }, level => level.Get<RewardService>().ApplyReward(new(RewardId.ChestRare, RewardType.Chest, 1, RewardSource.HardCurrency)).Detach()),
        ["quest"] = (level => level.Get<LevelQuestPresenter>().ShownQuests[0].ForceComplete(), level =>
        {
            var quests = level.Get<LevelQuestPresenter>();
            quests.Claim(quests.ShownQuests[0]);
        }),
        ["manager's level"] = (level => Give(level, new(RewardId.ManagerRareRefuel, RewardType.Manager, 20)), level =>
            level.Get<ManagerUpgrades>().TryUpgrade(level.Get<MManagersInventory>().Cards[0])),
        ["upgrade of the level"] = (_ => { }, level =>
        {
            var upgrades = level.Get<MLevelUpgrades>();
            upgrades.TryBuy(upgrades.UncompletedUpgrades.First(upgrades.CanBuy));
        }),
        ["ten cards"] = (_ => { }, level => level.Get<VaultBuffsService>().Buy(VaultPack.Ten)),
        ["card's level"] = (level => level.Get<VaultBuffsService>().Give([.. Enumerable.Repeat(level.Get<VaultBuffsService>().Cards[0], 20)], RewardSource.Free),
            level => level.Get<VaultBuffsService>().Upgrade(level.Get<VaultBuffsService>().Cards[0])),
        ["cellar's shelf"] = (_ => { }, level => level.Get<OrdersStorage>().TryUpgrade()),
        ["fuel order"] = (level => level.Get<OrdersProgress>().SelectOrder(0), Brew),
        ["pay for an order"] = (level =>
        {
            level.Get<OrdersProgress>().SelectOrder(0);
            Brew(level);
        }, level => level.Get<OrdersProgress>().ClaimOrderRewards().Detach()),
        ["mini order"] = (level => level.Get<MiniOrdersService>().Gate.Open(), level =>
        {
            var orders = level.Get<MiniOrdersService>();
            orders.Look();
            orders.Accept(orders.Pool[0], isDoubled: true, From(level));
        }),
        ["next level"] = (_ => { }, level => level.Get<LevelUpService>().LevelUp()),
    };

    public static int Report(string[] names)
    {
        var faults = 0;
        foreach (var name in names is [] ? Claims.Keys : names)
        {
            var (states, found) = Run(name);
            Console.WriteLine($"{name}: {states} states, {found.Count} faults");
            foreach (var fault in found)
                Console.Error.WriteLine("  " + fault);
            faults += found.Count;
        }
        return faults == 0 ? 0 : 1;
    }

    /// <returns>How many states of the save were tried, and what was wrong with them.</returns>
    public static (int States, IReadOnlyList<string> Faults) Run(string name)
    {
        var states = Record(Claims[name]);
        var (nothing, all) = (Resume(states[0]), Resume(states[^1]));
        // Things that time alone changes aren't compared.
        var later = Resume(Record((Claims[name].Prepare, _ => { }))[^1]);
        var news = all.Keys.Union(nothing.Keys).Where(key => Of(nothing, key) != Of(all, key) && Of(nothing, key) == Of(later, key)).ToArray();
        if (news is [])
            return (states.Count, ["it changes nothing"]);
        return (states.Count, [.. states.Skip(1).SkipLast(1).Select(Resume).Select(Judge).OfType<string>()]);

        string? Judge(IReadOnlyDictionary<string, object> found)
        {
            var (missing, wrong) = (news.Where(key => Of(found, key) == Of(nothing, key)).ToArray(), news.Where(key => Of(found, key) != Of(nothing, key) && Of(found, key) != Of(all, key)).ToArray());
            return missing.Length == news.Length || missing.Length + wrong.Length == 0 ? null
                : $"only a part is there: {string.Join(", ", news.Except(missing).Except(wrong))}, not {string.Join(", ", missing)}"
                    + string.Concat(wrong.Select(key => $"\n    {key} is {Of(found, key)}, and not {Of(all, key)}"));
        }

        static string Of(IReadOnlyDictionary<string, object> save, string key) => $"{save.GetValueOrDefault(key)}";
    }

    static List<IReadOnlyDictionary<string, object>> Record((Action<Scope> Prepare, Action<Scope> Take) claim)
    {
        var disk = new CrashingDisk(new Dictionary<string, object> { [PrefKeys.LevelNumber] = Level, [PrefKeys.NewCardsShownLevel] = Level });
        using var game = Start(disk);
        var level = game.Level!;
        foreach (var currency in CurrencyStatsData.AllCurrencyStats.Keys)
            level.Get<GameStats>().Get(currency).Add(Fortune);
        var stats = level.Get<MLevelStats>().Stats;
        stats.AddMoney(1e9.AsSafeDouble());
        foreach (var business in level.Get<ICurrentLevel>().Level.Node.All<BuildingComponent>().Take(Businesses).ToArray())
        {
            stats.SetStationLevel(business.Station, BusinessLevel);
            stats.AddEmployee(business.Station, 0);
        }
        claim.Prepare(level);
        game.Play(Landing);
        PrefsManager.ForceSave();
        disk.States.RemoveRange(0, disk.States.Count - 1);
        // Saves in every frame in which anything changes, as each could be the last.
        using var saving = game.Runtime.Loop.On(Phase.EndOfFrame, () =>
        {
            if (disk.HasChanges)
                PrefsManager.ForceSave();
        }, nameof(ClaimDrill));
        claim.Take(level);
        game.Play(Landing);
        PrefsManager.ForceSave();
        return disk.States;
    }

    /// <summary>Starts the game with a save, and says what the player has then.</summary>
    static IReadOnlyDictionary<string, object> Resume(IReadOnlyDictionary<string, object> save)
    {
        var disk = new CrashingDisk(save);
        using var game = Start(disk);
        PrefsManager.ForceSave();
        // Money that is flying is rounded, so that only whole dollars are compared.
        var found = new Dictionary<string, object>(disk.States[^1]) { [LevelKeys.Core.Fast] = $"{game.Level!.Get<MLevelStats>().Stats.Money.CurrentValue.GetValue():F0}" };
        // A purchase that was only begun isn't a belonging.
        found.Remove(PrefKeys.OpenDeals);
        return found;
    }

    static GameHost Start(CrashingDisk disk)
    {
        var game = new GameHost(disk, seed: 1, isWatched: false);
        game.EnterLevel();
        game.Play(1);
        return game;
    }

    static LimitedOffer Offer(Scope level, string name) => level.Get<OfferTurns>().All.Single(offer => offer.Name == name);

    static void Open(Scope level, string name, int steps = 0)
    {
        Offer(level, name).Begin();
        for (var step = 0; step < steps; step++)
            if (Offer(level, name) is { Deals: [var next, ..] } offer)
                ((ISeller)offer).OnSold(new(next.ProductId, "", PurchaseOrigin.New) { Deal = next });
            else
                Offer(level, name).TakeGift(From(level)).Detach();
    }

    static async Task Buy(Scope level, Deal deal)
    {
        var purchase = level.Get<MIAPManager>().BuyProductAsync(deal);
        await Wait.Seconds(.3);
        Runtime.Current.Scenes.All<Button>().Single(button => button.Node.All<Label>().Any(label => label.Text.StartsWith("BUY FOR $", StringComparison.Ordinal))).Click();
        await purchase;
    }

    static void Brew(Scope level)
    {
        var orders = level.Get<OrdersProgress>();
        while (orders.StartOrderProcessing() || orders.BuyMissing() || orders.SkipOrderStage())
        {
        }
    }

    static void Give(Scope level, Reward reward) => level.Get<RewardService>().ApplyRewardImmediate(reward);

    static Node From(Scope level) => level.Get<MUI>().Overlay;
}
