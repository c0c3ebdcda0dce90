using R3;
using static Game.CalendarEventState;

namespace Events;

/// <summary>The quests of an event. They pay in the event's coins, and last for a day or for the whole run.</summary>
/// <param name="late">Gets the rewards of quests that were done but not claimed when their day, or the event, has ended. Null: they are simply given.</param>
public sealed class EventQuests(LiveEvent live, EventQuestDesk desk, Action<Reward>? late = null)
{
    readonly EventQuestPlan _plan = live.Definition.Quests
        ?? throw new InvalidOperationException($"Add an {nameof(EventQuestPlan)} to the {nameof(EventDefinition)} of {live.Definition.ExternalId}.");

    readonly ReactiveProperty<int> _ready = new();
    readonly Subject<Unit> _renewed = new(), _claimed = new();
    MQuest? _quests;

    public LiveEvent Event => live;

    /// <inheritdoc cref="EventQuestPlan.Window"/>
    internal string Window => _plan.Window;

    /// <summary>There are new quests each day. Otherwise, they last for the whole run.</summary>
    internal bool AreOfDay => _plan.DayKey is not null;

    /// <summary>Empty while the event isn't on.</summary>
    public IReadOnlyList<Quest> All => live.State.CurrentValue == Active ? _quests?.CurrentQuests ?? [] : [];

    /// <summary>How many quests are done, and can be claimed.</summary>
    public ReadOnlyReactiveProperty<int> Ready => _ready;

    /// <summary>New quests have replaced the old ones.</summary>
    public Observable<Unit> Renewed => _renewed;

    /// <summary>A quest was claimed.</summary>
    public Observable<Unit> Claimed => _claimed;

    /// <summary>How long the player has for quests that last a day. The last ones go with the event.</summary>
    public TimeSpan Left => TimeSpan.FromSeconds(Math.Min(desk.Clock.UntilMidnight.TotalSeconds, live.SecondsLeft.CurrentValue));

    /// <summary>How many times there is something to do, since a quest can be done several times.</summary>
    public int Times => All.Sum(TimesOf);

    public int TimesDone => All.Sum(quest => quest.WasRewardGot ? TimesOf(quest) : quest.CompletedLoops);

    /// <summary>The list of quests for a window. If the player goes to do one, the event's windows close.</summary>
    public static QuestList List(Func<EventQuests> quests, MUI ui) => new()
    {
        Claim = (quest, from) => quests().Claim(quest, from),
        Leave = quest =>
        {
            quests().Report(LevelQuestActionType.GoTapped, quest);
            foreach (var window in ui.OpenedWindows.Where(window => window is GamePage or EventQuestsPopup).ToArray())
                window.CloseByFade();
            return true;
        },
    };

    /// <summary>Called before the calendar wakes, so that no beginning of the event is missed.</summary>
    public void OnAwake()
    {
        live.Begun += _ => Stop();
        live.Returned += () =>
        {
            Stop();
            if (live.State.CurrentValue == Active)
                Start();
        };
        desk.Level.Own(live.State.Subscribe(state =>
        {
            if (state == Active)
                Start();
            else
                Stop();
        }));
        desk.Level.Own(desk.Clocks.Seconds.Where(_ => live.State.CurrentValue == Active && (_quests is null || IsNewDay)).Subscribe(_ => Start()));
        if (desk.Perks.Only() is { } perks)
            desk.Level.Own(perks.Changed.Where(_ => _quests is not null).Subscribe(_ => Start()));
        desk.Level.Own(Disposable.Create(Stop));
    }

    /// <param name="from">Where the coins fly from.</param>
    public void Claim(Quest quest, Node? from)
    {
        if (!quest.IsReady || !All.Contains(quest))
            return;
        PrefsManager.Together(() =>
        {
            desk.Rewards.ApplyReward(quest.Reward, from, sourceType: quest.Name).Detach();
            quest.GetReward();
        });
        Report(LevelQuestActionType.RewardGot, quest);
        Count();
        _claimed.OnNext(default);
    }

    /// <summary>Replaces the quests, as midnight does, for the debug menu.</summary>
    internal void Renew()
    {
        PrefsManager.DeleteKey(_plan.DayKey!);
        Start();
    }

    /// <summary>Pays quests that were done but not claimed, when their day or the event has ended.</summary>
    /// <param name="payee">Gets the rewards. Null: whoever gets them every day.</param>
    internal void Collect(Action<Reward>? payee = null)
    {
        payee ??= late ?? Pay;
        var quests = _quests ?? Load();
        PrefsManager.Together(() =>
        {
            foreach (var quest in quests.CurrentQuests.Where(quest => quest.IsReady).ToArray())
            {
                quest.GetReward();
                payee(quest.Reward);
            }
        });
        if (quests != _quests)
            quests.Disable();
    }

    /// <summary>Pays without a show. Coins are added at once, since they may still be traded when the event ends.</summary>
    void Pay(Reward reward)
    {
        if (reward.Type == RewardType.Currency)
            desk.Data.GameStats.Get(reward.ID).Add(reward.GetIntAmount());
        else
            desk.Rewards.ApplyRewardImmediate(reward);
    }

    void Start()
    {
        Stop();
        _quests = Load();
        if (IsNewDay)
            PrefsManager.Together(() =>
            {
                Collect();
                _quests.ClearSaves();
                desk.Clock.Begin(_plan.DayKey!);
                _quests.Enable();
            });
        foreach (var quest in _quests.CurrentQuests)
            Follow(quest);
        Count();
        _renewed.OnNext(default);
    }

    MQuest Load()
    {
        var quests = new MQuest(_plan.Keys, desk.Remotes.GetQuestConfig(_plan, RunningEvents.DocumentsOf(live.Definition)), desk.Data);
        if (desk.Perks.Only()?.Find(BigBossPerkKind.ChallengeEventMultiplier) is not null)
            quests.SetBigBossForAdQuests();
        quests.Enable();
        return quests;
    }

    void Follow(Quest quest)
    {
        quest.StartQuest();
        var before = quest.GainedAmount;
        quest.Updated += _ =>
        {
            var isDone = quest.IsReady && before < quest.RequiredAmount;
            if (!_plan.IsPass || live.IsJoined.CurrentValue)
                desk.News.AddElement(quest, before);
            before = quest.GainedAmount;
            if (isDone)
                Report(LevelQuestActionType.Completed, quest);
            Count();
        };
    }

    /// <summary>Writes to the event log what the player does with a quest.</summary>
    void Report(LevelQuestActionType action, Quest quest)
    {
        if (_plan.IsPass)
            live.Report(_plan.Report, ("action_type", action), ("quest_id", quest.Name), ("quest_number", All.TakeWhile(other => other != quest).Count() + 1),
                ("quest_count", 1), ("gameplay_mode", "battle_pass"));
        else if (action == LevelQuestActionType.RewardGot)
            live.Report(_plan.Report, ("quest_name", quest.Name), ("id_event", live.RunName));
    }

    void Stop()
    {
        _quests?.Disable();
        _quests = null;
        Count();
    }

    bool IsNewDay => _plan.DayKey is { } day && desk.Clock.IsNewDaySince(day);

    static int TimesOf(Quest quest) => Math.Max(1, quest.Loops);

    void Count() => _ready.Value = All.Count(quest => quest.IsReady);
}

/// <summary>Where the quests of an event are defined, and where they are saved.</summary>
/// <param name="Document">The quests that came with the game, in assets/balance.</param>
/// <param name="DocumentKey">The save key of the newest document that a server has sent.</param>
/// <param name="Report">The name of a claimed quest in the event log.</param>
public sealed record EventQuestPlan(string Document, string DocumentKey, QuestKeys Keys, string Report)
{
    /// <summary>
    /// The save key of the day for which the quests were chosen. Like the other keys, it bears the event's mark, so each new run begins without it.
    /// Null: the quests last for the whole run.
    /// </summary>
    public string? DayKey { get; init; }

    /// <summary>The place of the quests' document among those that a run names.</summary>
    public int Place { get; init; }

    /// <summary>The name of the <see cref="EventQuestsPopup"/> in the event log, where the event has one.</summary>
    public string Window { get; init; } = nameof(EventQuestsPopup);

    /// <summary>The quests are all that there is to do in the event: only players who take part see their steps, and the event log has all of them.</summary>
    public bool IsPass { get; init; }
}

/// <summary>The services that the quests of all events need.</summary>
public sealed record EventQuestDesk(
    LteEventQuestRemotes Remotes, QuestData Data, QuestProgressAnnounceSystem News, RewardService Rewards, IEnumerable<IPerks> Perks, FairClock Clock, ClocksService Clocks,
    Linker Level);

sealed class EventQuestsModule : IGameModule
{
    public void Core(ScopeBuilder services) => services.Single<EventQuestDesk>();
}
