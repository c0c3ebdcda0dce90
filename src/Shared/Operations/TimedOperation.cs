using System.Numerics;
using R3;

namespace Shared;

/// <summary>
/// Something that the player lets happen by the campaign's road for some minutes: each car that gets into it pays once more. Then it rests. It
/// goes on after a restart, and holds still behind a scene or a commercial. One runs at a time.
/// </summary>
public abstract class TimedOperation(OperationPlan plan, OperationDesk desk)
{
    static readonly TimeSpan Length = TimeSpan.FromSeconds(272.72726), Rest = TimeSpan.FromSeconds(600);

    readonly ReactiveProperty<OperationState> _state = new();
    DateTime _seenAt;

    /// <summary>The player saw a scene or a commercial when it was last looked at.</summary>
    bool _isHeld;

    public OperationPlan Plan => plan;

    /// <summary>None while the player doesn't have it.</summary>
    public OperationCard? Card => desk.Cards.Only()?.Find(plan.Card);

    public bool CanUpgradeCard => desk.Cards.Only()?.CanUpgrade(plan.Card) == true;

    /// <summary>The first level has enough to tell without it.</summary>
    public bool IsThere => Card is not null && desk.Stats.LevelNumber > 0;

    public ReadOnlyReactiveProperty<OperationState> State => _state;

    /// <summary>Until the run or the rest is over.</summary>
    public TimeSpan Left => desk.Time.GetLeft(plan.Timer, _state.Value == OperationState.Running ? Length : Length + Rest);

    public SafeDouble MoneyACar => desk.Investor.RewardClamped * (plan.InvestorsACar * (Card?.Income ?? 0)).AsSafeDouble();

    /// <summary>Nobody rests, and nobody is in the way.</summary>
    public bool CanStart => IsThere && _state.Value == OperationState.Ready && desk.All.Value.All(other => other.State.CurrentValue != OperationState.Running);

    /// <summary>The player has let it happen on this level.</summary>
    public bool IsKnownHere => PrefsManager.HasKey(plan.Seen);

    protected Level Level => desk.Current.Level;

    /// <summary>What the player is shown when he lets it happen for the first time on a level.</summary>
    protected abstract Vector3 Place { get; }

    /// <summary>Who does it, as one sees him through the window of his room.</summary>
    public abstract Node Guest(Kit kit, OperationState state);

    /// <summary>Of his room: with the lamp on, or while he sleeps.</summary>
    protected static Lighting LightOf(OperationState state) => state != OperationState.Resting ? Lighting.Portrait with { Rim = 1 }
        : Lighting.Portrait with { Sun = new Vector3(.5f, .6f, 1) * 1.7f, Sky = new Vector3(.5f, .5f, 1) * .8f, Rim = 1.4f };

    /// <summary>In which he came. It is parked outside, where there is room for it.</summary>
    public virtual Node? Vehicle() => null;

    public virtual void OnAwake()
    {
        // No second passes behind what covers the road, so what did has to be found out afterwards.
        desk.Lifetime.Own(desk.Boosters.TimersPaused.Subscribe(isPaused =>
        {
            Refresh();
            _isHeld = isPaused;
        }));
        desk.Lifetime.Own(desk.Clocks.Seconds.AsUnitObservable().Prepend(Unit.Default).Subscribe(_ => Refresh()));
        desk.Lifetime.Own(_state.CombineLatest(desk.Boosters.TimersPaused, (state, isPaused) => state == OperationState.Running && !isPaused && IsThere)
            .DistinctUntilChanged().Subscribe(Show));
        desk.Lifetime.Own(Runtime.Current.Loop.On(Phase.Update, () =>
        {
            if (_state.Value == OperationState.Running && !desk.Boosters.TimersPaused.CurrentValue && IsThere)
                Watch();
        }, plan.Name));
    }

    public void ShowCard() => desk.Cards.Only()?.Show(plan.Card);

    /// <returns>False while it or another one runs, while it rests, and where there is none.</returns>
    public bool Start()
    {
        if (!CanStart)
            return false;
        desk.Time.Begin(plan.Timer);
        desk.Analytics.Send(plan.Report, ("level", Card!.Level), ("duration", Math.Round(Length.TotalSeconds)), ("income", MoneyACar.GetValue()));
        Refresh();
        if (!IsKnownHere)
        {
            PrefsManager.SetInt(plan.Seen, 1);
            desk.Camera.CameraMover.AnimateToT(Place, .3f).Detach();
        }
        return true;
    }

    /// <summary>It ends at once, and rests as long as after any other run.</summary>
    public void Stop()
    {
        if (_state.Value != OperationState.Running)
            return;
        desk.Time.Postpone(plan.Timer, -Left);
        Refresh();
    }

    /// <summary>It needs no more rest.</summary>
    public void Wake()
    {
        if (_state.Value != OperationState.Resting)
            return;
        PrefsManager.DeleteKey(plan.Timer);
        Refresh();
    }

    /// <summary>It begins or ends, or a scene does.</summary>
    protected abstract void Show(bool isAtWork);

    /// <summary>In each frame while it is at work.</summary>
    protected abstract void Watch();

    /// <summary>A car has got into it. Luck doubles what it pays, now and then.</summary>
    protected void Pay(Vector3 car, Vector3 over)
    {
        var money = MoneyACar * (desk.Cards.Only()?.Doubles(car) == true ? 2 : 1).AsSafeDouble();
        desk.LevelStats.Stats.AddMoney(money);
        desk.Incomes.SpawnEffect(money, over);
    }

    void Refresh()
    {
        var passed = desk.Time.Now - _seenAt;
        if (_state.Value == OperationState.Running && _isHeld)
        {
            // Saved times know whole seconds only.
            passed = TimeSpan.FromSeconds(Math.Floor(passed.TotalSeconds));
            desk.Time.Postpone(plan.Timer, passed);
        }
        _seenAt += passed;
        _state.Value = desk.Time.GetLeft(plan.Timer, Length) > TimeSpan.Zero ? OperationState.Running
            : desk.Time.GetLeft(plan.Timer, Length + Rest) > TimeSpan.Zero ? OperationState.Resting
            : OperationState.Ready;
    }
}

public enum OperationState { Ready, Running, Resting }
