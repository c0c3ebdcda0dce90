namespace Features;

/// <summary>
/// A freight box falls from the sky, something inside starts its engine, and out comes a car, or a whole load of them. It only shows: the
/// cards are the player's already. A tap in the middle of a motion ends that at once.
/// </summary>
sealed partial class AutoparkChestScreen : ModeledWindow<CarLoot>
{
    MAudio _audio;
    MVibration _vibration;
    Tween? _motion;

    public enum Step { Falling, Waiting, Opening, Open }

    public override string WindowType => "AutoparkChestScreen";
    public override bool IsFullScreen => true;
    public override bool KeepsScreen => true;

    public Step State { get; private set; }

    /// <summary>The whole screen, until all has been seen.</summary>
    public Button TapArea => _tap;
    public Button SkipButton => _skip;
    public KitButton ParkButton => _park;

    void Construct(MAudio audio, MVibration vibration) => (_audio, _vibration) = (audio, vibration);

    protected override void OnAwakeInner()
    {
        _tap.Clicked += GoOn;
        _skip.Clicked += Skip;
        _park.Clicked += CloseByFade;
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        Dress();
        if (Model.Chests > 0)
        {
            State = Step.Falling;
            Play(Fall());
        }
        else
            Reveal();
    }

    protected override void OnClosed()
    {
        _motion?.Kill();
        Clear();
    }

    /// <summary>The key for back does what a tap does, and leaves when there is nothing more to see.</summary>
    internal override void GoBack()
    {
        if (State == Step.Open)
            CloseByFade();
        else
            GoOn();
    }

    internal void GoOn()
    {
        if (_motion is { IsActive: true })
            _motion.Complete(withCallbacks: true);
        else if (State == Step.Waiting)
        {
            State = Step.Opening;
            Play(Knock());
        }
    }

    /// <summary>To the end, whatever has to happen on the way.</summary>
    internal void Skip()
    {
        while (State != Step.Open)
            GoOn();
    }

    void Play(Sequence motion) => _motion = motion.Link(Node);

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

    /// <summary>Nothing is left but to park them.</summary>
    void Finish()
    {
        State = Step.Open;
        _tap.Node.ActiveSelf = _skip.Node.ActiveSelf = false;
        Runtime.Current.Pointers.LetRest();
    }
}
