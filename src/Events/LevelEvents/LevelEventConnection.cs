using LiveOps;

namespace Events;

/// <summary>Events are played with others: while their server can't be reached, the player can only wait, or go home.</summary>
sealed class LevelEventConnection(LevelEvents events, LiveOpsService liveOps, MUI ui, Linker level, ConnectionChecker? server = null)
{
    static readonly TimeSpan Interval = TimeSpan.FromSeconds(5);

    bool _isLate;

    /// <summary>A backend that is a part of the game can always be reached.</summary>
    public void OnStart()
    {
        if (events.Here is { Run: > 0 } && liveOps.IsHosted)
            server?.StartCheckConnectionAsync(Interval, () => Note(hasAnswered: true), () => Note(hasAnswered: false), level.Token).Detach();
    }

    /// <summary>One answer may be late, or get lost.</summary>
    void Note(bool hasAnswered)
    {
        if (hasAnswered)
            ui.OpenedWindows.OfType<LevelEventNoInternetBlocker>().FirstOrDefault()?.CloseByFade();
        else if (_isLate)
            ui.ShowWindowByFade<LevelEventNoInternetBlocker>();
        _isLate = !hasAnswered;
    }
}

/// <summary>Covers the level of an event until its server answers. After a while it also offers the way home.</summary>
public sealed class LevelEventNoInternetBlocker : Window
{
    const double ExitDelay = 10;

    MSceneLoader _levels;
    Popup _popup;
    KitButton _home;

    void Construct(MSceneLoader levels) => _levels = levels;

    protected override Node Build(Kit kit) => _popup = kit.Popup("connection_title", HeaderLook.Blue,
        kit.Showcase(RarityLook.Rare, 1010, 420).With(kit.RadioWaves()), kit.Paragraph("event_needs_others"),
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
        Tween.After(ExitDelay, () =>
        {
            _home.Node.ActiveSelf = true;
            Runtime.Current.Pointers.LetLook();
        }).Unscaled().Link(Node);
    }
}
