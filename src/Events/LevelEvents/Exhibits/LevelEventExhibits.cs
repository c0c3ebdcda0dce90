using Gallery;

namespace Events;

/// <summary>The windows of events with a level of their own, and the poster of each.</summary>
sealed class LevelEventExhibits : IExhibits
{
    static readonly IReadOnlyList<LevelEvent> Events = [.. ILevelEventModule.All];

    /// <summary>The event for windows that look alike in all of them.</summary>
    static readonly string Place = Events[0].Id;

    public IEnumerable<Exhibit> List()
    {
        yield return WindowExhibit.Of<LevelEventGameScreen>((_, _) => { }, @event: Place);
        yield return WindowExhibit.Of<LevelEventTimeoutScreen>(@event: Place);
        yield return WindowExhibit.Of<LevelEventNoInternetBlocker>(@event: Place);
        yield return WindowExhibit.Of<LevelEventRules>();
        yield return WindowExhibit.Of<LevelEventDoubleAssignManagerScreen>((_, level) =>
        {
            FindManager(level);
            level.Get<EventManagersSign>().Button.Click();
        }, @event: Place);
        yield return WindowExhibit.Of<ManagerUpgradeCardScreen>((window, level) =>
            window.OpenByFade(new(new(level.Get<MManagersInventory>().AllCards[0]), PreviewOnly: true)), "ManagerUpgradeCardScreen-event", Place);
        foreach (var place in Events.Select(one => one.Id))
            yield return new LevelExhibit("event-managers", $"event-managers-{place}", FindManager) { Event = place };
        foreach (var (name, cards) in new[] { ("found", 3), ("wanted", 0) })
            yield return new WindowExhibit(typeof(KeeperPopup), $"keeper-{name}", level => Visit(level, cards).Click()) { Event = Place };
        foreach (var (name, cards) in new[] { ("", 3), ("-wanted", 0) })
            yield return new LevelExhibit("event-managers", $"keeper-row{name}", level =>
            {
                Visit(level, cards);
                level.Get<UIBuildingWindowProvider>().Show<UIBuildingUpgradeWindow>(First(level));
            }) { Event = Place };
        foreach (var (name, reached, taken) in new[] { ("next", 9, 9), ("claim", 9, 6), ("completed", 99, 99) })
            yield return new LevelExhibit("event-screen", $"event-screen-{name}", level => ComeTo(level, reached, taken)) { Event = Place };
        yield return Prizes("prizes-steps", Events[0].Type, DetourState.Open, tab: 0, isJoined: true);
        yield return Prizes("prizes-far", Events[4].Type, DetourState.Open, tab: 0, isJoined: true, reached: 14);
        yield return Prizes("prizes-places", Events[1].Type, DetourState.Open, tab: 1);
        yield return Prizes("prizes-own-place", Events[2].Type, DetourState.Open, tab: 1, isJoined: true);
        yield return Prizes("prizes-announced", Events[3].Type, DetourState.Next, tab: 0);
        yield return Hub("", DetourState.Open, DetourState.Next, DetourState.Next, DetourState.Next, DetourState.Next);
        yield return Hub("-prize", DetourState.Open, DetourState.Next, DetourState.Next, DetourState.Over, DetourState.Next);
        yield return Hub("-star-city", DetourState.Next, DetourState.Next, DetourState.Open, DetourState.Over, DetourState.Next);
        yield return Hub("-harbor-over", DetourState.Over, DetourState.Next, DetourState.Open, DetourState.Next, DetourState.Next);
        yield return Hub("-counting", DetourState.Next, DetourState.Next, DetourState.Next, DetourState.Next, DetourState.Counting);
        foreach (var place in Events.Select(one => one.Id))
            yield return WindowExhibit.Of<EventShopScreen>((window, _) => window.OpenByFade(), $"event-shop-{place}", @event: place);
        yield return Pass(Events[0].Type, "-last-chance", isOver: true);
        yield return new WindowExhibit(typeof(LastChanceOfferPopup), nameof(LastChanceOfferPopup), level =>
        {
            Show(level, Events[0].Type, isOver: true);
            level.Get<MUI>().ShowWindowByFade<LastChanceOfferPopup>();
        });
        yield return new WindowExhibit(typeof(LastChanceOfferPopup), "last-chance-for-all", level =>
        {
            Show(level, Events[0].Type, isOver: true, isFull: true);
            level.Get<MUI>().ShowWindowByFade<LastChanceOfferPopup>();
        });
        foreach (var type in Events.Select(one => one.Type))
        {
            yield return Pass(type);
            foreach (var (way, isReturning) in new[] { ("to", false), ("from", true) })
                yield return new LevelExhibit("loading", $"{way}-{type}", level =>
                {
                    var fader = new LevelEventLoadingFader(Find(level, type), isReturning);
                    fader.FadeIn(default).Detach();
                    fader.OnProgressUpdated(.62f);
                });
            yield return new WindowExhibit(typeof(LevelEventMainScreen), $"{nameof(LevelEventMainScreen)}-{type}", level =>
                level.Get<LevelEventEntry>().Invite(Find(level, type), WindowOpenSource.AutoStart).Init(() => 259_200, poster => poster.CloseByFade()));
            yield return new WindowExhibit(typeof(RaceResultScreen), $"{nameof(RaceResultScreen)}-{type}", level =>
            {
                var race = level.Get<LevelEventRaces>()[Find(level, type)];
                level.Get<MUI>().ShowModeledWindowByFade<RaceResultScreen, FinishedRace>(new(race.Look, 3, race.Prizes.Of(3)!, () => Task.FromResult<IReadOnlyList<Reward>?>([])));
            });
        }
    }

    /// <summary>Gives the player one of the managers who work for all stations.</summary>
    static void FindManager(Scope level)
    {
        var (inventory, managers) = (level.Get<MManagersInventory>(), level.Get<LevelEventManagersConfig>());
        inventory.AddCard(inventory.AllCards.First(card => card.HasStationType(managers.ProfitManager)), 3, RewardSource.None);
    }

    static Exhibit Prizes(string name, LevelEventType type, DetourState state, int tab, bool isJoined = false, int reached = 3) => WindowExhibit.Of<PrizesScreen>((window, level) =>
    {
        var one = Find(level, type);
        var (pass, steps) = (level.Get<EventPasses>()[one], one.Choose(level).BattlePassTierConfigs);
        if (isJoined)
        {
            pass.Begin(steps);
            pass.Earn(pass.Track!.Steps[reached - 1].From * 1.05);
            pass.Track.Note([.. Enumerable.Range(0, reached - 1).Select(step => new TrackPlace(step, 0))]);
        }
        window.OpenByFade(new(new SampleDetours([one], [state]) { IsJoined = isJoined }, one));
        window.Open(tab);
    }, name);

    /// <summary>Moves the pass of the event to a step, with some of its rewards taken.</summary>
    static void ComeTo(Scope level, int reached, int taken)
    {
        var track = level.Get<EventPasses>()[level.Get<LevelEvents>().Here!].Track!;
        reached = Math.Min(reached, track.Steps.Count);
        track.Earn(Math.Max(0, track.Steps[reached - 1].From * 1.1 - track.Score));
        track.Note([.. Enumerable.Range(0, Math.Min(taken, track.Steps.Count)).Select(step => new TrackPlace(step, 0))]);
        if (reached == taken)
            level.Get<MUI>().GetWindow<LevelEventGameScreen>().Node.All<NextStep>().Single().Tell();
    }

    static BuildingComponent First(Scope level) => level.Get<ICurrentLevel>().Level.Node.All<BuildingComponent>().First();

    /// <summary>The sign that leads to the manager of the first business.</summary>
    static Button Visit(Scope level, int cards)
    {
        var (inventory, business) = (level.Get<MManagersInventory>(), First(level));
        business.Building.Stat.UpgradedLevelNumber.Value = Math.Max(12, business.Building.CurrentLvl);
        if (cards > 0)
            inventory.AddCard(inventory.AllCards.First(card => card.HasStationType(ManagersConfig.GetCorrespondingType(business.Station.Type))), cards, RewardSource.None);
        return business.Node.All<KeeperFace>().Single();
    }

    static Exhibit Hub(string name, params DetourState[] states) =>
        WindowExhibit.Of<DetoursScreen>((window, level) => window.OpenByFade(new SampleDetours(level.Get<LevelEvents>().All, states)), $"{nameof(DetoursScreen)}{name}");

    /// <summary>The pass in the middle of a run.</summary>
    static WindowExhibit Pass(LevelEventType type, string name = "", bool isOver = false) => new(typeof(PassScreen), $"{nameof(PassScreen)}-{type}{name}", level => Show(level, type, isOver));

    static void Show(Scope level, LevelEventType type, bool isOver, bool isFull = false)
    {
        var one = Find(level, type);
        var pass = level.Get<EventPasses>()[one];
        pass.Begin(one.Choose(level).BattlePassTierConfigs);
        pass.Earn(pass.Track!.Steps[isFull ? ^1 : 6].From * 1.4);
        pass.Track.Note([.. Enumerable.Range(0, isFull ? 0 : 6).Select(step => new TrackPlace(step, 0))]);
        if (isOver)
            PrefsManager.SetInt(one.Definition.Keys.Run, 1);
        level.Get<PassDesk>().Show(pass);
    }

    static LevelEvent Find(Scope level, LevelEventType type) => level.Get<LevelEvents>().All.First(one => one.Type == type);
}
