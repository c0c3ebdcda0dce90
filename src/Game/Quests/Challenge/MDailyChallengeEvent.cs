using R3;

namespace Game;

/// <summary>Every day the same quests anew, whose tokens lead to the rewards of the day and of the week.</summary>
public sealed class MDailyChallengeEvent(
    DailyChallengeAbGate gate, DailyChallengeConfig config, DailyChallengeProgress progress, QuestData data, RewardService rewards, ClocksService clocks,
    FeatureGates gates, MAnalytics analytics, Linker scene) : IDisposable
{
    readonly MQuest _quests = new(new(PrefKeys.DailyChallengeMainQuestKey, PrefKeys.DailyChallengeAllQuestKey), config.Quests, data);
    readonly ReactiveProperty<CalendarEventState> _state = new(CalendarEventState.Undefined);
    readonly ReactiveProperty<int> _claimableAmount = new();
    int _flyingRewards;

    /// <summary>Undefined where the player doesn't know of it, locked on the level on which it opens, then active for good.</summary>
    public ReadOnlyReactiveProperty<CalendarEventState> State => _state;

    public bool IsActive => _state.Value == CalendarEventState.Active;

    public DailyChallengeProgress Progress => progress;

    /// <summary>Today's; none while it isn't active.</summary>
    public IReadOnlyList<Quest> Quests => _quests.CurrentQuests;

    /// <summary>Quests and milestones whose rewards wait for the player.</summary>
    public ReadOnlyReactiveProperty<int> ClaimableAmount => _claimableAmount;

    public bool IsEnabled => gate.DailyChallengeEnabled;

    public FeatureGate Gate => gates.Of("daily-challenge");

    public void OnAwake()
    {
        if (!IsEnabled)
            return;
        scene.Own(progress.DayBegun.Subscribe(_ => OnNewDay()));
        progress.Load();
        scene.Own(clocks.Seconds.Subscribe(_ => progress.CheckTimer()));

        scene.Own(Gate.State.Subscribe(state =>
        {
            if (state == GateState.Open)
                Start();
            else if (state == GateState.Locked)
                _state.Value = CalendarEventState.Locked;
        }));
    }

    void Start()
    {
        StartQuests();
        scene.Own(progress.Weekly.Tokens.Subscribe(_ => CountClaimable()));
        _state.Value = CalendarEventState.Active;
    }

    /// <summary>Fewer ads are asked for, for the rest of the level.</summary>
    public void SetBigBossMode() => _quests.SetBigBossForAdQuests();

    /// <summary>Pays for a quest that is done. Its tokens fly from the node.</summary>
    public void Claim(Quest quest, Node from)
    {
        if (!quest.IsReady || !Quests.Contains(quest))
            return;
        PrefsManager.Together(() =>
        {
            rewards.ApplyReward(quest.Reward, from, sourceType: quest.Name).Detach();
            quest.GetReward();
            data.Events.OnChallengeQuestClaimed();
        });
        analytics.OnChallengeQuest(progress.Week, "reward_claimed", quest.Name);
        CountClaimable();
    }

    /// <summary>Gives all that is reached on a track.</summary>
    /// <param name="getStartPoint">Where the reward of a milestone flies from.</param>
    public void Claim(DailyChallengeTrack track, Func<int, Node> getStartPoint) => PrefsManager.Together(() =>
    {
        foreach (var milestone in progress.ClaimAllAvailable(track))
            if (track.Milestones[milestone].Reward is { } reward)
                Give(reward, getStartPoint(milestone), $"{track.Name}_{milestone + 1}").Detach();
        CountClaimable();
    });

    public Task WaitForMilestoneRewards(CancellationToken token) => Wait.Until(() => _flyingRewards == 0, token);

    public void Dispose() => _quests.Disable();

    async Task Give(Reward reward, Node from, string source)
    {
        _flyingRewards++;
        try
        {
            await rewards.ApplyReward(reward, from, sourceType: source);
        }
        finally
        {
            _flyingRewards--;
        }
    }

    void OnNewDay()
    {
        _quests.ClearSaves();
        if (IsActive)
            StartQuests();
    }

    void StartQuests()
    {
        _quests.Enable();
        foreach (var quest in Quests)
        {
            quest.Updated += _ => CountClaimable();
            quest.Completed += _ => analytics.OnChallengeQuest(progress.Week, "completed", quest.Name);
        }

        progress.TryLogEventStarted();
        CountClaimable();
    }

    void CountClaimable() => _claimableAmount.Value = Quests.Count(quest => quest.IsReady) + progress.Daily.Claimable.Count() + progress.Weekly.Claimable.Count();
}
