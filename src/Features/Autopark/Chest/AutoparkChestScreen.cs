namespace Features;

/// <summary>
/// A freight box falls from the sky, something inside starts its engine, and out comes a car, or a whole load of them.
/// </summary>
sealed partial class AutoparkChestScreen : StagedShow<CarLoot>
{
    public enum Step { Falling, Waiting, Opening, Open }

    bool _isSkipping;

    public override string WindowType => "AutoparkChestScreen";
    public override bool KeepsScreen => true;

    public Step State { get; private set; }

    public Button SkipButton => _skip;
    public KitButton ParkButton => _park;

    protected override bool IsOver => State == Step.Open;

    /// <summary>The game's own clock, which stands while a commercial runs.</summary>
    protected override TweenClock Pace => TweenClock.Scaled;

    public override void Skip()
    {
        _isSkipping = true;
        base.Skip();
        _isSkipping = false;
    }

    protected override void OnAwakeInner()
    {
        base.OnAwakeInner();
        _skip.Clicked += Skip;
        _park.Clicked += CloseByFade;
    }

    protected override void Begin()
    {
        Dress();
        if (Model.Chests > 0)
        {
            State = Step.Falling;
            Play(Fall());
        }
        else
            Reveal();
    }

    protected override void ShowNext()
    {
        if (State != Step.Waiting)
            return;
        State = Step.Opening;
        Play(Knock());
    }

    void AwaitTap()
    {
        State = Step.Waiting;
        _hint.Node.ActiveSelf = true;
    }

    void Reveal()
    {
        State = Step.Opening;
        Play(Model.Only is { } only ? DriveOut(only) : ThrowOut());
    }

    /// <summary>All cars have been shown, and only the button that parks them is left.</summary>
    void Finish()
    {
        State = Step.Open;
        TapArea.Node.ActiveSelf = _skip.Node.ActiveSelf = false;
        Runtime.Current.Pointers.LetRest();
    }
}
