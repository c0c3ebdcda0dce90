using System.Numerics;
using R3;

namespace Features;

/// <summary>
/// A speed camera that the player sets up by the road for some minutes. Each customer who passes has his picture taken and pays for it; then the
/// camera rests. It goes on after a restart.
/// </summary>
sealed class FlashTrapRun(
    VaultBuffsService vault, VaultDice dice, InvestorRewardCalculator investor, MLevelStats levelStats, GameStats stats, ICurrentLevel current, Infos infos,
    SStationIncome incomes, MCamera camera, FairClock time, ClocksService clocks, MAnalytics analytics, Linker level)
{
    /// <summary>A run pays about a minute or two of the level's income.</summary>
    const double InvestorsAPhoto = .04;

    static readonly TimeSpan Length = TimeSpan.FromSeconds(272.72726), Rest = TimeSpan.FromSeconds(600);
    static readonly Vector3 OverCamera = new(0, 2.8f, 0);

    readonly ReactiveProperty<FlashTrapState> _state = new();
    readonly HashSet<TrafficCar> _photographed = [];
    FlashTrapCamera _camera;

    /// <summary>The first level has enough to tell without it.</summary>
    public bool IsThere => Card.IsOwned && stats.LevelNumber > 0;

    public ReadOnlyReactiveProperty<FlashTrapState> State => _state;

    /// <summary>Until the run or the rest is over.</summary>
    public TimeSpan Left => _state.Value == FlashTrapState.Running ? time.GetLeft(VaultKeys.FlashTrapTimedOperationTimer, Length)
        : time.GetLeft(VaultKeys.FlashTrapTimedOperationTimer, Length + Rest);

    public SafeDouble MoneyAPhoto => investor.RewardClamped * (InvestorsAPhoto * vault.Stats[VaultStats.FlashTrapIncome]).AsSafeDouble();

    VaultBuff Card => vault[PrefKeys.FlashTrapVaultCard];

    public void OnAwake()
    {
        _camera = FlashTrapCamera.Create(current.Level);
        level.Own(clocks.Seconds.AsUnitObservable().Prepend(Unit.Default).Subscribe(_ => Refresh()));
        level.Own(_state.Subscribe(state => _camera.Show(state == FlashTrapState.Running)));
        level.Own(Runtime.Current.Loop.On(Phase.Update, Watch, nameof(FlashTrapRun)));
    }

    /// <returns>False while it runs or rests, or isn't there.</returns>
    public bool Start()
    {
        if (!IsThere || _state.Value != FlashTrapState.Ready)
            return false;
        time.Begin(VaultKeys.FlashTrapTimedOperationTimer);
        analytics.Send("flash_trap_card_activation", ("level", Card.Level + 1), ("duration", Math.Round(Length.TotalSeconds)), ("income", MoneyAPhoto.GetValue()));
        Refresh();
        if (!PrefsManager.HasKey(PrefKeys.FlashTrapZoomedOnLevel))
        {
            PrefsManager.SetInt(PrefKeys.FlashTrapZoomedOnLevel, 1);
            camera.CameraMover.AnimateToT(_camera.Transform.Position, .3f).Detach();
        }
        return true;
    }

    void Refresh() => _state.Value =
        time.GetLeft(VaultKeys.FlashTrapTimedOperationTimer, Length) > TimeSpan.Zero ? FlashTrapState.Running
        : time.GetLeft(VaultKeys.FlashTrapTimedOperationTimer, Length + Rest) > TimeSpan.Zero ? FlashTrapState.Resting
        : FlashTrapState.Ready;

    void Watch()
    {
        if (_state.Value != FlashTrapState.Running || !IsThere)
            return;
        foreach (var car in infos.All<TrafficCar>())
            if (_camera.Sees(car.MovableTransform.Position) && _photographed.Add(car))
                Photograph(car);
        // Who has left and comes again, pays again.
        _photographed.RemoveWhere(car => !_camera.IsNear(car.MovableTransform.Position));
    }

    void Photograph(TrafficCar car)
    {
        var money = MoneyAPhoto * (dice.Strikes(VaultStats.DoubleIncome, car.MovableTransform.Position) ? 2 : 1).AsSafeDouble();
        levelStats.Stats.AddMoney(money);
        _camera.Flash();
        incomes.SpawnEffect(money, _camera.Transform.Position + OverCamera);
    }
}

enum FlashTrapState { Ready, Running, Resting }
