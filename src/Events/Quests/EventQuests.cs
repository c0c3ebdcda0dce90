using R3;
using static Game.CalendarEventState;

namespace Events;

/// <summary>The quests of an event that is played beside the campaign. They pay in its own coins, and are there anew every day.</summary>
public sealed class EventQuests(LiveEvent live, EventQuestDesk desk)
{
    readonly EventQuestPlan _plan = live.Definition.Quests
        ?? throw new InvalidOperationException($"Add an {nameof(EventQuestPlan)} to the {nameof(EventDefinition)} of {live.Definition.ExternalId}.");

    readonly ReactiveProperty<int> _ready = new();
    readonly Subject<Unit> _renewed = new();
    MQuest? _quests;

    public LiveEvent Event => live;

    /// <summary>None while the event isn't on.</summary>
    public IReadOnlyList<Quest> All => live.State.CurrentValue == Active ? _quests?.CurrentQuests ?? [] : [];

    /// <summary>How many of them are done, and wait to be paid.</summary>
    public ReadOnlyReactiveProperty<int> Ready => _ready;

    /// <summary>Others have taken their place.</summary>
    public Observable<Unit> Renewed => _renewed;

    public TimeSpan UntilNext => desk.Clock.UntilMidnight;

    /// <summary>Before the calendar does.</summary>
    public void OnAwake()
    {
        live.Begun += _ => Stop();
        desk.Level.Own(live.State.Subscribe(state =>
        {
            if (state == Active)
                Start();
            else
                Stop();
        }));
        desk.Level.Own(desk.Clocks.Seconds.Where(_ => live.State.CurrentValue == Active && desk.Clock.IsNewDaySince(_plan.DayKey)).Subscribe(_ => Start()));
        desk.Level.Own(Disposable.Create(Stop));
    }

    /// <param name="from">Where the coins fly from.</param>
    public void Claim(Quest quest, Node from)
    {
        if (!quest.IsReady || !All.Contains(quest))
            return;
        PrefsManager.Together(() =>
        {
            desk.Rewards.ApplyReward(quest.Reward, from, sourceType: quest.Name).Detach();
            quest.GetReward();
        });
        live.Report(_plan.Report, ("quest_name", quest.Name));
        Count();
    }

    void Start()
    {
        Stop();
        _quests = new(_plan.Keys, desk.Remotes.GetQuestConfig(_plan, live.Run?.BalanceKeys ?? []), desk.Data);
        if (desk.Clock.IsNewDaySince(_plan.DayKey))
            PrefsManager.Together(() =>
            {
                _quests.ClearSaves();
                desk.Clock.Begin(_plan.DayKey);
            });
        _quests.Enable();
        foreach (var quest in _quests.CurrentQuests)
        {
            quest.StartQuest();
            var before = quest.GainedAmount;
            quest.Updated += _ =>
            {
                // A card for each car would be a card too many.
                if (quest.IsReady && before < quest.RequiredAmount)
                    desk.News.AddElement(quest, before);
                before = quest.GainedAmount;
                Count();
            };
        }
        Count();
        _renewed.OnNext(default);
    }

    void Stop()
    {
        _quests?.Disable();
        _quests = null;
        Count();
    }

    void Count() => _ready.Value = All.Count(quest => quest.IsReady);
}

/// <summary>The quests of an event: where they stand, and where they are saved.</summary>
/// <param name="Document">Those that came with the game, in assets/balance.</param>
/// <param name="DocumentKey">The newest document that a server has sent.</param>
/// <param name="DayKey">The day that they are for. Like the others, it bears the event's mark: a new run begins without them.</param>
/// <param name="Report">How the log of events calls it when one is paid.</param>
public sealed record EventQuestPlan(string Document, string DocumentKey, QuestKeys Keys, string DayKey, string Report)
{
    /// <summary>Of a newer document, among those that a run names.</summary>
    public int Place { get; init; }
}

/// <summary>What all quests of events need.</summary>
public sealed record EventQuestDesk(
    LteEventQuestRemotes Remotes, QuestData Data, QuestProgressAnnounceSystem News, RewardService Rewards, FairClock Clock, ClocksService Clocks, Linker Level);

sealed class EventQuestsModule : IGameModule
{
    public void Core(ScopeBuilder services) => services.Single<EventQuestDesk>();
}
