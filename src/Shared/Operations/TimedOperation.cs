using System.Numerics;
using R3;

namespace Shared;

/// <summary>
/// Something that the player starts by the campaign's road for some minutes: each car that gets into it pays once more. Then the operation
/// rests. It goes on after a restart. Behind a scene or a commercial nothing happens, but its time runs on. Only one runs at a time.
/// </summary>
public abstract class TimedOperation(OperationPlan plan, OperationDesk desk)
{
    /// <summary>How long a run takes.</summary>
    public static readonly TimeSpan Length = TimeSpan.FromSeconds(272.72726);

    static readonly TimeSpan Rest = TimeSpan.FromSeconds(600);

    readonly ReactiveProperty<OperationState> _state = new();

    public OperationPlan Plan => plan;

    /// <summary>None while the player doesn't have the card.</summary>
    public OperationCard? Card => desk.Cards.Only()?.Find(plan.Card);

    public bool CanUpgradeCard => desk.Cards.Only()?.CanUpgrade(plan.Card) == true;

    /// <summary>There are no operations on the first level.</summary>
    public bool IsThere => Card is not null && desk.Stats.LevelNumber > 0;

    public ReadOnlyReactiveProperty<OperationState> State => _state;

    /// <summary>Time until the run or the rest is over.</summary>
    public TimeSpan Left => desk.Time.GetLeft(plan.Timer, _state.Value == OperationState.Running ? Length : Length + Rest);

    public SafeDouble MoneyACar => desk.Investor.RewardClamped * (plan.InvestorsACar * (Card?.Income ?? 0)).AsSafeDouble();

    /// <summary>The operation isn't resting, and no other one runs.</summary>
    public bool CanStart => IsThere && _state.Value == OperationState.Ready && desk.All.Value.All(other => other.State.CurrentValue != OperationState.Running);

    /// <summary>The player has started the operation on this level before.</summary>
    public bool IsKnownHere => PrefsManager.GetBool(plan.Seen);

    protected Level Level => desk.Current.Level;

    /// <summary>Where the camera goes when the player starts the operation for the first time on a level.</summary>
    protected abstract Vector3 Place { get; }

    /// <summary>The guest who does the work, as he is seen through the window of his room.</summary>
    public abstract Node Guest(Kit kit, OperationState state);

    /// <summary>The light in his room: with the lamp on, or while he sleeps.</summary>
    protected static Lighting LightOf(OperationState state) => state != OperationState.Resting ? Lighting.Portrait with { Rim = 1 }
        : Lighting.Portrait with { Sun = new Vector3(.5f, .6f, 1) * 1.7f, Sky = new Vector3(.5f, .5f, 1) * .8f, Rim = 1.4f };

    /// <summary>What the guest came in. It is parked outside, where there is room for it.</summary>
    public virtual Node? Vehicle() => null;

    public virtual void OnAwake()
    {
        desk.Lifetime.Own(Observable.Merge(desk.Clocks.Seconds.AsUnitObservable(), desk.Boosters.TimersPaused.AsUnitObservable()).Subscribe(_ => Refresh()));
        desk.Lifetime.Own(_state.CombineLatest(desk.Boosters.TimersPaused, (state, isPaused) => state == OperationState.Running && !isPaused && IsThere)
            .DistinctUntilChanged().Subscribe(Show));
        desk.Lifetime.Own(Runtime.Current.Loop.On(Phase.Update, () =>
        {
            if (_state.Value == OperationState.Running && !desk.Boosters.TimersPaused.CurrentValue && IsThere)
                Watch();
        }, plan.Name));
    }

    public void ShowCard() => desk.Cards.Only()?.Show(plan.Card);

    /// <returns>False if it can't start now.</returns>
    public bool Start()
    {
        if (!CanStart)
            return false;
        desk.Time.Begin(plan.Timer);
        desk.Analytics.Send(plan.Report, ("level", Card!.Level), ("duration", Math.Round(Length.TotalSeconds)), ("income", MoneyACar.GetValue()));
        Refresh();
        if (!IsKnownHere)
        {
            PrefsManager.SetBool(plan.Seen, true);
            desk.Camera.CameraMover.AnimateToT(Place, .3f).Detach();
        }
        return true;
    }

    /// <summary>Ends the run early. The rest is as long as after any other run.</summary>
    public void Stop()
    {
        if (_state.Value != OperationState.Running)
            return;
        desk.Time.Postpone(plan.Timer, -Left);
        Refresh();
    }

    /// <summary>Ends the rest early.</summary>
    public void Wake()
    {
        if (_state.Value != OperationState.Resting)
            return;
        PrefsManager.DeleteKey(plan.Timer);
        Refresh();
    }

    /// <summary>Shows or hides what goes on by the road, when the operation begins or ends, and when a scene does.</summary>
    protected abstract void Show(bool isAtWork);

    /// <summary>Called in each frame while the operation runs.</summary>
    protected abstract void Watch();

    /// <summary>Pays for a car that has got into the operation. Now and then, luck doubles that.</summary>
    protected void Pay(Vector3 car, Vector3 over)
    {
        var money = MoneyACar * (desk.Cards.Only()?.Doubles(car) == true ? 2 : 1).AsSafeDouble();
        desk.LevelStats.Stats.AddMoney(money);
        desk.Incomes.SpawnEffect(money, over);
        desk.Sounds.Play(Effects.Coin, car);
    }

    void Refresh() => _state.Value =
        desk.Time.GetLeft(plan.Timer, Length) > TimeSpan.Zero ? OperationState.Running
        : desk.Time.GetLeft(plan.Timer, Length + Rest) > TimeSpan.Zero ? OperationState.Resting
        : OperationState.Ready;
}

public enum OperationState { Ready, Running, Resting }
