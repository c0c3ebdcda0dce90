using R3;

namespace Events;

/// <summary>
/// The pass of an event with a level: rewards for all that the player has ever earned there. Its steps are saved as they were during the run, so that
/// it can be settled whenever the player comes back.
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

    /// <summary>The steps, and how far the player has come. Null before his first visit, and after the pass was settled.</summary>
    public RewardTrack? Track { get; private set; }

    /// <summary>The player's score in the event's race: what he has earned in the run that is on, without bought steps and the money with which he began.</summary>
    public ReadOnlyReactiveProperty<double> Score => _score;

    /// <summary>The run has ended, and the pass may still owe the player something.</summary>
    public bool IsOver => HasEnded && (Track!.Reached > 0 || Track.Has(1));

    /// <summary>The run has ended, also if it leaves the player nothing.</summary>
    internal bool HasEnded => Track is not null && Event.IsOver(_plan.Run);

    /// <summary>The rewards that the player has reached in the second row, without having bought it.</summary>
    public IEnumerable<TrackPlace> Locked => Track?.Places.Where(place => Track[place] == TrackPlaceState.Locked) ?? [];

    /// <summary>The level's money when it was last counted. All that has come since then was earned. Null before the first visit.</summary>
    internal double? SeenMoney
    {
        get => PrefsManager.HasKey(Event.Records.PassMoney) ? PrefsManager.GetDouble(Event.Records.PassMoney) : null;
        set => PrefsManager.SetDouble(Event.Records.PassMoney, value!.Value);
    }

    /// <summary>How many unopened chests have given the player their goods for other events.</summary>
    internal int EmptiedChests
    {
        get => _plan.EmptiedChests;
        set
        {
            _plan.EmptiedChests = value;
            PrefsManager.SetRecord(Event.Records.PassPlan, _plan);
        }
    }

    /// <summary>Takes the steps of the run that is on, when the player enters the event's level.</summary>
    internal void Begin(IReadOnlyList<LevelEventBattlePassTier> steps) => PrefsManager.Together(() =>
    {
        if (_plan.Run != Event.Run)
            MakeRoom();
        (_plan.Run, _plan.Steps) = (Event.Run, [.. steps.Select(step => new PassStep { From = step.SoftRequired, Rewards = [.. step.Rewards] })]);
        Open();
        // An update or a server may have changed the prices since the last visit. In the race, that moves nobody.
        var score = Track?.Score ?? 0;
        Track?.KeepStep();
        _plan.Bought += (Track?.Score ?? 0) - score;
        PrefsManager.SetRecord(Event.Records.PassPlan, _plan);
    });

    /// <summary>Finds the score in the race. What was earned in another run doesn't count.</summary>
    internal void Count() => _score.Value = HasEnded ? 0 : Track?.Score - _plan.Bought ?? 0;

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

    /// <summary>Brings the player to the next step, whatever he still lacks.</summary>
    internal void BuyStep() => Grant(Track!.Steps[Track.Reached].From - Track.Score);

    /// <summary>Adds to the pass, but not to the score in the race.</summary>
    internal void Grant(double amount)
    {
        _plan.Bought += amount;
        PrefsManager.SetRecord(Event.Records.PassPlan, _plan);
        Earn(amount);
    }

    /// <summary>Promises the player all rewards that he has reached and not taken.</summary>
    /// <param name="isLast">Closes the pass. False while a payment for its second row is on its way.</param>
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

    /// <summary>Another run has begun: puts the data of the last one aside, and brings back that of this one, if it was on before.</summary>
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
        Count();
    }

    sealed class PassPlan
    {
        public int Run, EmptiedChests;
        public double Bought;
        public List<PassStep> Steps = [];
    }

    sealed class PassStep
    {
        public double From;
        public List<Reward> Rewards = [];
    }
}
