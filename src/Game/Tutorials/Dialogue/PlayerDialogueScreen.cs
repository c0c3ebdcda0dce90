namespace Game;

/// <summary>People talk, large and alive, over the whole screen. A tap completes a line, the next one moves on.</summary>
public sealed partial class PlayerDialogueScreen : ModeledWindow<PlayerDialogueScreenModel>
{
    const float CharactersPerSecond = 35;

    readonly Signal _tapped = new();
    MAnalytics _analytics;
    MCamera _camera;
    MAudio _audio;
    PlayerDialogueConfig? _lastSpeaker;
    Tween? _printing;
    double _openedAt;
    int _totalTaps;

    /// <summary>A line begins to be printed.</summary>
    public event Action<DialogueLine>? LineActionStarted;

    /// <summary>Somebody steps forward or aside. Tells who is on the screen from then on.</summary>
    public event Action<IReadOnlyCollection<PlayerDialogueConfig>>? Regrouped;

    public bool IsPrintingNow => _printing is { IsActive: true };

    /// <summary>The line that is spoken or read now; none while the speakers come and go.</summary>
    public DialogueLine? CurrentLine { get; private set; }

    void Construct(MAnalytics analytics, MCamera camera, MAudio audio) => (_analytics, _camera, _audio) = (analytics, camera, audio);

    private protected override Button Anywhere => _back;

    public void SkipAllDialogues() => CloseByFade();

    protected override void OnAwakeInner() => _back.Clicked += () =>
    {
        _totalTaps++;
        _tapped.Fire();
    };

    protected override void OnOpened()
    {
        base.OnOpened();
        (_openedAt, _totalTaps, _lastSpeaker) = (Runtime.Current.Clock.Time, 0, null);
        Arrange();
    }

    protected override void SubscribeEvents() => Talk(OpenToken).Detach();

    protected override Tween FadeOut() => Hide(.2f);

    protected override void OnClosing()
    {
        _printing?.Kill();
        CurrentLine = null;
        base.OnClosing();
    }

    protected override void OnClosed()
    {
        Clear();
        Model.SkipButtonHolder?.SetSkipButtonInteractable(true);
        if (Model.DialogueID.Length > 0)
            _analytics.OnDialogueCompleted(Model.DialogueID, Model.Lines.Count, _totalTaps, Runtime.Current.Clock.Time - _openedAt);
    }

    /// <summary>However it ends, the screen closes: a failing interlude must not leave the player behind it.</summary>
    async Task Talk(CancellationToken token)
    {
        try
        {
            await Wait.Seconds(Model.AppearDelay, token);
            var isShown = false;
            foreach (var (index, line) in Model.Lines.Index())
            {
                UpdateScreen(index);
                if (!isShown)
                    await Play(Show(line), token);
                await Print(line, token);
                isShown = line.Interlude is null;
                if (line.Interlude is not { } interlude)
                    continue;
                await Play(Hide(.3f), token);
                await interlude(token);
            }
        }
        finally
        {
            if (!token.IsCancellationRequested)
                CloseByFade();
        }
    }

    /// <summary>Plays an entrance or an exit, during which nothing can be skipped.</summary>
    async Task Play(Tween entrance, CancellationToken token)
    {
        Model.SkipButtonHolder?.SetSkipButtonInteractable(false);
        await entrance.Wait(token);
        token.ThrowIfCancellationRequested();
        Model.SkipButtonHolder?.SetSkipButtonInteractable(true);
    }

    /// <summary>Ends when the player has seen the whole line and taps on.</summary>
    async Task Print(DialogueLine line, CancellationToken token)
    {
        var speaker = _speakers[line.Speaker];
        var characters = _text.Layout.CharacterCount;
        CurrentLine = line;
        speaker.Begin(line);
        if (line.Speaker.Tune is { } tune && line.Speaker != _lastSpeaker)
            _audio.Play(tune);
        _lastSpeaker = line.Speaker;
        _printing = _text.TypeTo(characters, characters / CharactersPerSecond).Link(Node).OnComplete(() =>
        {
            speaker.Finish();
            _more.Node.ActiveSelf = true;
        });
        LineActionStarted?.Invoke(line);

        await _tapped.Wait(token);
        if (IsPrintingNow)
        {
            _printing.Complete(withCallbacks: true);
            await _tapped.Wait(token);
        }
        CurrentLine = null;
    }
}
