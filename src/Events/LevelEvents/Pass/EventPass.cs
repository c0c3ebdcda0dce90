using R3;

namespace Events;

/// <summary>
/// What the level of an event pays besides its money: all that was ever earned there counts. The steps are remembered as they were during the
/// run, so that its end can be settled whenever the player comes back.
/// </summary>
public sealed class EventPass
{
    readonly RewardService _rewards;
    readonly QuestEvents _facts;
    readonly ReactiveProperty<double> _score = new();
    PassPlan _plan;

    internal EventPass(LevelEvent owner, RewardService rewards, QuestEvents facts)
    {
        (Event, _rewards, _facts, _plan) = (owner, rewards, facts, PrefsManager.GetRecord<PassPlan>(owner.Records.PassPlan));
        Open();
    }

    public LevelEvent Event { get; }

    /// <summary>None before the player's first visit, and after all was settled.</summary>
    public RewardTrack? Track { get; private set; }

    /// <summary>What the player has earned in the run that is on. Steps that he has bought, and the money with which he began, bring him no further in its race.</summary>
    public ReadOnlyReactiveProperty<double> Score => _score;

    /// <summary>Its run has ended, and it isn't settled yet. Whoever has only looked at it is owed nothing.</summary>
    public bool IsOver => HasEnded && (Track!.Reached > 0 || Track.Has(1));

    bool HasEnded => Track is not null && Event.IsOver(_plan.Run);

    /// <summary>What the player has reached and could still buy.</summary>
    public IEnumerable<TrackPlace> Locked => Track?.Places.Where(place => Track[place] == TrackPlaceState.Locked) ?? [];

    /// <summary>The level's money when the player last saw it. Whatever has come since then, he has earned. None before he was there.</summary>
    internal double? SeenMoney
    {
        get => PrefsManager.HasKey(Event.Records.PassMoney) ? PrefsManager.GetDouble(Event.Records.PassMoney) : null;
        set => PrefsManager.SetDouble(Event.Records.PassMoney, value!.Value);
    }

    /// <summary>The player is in the event's level, or wants to know what it will bring him.</summary>
    internal void Begin(IReadOnlyList<LevelEventBattlePassTier> steps)
    {
        if (_plan.Run != Event.Run)
            MakeRoom();
        (_plan.Run, _plan.Steps) = (Event.Run, [.. steps.Select(step => new PassStep { From = step.SoftRequired, Rewards = [.. step.Rewards] })]);
        PrefsManager.SetRecord(Event.Records.PassPlan, _plan);
        Open();
    }

    internal void Earn(double amount) => PrefsManager.Together(() =>
    {
        var reached = Track!.Reached;
        Track.Earn(amount);
        _score.Value = Track.Score - _plan.Bought;
        for (var step = reached + 1; step <= Track.Reached; step++)
            _facts.OnBattlePassEventLevelGot(Event.Kind, step);
        if (reached < Track.Steps.Count && Track.Reached == Track.Steps.Count)
            _facts.OnLevelEventBattlePassCompleted(Event.Type);
    });

    /// <summary>Brings the player to the next step, whatever it still takes.</summary>
    internal void BuyStep() => Grant(Track!.Steps[Track.Reached].From - Track.Score);

    /// <summary>Brings him forward on the pass, and not in its race.</summary>
    internal void Grant(double amount)
    {
        _plan.Bought += amount;
        PrefsManager.SetRecord(Event.Records.PassPlan, _plan);
        Earn(amount);
    }

    /// <summary>Whatever the player has reached and not taken is promised to him from here on.</summary>
    /// <param name="isLast">Nothing more can come. Should a clock have been ahead, he goes on with what he had as soon as he is there again.</param>
    internal IReadOnlyList<Reward> Settle(bool isLast = true)
    {
        TrackPlace[] ready = [.. Track!.Ready];
        Reward[] left = [.. ready.Select(Track.GetReward)];
        PrefsManager.Together(() =>
        {
            _rewards.Promise(left);
            Track.Note(ready);
            if (!isLast)
                return;
            _plan.Steps = [];
            PrefsManager.SetRecord(Event.Records.PassPlan, _plan);
        });
        if (isLast)
            (Track, _score.Value) = (null, 0);
        return left;
    }

    /// <summary>Another run has begun. The last one is put aside, and what this one had is there again if it has been on before.</summary>
    void MakeRoom() => PrefsManager.Together(() =>
    {
        var (records, before) = (Event.Records, PastRuns.Find(Event.Records.Pass, Event.Run));
        _plan.Steps = [];
        PrefsManager.SetRecord(records.PassPlan, _plan);
        PastRuns.Keep(records.Pass, PastRun.Of(_plan.Run, records.Pass, records.PassPlan));
        foreach (var key in new[] { records.Pass, records.PassPlan, records.PassMoney })
            PrefsManager.DeleteKey(key);
        before?.Restore();
        _plan = PrefsManager.GetRecord<PassPlan>(records.PassPlan);
    });

    void Open()
    {
        Track = _plan.Steps is [] ? null
            : new(Event.Records.Pass, _plan.Run, [.. _plan.Steps.Select(step => new TrackStep(step.From, step.Rewards))], _rewards);
        _score.Value = HasEnded ? 0 : Track?.Score - _plan.Bought ?? 0;
    }

    sealed class PassPlan
    {
        public int Run;
        public double Bought;
        public List<PassStep> Steps = [];
    }

    sealed class PassStep
    {
        public double From;
        public List<Reward> Rewards = [];
    }
}
