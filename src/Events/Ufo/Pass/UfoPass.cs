using R3;

namespace Events;

/// <summary>
/// The visitors' pass: the quests of each day bring photos, and photos bring levels. Each level has one reward for everybody, and two for those who
/// have bought the tickets. Rewards that were reached are the player's, even if he claims them after the event's end.
/// </summary>
public sealed partial class UfoPass(GameDesk desk, MRemoteConfig remote, EventQuestDesk work, QuestEvents facts, FairClock time, MAnalytics analytics)
    : MiniGame<UfoPassPage>(Definition, desk), IRewardBalanceProvider<int>
{
    internal static readonly EventDefinition Definition = new(
        "Rezar Idavuvaz", ConcreteCalendarEventType.SpaceInvadersEvent, "ufo-pass", new(UfoKeys.Run, UfoKeys.Number, UfoKeys.Announced))
    {
        Name = "ufo_poster", Closing = static ui => ui.GetWindow<UfoClosingPopup>(), InChests = ManagerResourceType.SpaceInvaders,
        Data = new SpaceInvadersPrefKeyAttribute(), AmongCards = deck => (RewardId.CurrencySpaceInvadersToken, deck.SpaceInvaders),
        Quests = new("space_invaders_quests", PrefKeys.LteQuestsSpaceInvadersKey, new(UfoKeys.Quests, PrefKeys.SpaceInvadersEventAllQuestKey), "quest_interaction") { DayKey = UfoKeys.Day, IsPass = true },
    };

    readonly Subject<Unit> _changed = new();
    (int Run, RewardTrack Track)? _track;

    /// <summary>The flight of the last rewards.</summary>
    Task _flight = Task.CompletedTask;

    /// <summary>The day's quests. Photos from quests that were done but not claimed count all the same.</summary>
    public EventQuests Quests => field ??= new(Event, work, late: reward =>
    {
        if (!TryEarn(reward) && Event.TookPart)
            Desk.Rewards.ApplyRewardImmediate(reward);
    });

    /// <summary>Levels, photos or rewards have changed, or a new run has begun.</summary>
    public Observable<Unit> Changed => _changed;

    public RemoteBattlePassTiersConfig Numbers => field ??=
        EventDocuments.Load<RemoteBattlePassTiersConfig>(remote, "lte_battle_pass_space_invaders", "space_invaders_pass", UfoKeys.Levels);

    /// <summary>The levels of the run that is on, or else of the last one. The first level costs nothing.</summary>
    public RewardTrack Track
    {
        get
        {
            if (_track is not { } known || known.Run != Event.LastRun)
                _track = known = (Event.LastRun, new(UfoKeys.Track, Event.LastRun,
                    [.. Enumerable.Range(0, Numbers.Rewards[0].Count).Select(level => new TrackStep(level * Numbers.LevelPrice, [.. Numbers.Rewards.Select(row => row[level])]))], Desk.Rewards));
            return known.Track;
        }
    }

    /// <summary>False also while rewards are on their way to the player.</summary>
    public override bool IsIdle { get => base.IsIdle && _flight.IsCompleted; protected set => base.IsIdle = value; }

    public bool IsComplete => Track.Reached == Track.Steps.Count;
    public override bool HasNews => Track.Ready.Any() || CanTakeSouvenir || Quests.Ready.CurrentValue > 0;

    protected override RewardContext? Context => RewardContext.BattlePassSpace;

    int IRewardBalanceProvider<int>.CurrentAmount => (int)Track.Score;

    public override void OnAwake()
    {
        base.OnAwake();
        Event.Begun += _ => _changed.OnNext(default);
        Event.Returned += () => _changed.OnNext(default);
        Quests.OnAwake();
    }

    public void Add(int photos) => Earn(photos, isFree: true);

    /// <summary>Buys the next level for gems.</summary>
    /// <returns>False when the player has too few gems, or all levels.</returns>
    public bool BuyLevel() => !IsComplete && Desk.Stats.Get(RewardId.CurrencyGem).TryPay(
        Numbers.GemsForLevel, new("SpaceInvadersEventLevel", "level", $"level_{Track.Reached}"), () => Earn(Numbers.LevelPrice, isFree: false));

    /// <summary>Opens the bought rows up to this one. The dearer ticket is good for both.</summary>
    internal void Open(int row)
    {
        for (var opened = 1; opened <= row; opened++)
            Track.Buy(opened);
        _changed.OnNext(default);
    }

    /// <summary>Gives those of the rewards that can be taken.</summary>
    /// <returns>The task ends with the rewards' flight.</returns>
    public Task Claim(IEnumerable<TrackPlace> places, Func<TrackPlace, Node?> from)
    {
        TrackPlace[] ready = [.. places.Where(place => Track[place] == TrackPlaceState.Ready)];
        var show = PrefsManager.Together(() =>
        {
            Event.NoteWon(ready.Select(Track.GetReward));
            var claiming = Track.Claim(ready, from);
            foreach (var _ in ready)
                facts.OnBattlePassRewardClaimed(Definition.Type);
            return claiming;
        });
        _flight = show;
        _changed.OnNext(default);
        return show;
    }

    public override async Task<bool> StepAsync(CancellationToken token)
    {
        if (Quests.All.FirstOrDefault(quest => quest.IsReady) is { } quest)
            Quests.Claim(quest, null);
        else if (Track.Ready.Any())
            await Claim([Track.Ready.First()], static _ => null);
        else if (CanTakeSouvenir)
            await TakeSouvenir(null);
        else
            return false;
        return true;
    }

    protected override object Rehearse() => UfoScene.Rehearse();

    /// <summary>The page calls the pass itself, so there is nothing to connect.</summary>
    protected override IDisposable Listen(UfoPassPage page, CancellationToken token) => Disposable.Empty;

    protected override Task ArriveAsync(UfoPassPage page, CancellationToken token)
    {
        page.Lay();
        return Task.CompletedTask;
    }

    /// <summary>Players who haven't taken part get nothing.</summary>
    protected override IReadOnlyList<Reward> TakeRest()
    {
        if (!Event.TookPart && Track.Places.All(place => Track[place] != TrackPlaceState.Taken))
            return [];
        List<Reward> rest = [];
        Quests.Collect(reward =>
        {
            if (!TryEarn(reward))
                rest.Add(reward);
        });
        var ready = Track.Ready.ToList();
        Track.Note(ready);
        while (CanTakeSouvenir)
            rest.Add(SellSouvenir());
        return [.. rest, .. ready.Select(Track.GetReward)];
    }

    /// <returns>False when the reward isn't photos.</returns>
    bool TryEarn(Reward reward)
    {
        if (reward.ID != RewardId.CurrencySpaceInvadersToken)
            return false;
        Add(reward.GetIntAmount());
        return true;
    }

    void ReportLevel(int level, bool isFree, string reward) => analytics.Send("battle_pass_level", ("level", level), ("free", isFree), ("item_name", reward));

    void Earn(int photos, bool isFree)
    {
        var before = Track.Reached;
        PrefsManager.Together(() =>
        {
            Track.Earn(photos);
            for (var level = before + 1; level <= Track.Reached; level++)
                // Rules of offers count the levels of this pass from 0.
                facts.OnBattlePassEventLevelGot(Definition.Type, level - 1);
        });
        if (Track.Reached > before)
            ReportLevel(Track.Reached, isFree, $"{Track.GetReward(new(Track.Reached - 1, 0)).ID}");
        _changed.OnNext(default);
    }
}
