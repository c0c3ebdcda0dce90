using R3;

namespace Game;

/// <summary>Connects the level with the screen before it: what the player hears, feels and sees fly after a tap.</summary>
sealed class LevelFeedback : BaseSystem
{
    readonly Scope _level;

    public LevelFeedback(Infos infos, Linker lifetime, Scope level) : base(infos, lifetime)
    {
        _level = level;
        Follow<PushableCharacterInfo>(worker => worker.Pushing.Subscribe(OnPushed).AddTo(worker.LifetimeDisposables));
    }

    protected override void OnSystemEnable()
    {
        Lifetime.Own(_level.Get<SStationIncome>().HandCollected.Subscribe(OnCollected));
        Lifetime.Own(_level.Get<QueuedEventsController>().FollowLock(isLocked => _level.Get<RayCastService>().AreClicksLocked = isLocked));
        var (ui, roads) = (_level.Get<MUI>(), _level.Get<RoadSegmentUnlocker>());
        Lifetime.Own(ui.WindowOpened.Subscribe(window => roads.IsHeld |= window is LevelUpgradeScreen));
        Lifetime.Own(ui.WindowClosing.Subscribe(window => roads.IsHeld &= window is not LevelUpgradeScreen));
    }

    void OnCollected(IncomePin pin)
    {
        _level.Get<MVibration>().PlayVibro(VibroEvent.AutoCollect);
        if (Runtime.Current.Display.IsWatched)
            _level.Get<MoneyFlight>().Play(pin.Car.MovableTransform.Node, RewardAnimationSpeed.HUD);
    }

    void OnPushed(PushableCharacterInfo worker)
    {
        // Workers who are hurried along by chance shouldn't be heard in the middle of a scene.
        if (!_level.Get<QueuedEventsController>().HasCurrentEvent)
        {
            _level.Get<MVibration>().PlayVibro(VibroEvent.Tap);
            _level.Get<MAudio>().PlayWorldSound(AudioEvent.WorkerSpeedUp);
        }
        if (Runtime.Current.Display.IsWatched)
            Fx.Play(worker.Node.Parent!, Fx.Fountain(Icon.Bolt, 3, .8f), worker.CharacterInfo.DialoguePoint.Position);
    }
}
