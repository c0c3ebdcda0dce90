using Gallery;

namespace Events;

/// <summary>What all events with a level of their own show, and the poster of each.</summary>
sealed class LevelEventExhibits : IExhibits
{
    const string Place = "swamp";

    static readonly string[] Places = ["tanks_playground", "star_city", "swamp", "event_harbor", "gem_quarry"];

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
        foreach (var place in Places)
            yield return new LevelExhibit("event-managers", $"event-managers-{place}", FindManager) { Event = place };
        yield return Hub("", DetourState.Open, DetourState.Next, DetourState.Next, DetourState.Next, DetourState.Next);
        yield return Hub("-prize", DetourState.Open, DetourState.Next, DetourState.Next, DetourState.Over, DetourState.Next);
        yield return Hub("-counting", DetourState.Next, DetourState.Next, DetourState.Next, DetourState.Next, DetourState.Counting);
        foreach (var place in Places)
            yield return WindowExhibit.Of<EventShopScreen>((window, _) => window.OpenByFade(), $"event-shop-{place}", @event: place);
        yield return Pass(LevelEventType.Tanks, "-last-chance", isOver: true);
        yield return new WindowExhibit(typeof(LastChanceOfferPopup), nameof(LastChanceOfferPopup), level =>
        {
            Show(level, LevelEventType.Tanks, isOver: true);
            level.Get<MUI>().ShowWindowByFade<LastChanceOfferPopup>();
        });
        foreach (var type in Enum.GetValues<LevelEventType>().Where(type => type is not (LevelEventType.None or LevelEventType.Dynamic)))
        {
            yield return Pass(type);
            yield return new LevelExhibit("loading", $"to-{type}", level =>
            {
                var way = new LevelEventLoadingFader(Find(level, type), isReturning: false);
                way.FadeIn(default).Detach();
                way.OnProgressUpdated(.62f);
            });
            yield return new WindowExhibit(typeof(LevelEventMainScreen), $"{nameof(LevelEventMainScreen)}-{type}", level =>
                level.Get<LevelEventEntry>().Invite(Find(level, type)).Init(() => 259_200, poster => poster.CloseByFade()));
            yield return new WindowExhibit(typeof(RaceResultScreen), $"{nameof(RaceResultScreen)}-{type}", level =>
            {
                var race = level.Get<LevelEventRaces>()[Find(level, type)];
                level.Get<MUI>().ShowModeledWindowByFade<RaceResultScreen, FinishedRace>(new(race.Look, 3, race.Prizes.Of(3)!, () => Task.FromResult<IReadOnlyList<Reward>?>([])));
            });
        }
    }

    /// <summary>One of the two who work at all stations.</summary>
    static void FindManager(Scope level)
    {
        var (inventory, managers) = (level.Get<MManagersInventory>(), level.Get<LevelEventManagersConfig>());
        inventory.AddCard(inventory.AllCards.First(card => card.HasStationType(managers.ProfitManager)), 3, RewardSource.None);
    }

    static Exhibit Hub(string name, params DetourState[] states) =>
        WindowExhibit.Of<DetoursScreen>((window, level) => window.OpenByFade(new SampleDetours(level.Get<LevelEvents>().All, states)), $"{nameof(DetoursScreen)}{name}");

    /// <summary>After half a run.</summary>
    static WindowExhibit Pass(LevelEventType type, string name = "", bool isOver = false) => new(typeof(PassScreen), $"{nameof(PassScreen)}-{type}{name}", level => Show(level, type, isOver));

    static void Show(Scope level, LevelEventType type, bool isOver)
    {
        var one = Find(level, type);
        var pass = level.Get<EventPasses>()[one];
        pass.Begin(one.Choose(level).BattlePassTierConfigs);
        pass.Earn(pass.Track!.Steps[6].From * 1.4);
        pass.Track.Note([.. Enumerable.Range(0, 6).Select(step => new TrackPlace(step, 0))]);
        if (isOver)
            PrefsManager.SetInt(one.Definition.Keys.Run, 1);
        level.Get<PassDesk>().Show(pass);
    }

    static LevelEvent Find(Scope level, LevelEventType type) => level.Get<LevelEvents>().All.First(one => one.Type == type);
}
