namespace Events;

/// <summary>The screen over an event's level: the usual one, with a way home.</summary>
public sealed class LevelEventGameScreen : GameScreen
{
    MSceneLoader _levels;

    public Button ExitButton { get; private set; }

    void Construct(MSceneLoader levels) => _levels = levels;

    protected override Node Top(Kit kit)
    {
        var exit = kit.RoundButton(Icon.Road).At(Corner.TopRight, -31, -172);
        ExitButton = exit;
        return exit;
    }

    protected override void OnAwakeInner()
    {
        base.OnAwakeInner();
        ExitButton.Clicked += _levels.ReturnFromLevelEventLevel;
    }
}
