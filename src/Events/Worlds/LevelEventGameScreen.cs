namespace Events;

/// <summary>The screen over an event's level: the usual one, with a way home.</summary>
sealed class LevelEventGameScreen : GameScreen
{
    MSceneLoader _levels;
    Button _exit;

    public override string WindowType => "LevelEventGameScreen";

    void Construct(MSceneLoader levels) => _levels = levels;

    protected override Node Top(Kit kit) => _exit = kit.RoundButton(Icon.Road).At(Corner.TopRight, -31, -172);

    protected override void OnAwakeInner()
    {
        base.OnAwakeInner();
        _exit.Clicked += _levels.ReturnFromLevelEventLevel;
    }
}
