using R3;

namespace Events;

/// <summary>What the visitors want to see of this place: a few quests, and others with each midnight.</summary>
public sealed class UfoQuests(
    EventCalendar calendar, MRemoteConfig remote, QuestData data, RewardService rewards, QuestProgressAnnounceSystem cards, FairClock time, ClocksService clocks, Linker level)
{
    readonly Subject<Unit> _changed = new();
    readonly Dictionary<Quest, double> _told = [];
    MQuest? _quests;

    /// <summary>One of them has come further, or there are others.</summary>
    public Observable<Unit> Changed => _changed;

    /// <summary>None while the event isn't on.</summary>
    public IReadOnlyList<Quest> Today => _quests?.CurrentQuests ?? [];

    LiveEvent Event => calendar.Of(UfoPass.Definition);
    static EventQuestPlan Plan => UfoPass.Definition.Quests!;

    /// <param name="album">Where the photos go that were taken and never claimed.</param>
    public void OnAwake(IRewardBalanceProvider<int> album)
    {
        level.Own(Event.State.Subscribe(state =>
        {
            Stop();
            if (state == CalendarEventState.Active)
                Begin(album);
            _changed.OnNext(default);
        }));
        level.Own(clocks.Seconds.Where(_ => _quests is not null && time.IsNewDaySince(UfoKeys.Day)).Subscribe(_ =>
        {
            Stop();
            Begin(album);
            _changed.OnNext(default);
        }));
        level.Own(Disposable.Create(Stop));
    }

    public void Claim(Quest quest, Node? from)
    {
        if (!quest.IsReady || !Today.Contains(quest))
            return;
        PrefsManager.Together(() =>
        {
            rewards.ApplyReward(quest.Reward, from, sourceType: quest.Name).Detach();
            quest.GetReward();
        });
        Report(LevelQuestActionType.RewardGot, quest);
        _changed.OnNext(default);
    }

    /// <summary>For the log of events.</summary>
    internal void Report(LevelQuestActionType action, Quest quest) => Event.Report("quest_interaction", ("action_type", action), ("quest_id", quest.Name),
        ("quest_number", Today.TakeWhile(other => other != quest).Count() + 1), ("quest_count", Today.Count), ("gameplay_mode", "battle_pass"));

    /// <summary>Their day is over. What was done and not claimed counts all the same.</summary>
    internal void Collect(IRewardBalanceProvider<int> album) => PrefsManager.Together(() =>
    {
        var quests = _quests ?? Load();
        foreach (var quest in quests.CurrentQuests.Where(quest => quest.IsReady).ToArray())
        {
            quest.GetReward();
            album.Add(quest.Reward.GetIntAmount());
        }
        if (quests != _quests)
            quests.Disable();
    });

    internal void Begin(IRewardBalanceProvider<int> album)
    {
        _quests = Load();
        if (time.IsNewDaySince(UfoKeys.Day))
            PrefsManager.Together(() =>
            {
                Collect(album);
                _quests.ClearSaves();
                time.Begin(UfoKeys.Day);
                _quests.Enable();
            });
        foreach (var quest in Today)
        {
            _told[quest] = quest.GainedAmount;
            quest.Updated += Tell;
            quest.StartQuest();
        }
    }

    MQuest Load()
    {
        var quests = new MQuest(Plan.Keys, new LteEventQuestRemotes(remote).GetQuestConfig(Plan, Event.Run?.BalanceKeys ?? []), data);
        quests.Enable();
        return quests;
    }

    void Stop()
    {
        foreach (var quest in Today)
            quest.Updated -= Tell;
        _quests?.Disable();
        _quests = null;
        _told.Clear();
    }

    /// <summary>Only whoever takes part is told on the way.</summary>
    void Tell(Quest quest)
    {
        if (Event.IsJoined.CurrentValue)
            cards.AddElement(quest, _told[quest]);
        if (quest.IsReady && quest.GainedAmount > _told[quest])
            Report(LevelQuestActionType.Completed, quest);
        _told[quest] = quest.GainedAmount;
        _changed.OnNext(default);
    }
}
