using R3;

namespace Events.Tests;

/// <summary>
/// A small event with all that an event can have: keys and tokens of its own, an invitation, a score, and five gems for a result in the mailbox. It
/// can replace any of the backend's events, or all of them.
/// </summary>
sealed class SmallFair(params IReadOnlyList<string> kinds) : IStandIn, IPrefKeySource
{
    public const RewardId Tokens = RewardId.CurrencyDrill;

    public int Documents { get; init; }

    string IStandIn.Module => "GoldRushModule";

    EventDefinition[] Definitions => field ??= [.. kinds.Select(kind =>
        new EventDefinition(kind, ConcreteCalendarEventType.None, $"fair-{kind}", new($"{kind}Run", $"{kind}Number", $"{kind}Announced"))
        {
            Data = new GoldRushPrefKeyAttribute(), Documents = Documents,
        })];

    public IEnumerable<(string Name, PrefKeyType Type)> Keys =>
        from definition in Definitions
        from name in new[] { definition.Keys.Run, definition.Keys.Number, definition.Keys.Announced }
        select (name, PrefKeyType.Int);

    public void Root(ScopeBuilder services) => services.Instance<IPrefKeySource>(this);

    public void Core(ScopeBuilder services)
    {
        foreach (var definition in Definitions)
            services.Instance(definition).Single<IEventInvitation>(level => new Invitation(level.Get<EventCalendar>().Of(definition), level.Get<MUI>()));
        services.Single<FairStand>(typeof(ICalendarListener)).Single<FairPrize>(typeof(IGameStartEvent));
    }

    sealed class Invitation(LiveEvent live, MUI ui) : IEventInvitation
    {
        public LiveEvent? Event => live;

        public AnnouncePopup Open(WindowOpenSource source)
        {
            var popup = ui.GetWindow<FairInvitation>();
            popup.Init(() => live.State.CurrentValue == CalendarEventState.Active ? live.SecondsLeft.CurrentValue : null, popup => popup.CloseByFade());
            popup.SetNextOpenSource(source);
            popup.OpenByFade();
            return popup;
        }
    }
}

/// <summary>Sells tokens at the first of the events, and writes down what the calendar tells it.</summary>
sealed class FairStand(EventCalendar calendar, GameStats stats, Linker level) : ICalendarListener
{
    public LiveEvent Event { get; } = calendar.Events.First(live => live.Definition.Feature.StartsWith("fair-"));
    public List<string> Book { get; } = [];
    public BalanceProvider Tokens { get; } = stats.Get(SmallFair.Tokens);

    public void OnAwake()
    {
        Event.Ended += _ => Book.Add($"ended with {Tokens.CurrentAmount}");
        Event.Begun += run => Book.Add($"{run.EvtId == Event.LastRun} run begun with {Tokens.CurrentAmount}");
        level.Own(Event.IsJoined.CombineLatest(Tokens.Balance, (_, amount) => amount).Subscribe(amount => Event.SendScore(amount)));
    }
}

sealed class FairPrize(LiveOpsService liveOps, GameStats stats) : IGameStartEvent
{
    public GameStartEventType EventType => GameStartEventType.GameEventsEndingAnnounce;

    public async Task TryShow(GameStart start, CancellationToken token)
    {
        if (liveOps.Provider?.Mailbox is { } mailbox && mailbox.GetLeaderboardResults() is [var result, ..])
            await mailbox.ClaimAsync(result.ReasonId, () => stats.Get(RewardId.CurrencyGem).Add(5), token);
    }
}

sealed class FairInvitation : ActiveAnnouncePopup
{
    protected override Node Build(Kit kit) => Poster(kit, new(() => new(new Node("tent")), Tones.Sky, Tones.Gold, 0, "FAIR", "", ""));
}
