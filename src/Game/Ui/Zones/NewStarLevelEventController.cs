using R3;

namespace Game;

/// <summary>Opens the next part of the level when the player has enough stars. A screen shows what is new, and then the camera does.</summary>
public sealed class NewStarLevelEventController(
    QueuedEventsController queue, MUI ui, StarsUIAnimator flights, ICurrentLevel current, LevelBalanceService balance,
    MLevelStats levelStats, GameStats gameStats, RewardService rewards, IEnumerable<IExtraRewards> extras, IEnumerable<IPerks> perks,
    ILevelIncome income, ILevelFacts facts, MCamera camera, MEmojiShower emojis, MRemoteConfig remote, AdBreaks ads, MAnalytics analytics, Linker level)
    : IQueuedEventsHolder
{
    const int ConfettiVolleys = 6;

    /// <summary>Seconds to see the bar fill up.</summary>
    const double Savour = .6;

    readonly Subject<Unit> _firstAdEnded = new();

    ILevelBalanceConfig Balance => balance.BalanceConfig;

    /// <summary>Wakes with the level's present step, which is no news.</summary>
    public void OnAwake() => level.Own(levelStats.Stats.StarsLevelIndex.Skip(1).Subscribe(step =>
    {
        var news = GetZoneScreenData(step);
        rewards.Promise(news.AllRewards);
        Announce(step, news).Detach();
    }));

    async Task Announce(int step, ZoneUnlockedScreenModel news)
    {
        // The last star needs a moment to begin its flight.
        await Wait.Frames(2, level.Token);
        await ads.After(AdMoment.StarScreenComes);
        queue.AddEvent(new(Urgency.Star, token => Show(step, news, token), this) { KeepsScreen = true });
        analytics.OnZoneUnlocked(step);
    }

    async Task Show(int step, ZoneUnlockedScreenModel news, CancellationToken token)
    {
        await flights.WaitForStarFlightsAsync(token);
        await Wait.UnscaledSeconds(Savour, token);
        foreach (var window in ui.OpenedWindows.OfType<PoolableWindow>().ToArray())
            window.Close();
        var screen = ui.ShowModeledWindowByFade<ZoneUnlockedScreen, ZoneUnlockedScreenModel>(news);
        await screen.WaitClosed(token);
        if (!screen.IsClaimed)
            rewards.ApplyRewardsSimultaneously(news.AllRewards, _ => null, addToCache: false).Detach();
        emojis.Cheer(1);
        if (news.IsLast)
            RainConfetti().Detach();
        // The player is back on the road, and may already have something to do there.
        using (queue.LeaveToPlayer())
            await camera.CameraMover.AnimateToStart();
        foreach (var opened in news.NewBusinesses)
            Fx.Play(current.Level.Node, Fx.Dust(new(Lot.Width, .4f, Lot.Back + Lot.Front), Color.Hex(0xE8D0B0)), opened.Business.Site.Center);
        await ads.After(IsFirst(step) ? AdMoment.FirstStarScreenClosed : AdMoment.StarScreenClosed);
        _firstAdEnded.OnNext(default);
    }

    /// <summary>Confetti for the last star of the level, over the whole road.</summary>
    async Task RainConfetti()
    {
        for (var volley = 0; volley < ConfettiVolleys; volley++)
        {
            foreach (var site in current.Level.Sites)
                Fx.Play(current.Level.Node, Fx.Confetti(site.Model.Accent, Color.Hex(0xFFD84A)), site.At(volley % 2 == 0 ? -4.5f : 4.5f, -5));
            await Wait.Seconds(.5, level.Token);
        }
    }

    public ZoneUnlockedScreenModel GetZoneScreenData(int step)
    {
        var data = Balance.BuildingUnlockData[Math.Min(step, Balance.BuildingUnlockData.Count - 1)];
        var isLast = step == Balance.StarsConfig.MaxStarLevelIndex;
        var money = SafeDouble.Max(income.GetIncomePerSecond() * data.RewardSecsOfIncome.AsSafeDouble(), facts.LeastInvestment);
        var reward = isLast
            ? new Reward(RewardId.CurrencyGem, RewardType.Currency, Gifts.LastStarGems, RewardSource.ZoneUnlocked)
            : new Reward(RewardId.Money, RewardType.Money, DoubleConverter.GetRightRounded(money), RewardSource.ZoneUnlocked);
        return new(step + 1, reward, isLast ? Gifts.StarGemsFactor : perks.GetTimes(BigBossPerkKind.LevelUpRewardMultiplier, Gifts.StarMoneyFactor),
            IsFirst(step) && remote.GetBooleanValue(RemoteConfigNames.FirstLevelUpRewardIsFree),
            [.. current.Level.Node.All<BuildingComponent>().Where(building => data.NewStations.Contains(building.Station.Type))], data.MaxLevel, isLast)
        {
            Extras = [.. extras.SelectMany(extra => extra.GetRewards(RewardSource.ZoneUnlocked)).Where(extra => !rewards.IsRewardBlocked(extra))],
        };
    }

    bool IsFirst(int step) => gameStats.LevelNumber == 0 && step == 1;
}
