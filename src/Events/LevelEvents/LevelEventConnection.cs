using R3;

namespace Events;

/// <summary>Events are played with others: while the backend doesn't answer, the player can only wait, or go home.</summary>
sealed class LevelEventConnection(LevelEvents events, LiveOpsService liveOps, ClocksService clocks, MUI ui, Linker level)
{
    /// <summary>How many seconds the backend has for its first answer.</summary>
    const int Patience = 5;

    public void OnStart()
    {
        if (events.Here is { Run: > 0 })
            level.Own(clocks.Seconds.Skip(Patience).Where(_ => !liveOps.IsActive).Subscribe(_ => ui.ShowWindowByFade<LevelEventNoInternetBlocker>()));
    }
}

/// <summary>Covers the level of an event until the backend answers. After a while it also offers the way home.</summary>
public sealed class LevelEventNoInternetBlocker : Window
{
    const double ExitDelay = 10;

    LiveOpsService _liveOps;
    MSceneLoader _levels;
    Popup _popup;
    KitButton _home;

    void Construct(LiveOpsService liveOps, MSceneLoader levels) => (_liveOps, _levels) = (liveOps, levels);

    protected override Node Build(Kit kit) => _popup = kit.Popup("connection_title", HeaderLook.Blue,
        kit.Showcase(RarityLook.Rare, 1010, 420).With(kit.RadioWaves(300)), kit.Paragraph("event_needs_others"),
        _home = kit.Button(Look.Green, "event_home").Sized(917, 190));

    protected override void OnAwakeInner()
    {
        _popup.CloseButton.Node.ActiveSelf = false;
        _home.Clicked += _levels.ReturnFromLevelEventLevel;
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        _home.Node.ActiveSelf = false;
        Tween.After(ExitDelay, () => _home.Node.ActiveSelf = true).Unscaled().Link(Node);
    }

    protected override void OnUpdate()
    {
        if (_liveOps.IsActive)
            CloseByFade();
    }
}
