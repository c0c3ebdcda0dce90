namespace Game;

/// <summary>
/// Something is opened before the player's eyes, a tap at a time. It only shows: what comes out is the player's already.
/// </summary>
public abstract class StagedShow<TModel> : ModeledWindow<TModel>
{
    Tween? _motion;

    public override bool IsFullScreen => true;

    /// <summary>The button that leads on at the moment.</summary>
    public virtual Button ClickHandler => TapArea;

    /// <summary>Something is moving.</summary>
    public bool IsBusy => _motion is { IsActive: true };

    /// <summary>The whole screen. Taps have no sound of their own; what follows them has.</summary>
    protected Button TapArea { get; } = new Kit().TapArea().Fill();

    /// <summary>All has been seen.</summary>
    protected abstract bool IsOver { get; }

    /// <summary>The clock of all its motions.</summary>
    protected virtual TweenClock Pace => TweenClock.Unscaled;

    protected MAudio Audio { get; private set; }
    protected MVibration Vibration { get; private set; }

    void Construct(MAudio audio, MVibration vibration) => (Audio, Vibration) = (audio, vibration);

    /// <summary>Answers taps and the key for back.</summary>
    public void GoOn()
    {
        if (IsBusy)
            Hurry(_motion!);
        else if (IsOver)
            Leave();
        else
            ShowNext();
    }

    /// <summary>Puts everything where it stands before the first motion, and plays that.</summary>
    protected abstract void Begin();

    protected abstract void ShowNext();

    /// <summary>Takes away everything that the show has brought onto the stage.</summary>
    protected abstract void Clear();

    /// <summary>A tap in the middle of a motion ends that at once.</summary>
    protected virtual void Hurry(Tween motion) => motion.Complete(withCallbacks: true);

    /// <summary>The player has seen enough.</summary>
    protected virtual void Leave() => CloseByFade();

    /// <summary>To the end, whatever has to happen on the way.</summary>
    public virtual void Skip()
    {
        while (!IsOver)
            GoOn();
    }

    protected void Play(Tween motion) => _motion = motion.On(Pace).Link(Node);

    /// <summary>Leaves everything where it is.</summary>
    protected void Stop() => _motion?.Kill();

    protected override void OnAwakeInner()
    {
        TapArea.Node.Add(new SilentButton());
        TapArea.Clicked += GoOn;
    }

    protected override void OnOpened()
    {
        base.OnOpened();
        Begin();
    }

    protected override void OnClosed()
    {
        Stop();
        Clear();
    }

    internal override void GoBack() => GoOn();
    internal override void Confirm() => GoOn();
    internal override void TapAnywhere() => GoOn();
}
