using R3;

namespace Game;

/// <summary>
/// Takes the player by the hand. For as long as its run lasts, the level and the windows of the lesson are deaf to all taps but
/// those on what it points at. Any other window, a dialogue or a chest, works as ever, and the guide waits for it.
/// </summary>
public sealed class Guide
{
    /// <summary>Seconds that the guide looks for something before it lets the player go.</summary>
    const double Patience = 8;

    readonly TutorialRun _run;
    readonly Scope _level;
    readonly MUI _ui;
    readonly Type[] _windows;
    readonly HashSet<Node> _allowed = [];

    internal Guide(TutorialRun run, Scope level, Type[] windows)
    {
        (_run, _level, _ui) = (run, level, level.Get<MUI>());
        _windows = [typeof(GameScreen), typeof(FadeScreen), .. windows];
        var taps = Runtime.Current.Ui;
        run.Take(() => taps.Admits = Admits, () => taps.Admits = null);
        Runtime.Current.Pointers.Cancel();
        var queue = level.Get<QueuedUIMediator>();
        foreach (var window in windows)
            run.Hold(queue.LetPass(window));
    }

    [Flags]
    enum Cue { Arrow = 1, Light = 2, TapOn = 4 }

    /// <summary>Who gives the hints from now on. Null for the hero.</summary>
    public PlayerDialogueConfig? Speaker { get; set; }

    CancellationToken Token => _run.Token;
    FadeScreen Darkness => _ui.GetWindow<FadeScreen>();

    /// <summary>Lets something be tapped without pointing at it.</summary>
    public IDisposable Allow(Node target)
    {
        target.GetInParents<LockableButton>()?.ForceUnlock();
        return _run.Take(() => _allowed.Add(target), () => _allowed.Remove(target));
    }

    /// <summary>Points at something until the player has done what it is for.</summary>
    /// <param name="find">Asked in every frame: the thing may come late, or be made anew.</param>
    /// <param name="hint">The key of what the hero says about it. Null: the arrow is enough.</param>
    /// <param name="reason">Something that shines through the darkness too, such as the quest that asks for it.</param>
    public async Task Lead(Func<Node?> find, Func<bool> isDone, string? hint = null, Func<Node?>? reason = null)
    {
        while (!isDone())
        {
            await Settle();
            await Expect(() => isDone() || CanBeTapped(find()));
            if (isDone())
                return;
            var target = find()!;
            BringIntoSight(target);
            using (Allow(target))
            using (Show(target, Cue.Arrow | Cue.Light, hint, reason?.Invoke() is { } lit ? [lit] : []))
                await Wait.Until(() => isDone() || find() != target || !CanBeTapped(target) || !Seen.All(IsLed), Token);
        }
    }

    /// <summary>The same for a button at the side of the main screen, which may be folded away.</summary>
    public async Task LeadAside(GameScreenScrollElementType place, Func<bool> isDone, string? hint = null)
    {
        await Settle();
        var screen = _ui.GetWindow<GameScreen>();
        var column = screen.ColumnOf(place);
        // The button may have come in this very moment, and needs its place first.
        await Wait.Frames(2, Token);
        await column.Focus(place, Token);
        using (column.Freeze())
        using (_run.Hold(screen.MakeRoomBeside(column)))
            await Lead(() => column.Shown.FirstOrDefault(shown => shown.Type == place).Button?.Node, isDone, hint);
    }

    /// <summary>Points at a window's close button until the window goes.</summary>
    public Task LeadOut(Window window) => Lead(() => CloseButton(window), () => window.IsLeft);

    /// <summary>
    /// The lesson is over, and everything in the window works as ever. An arrow stands at its close button until the player leaves.
    /// </summary>
    /// <param name="words">What the arrow doesn't cover.</param>
    public Task LetStay(Window place, params IReadOnlyList<Node> words) => LetStay(place, () => CloseButton(place), () => false, words);

    /// <summary>The same without an arrow: there is more to do, or it would lie on what the player reads.</summary>
    public Task LetLookAround(Window place) => LetStay(place, () => null, () => false);

    /// <summary>The same with an arrow at something that is worth a look, until the player has seen it.</summary>
    public async Task LetStay(Window place, Func<Node?> find, Func<bool> isSeen, params IReadOnlyList<Node> words)
    {
        using var taps = _run.Take(() => Runtime.Current.Ui.Admits = null, () => Runtime.Current.Ui.Admits = Admits);
        using var screen = _run.Hold(_level.Get<QueuedEventsController>().LeaveToPlayer());
        while (!IsOver())
        {
            await Wait.Until(() => IsOver() || Target() is not null, Token);
            if (Target() is { } target)
                using (Show(target, Cue.Arrow, others: words))
                    await Wait.Until(() => IsOver() || Target() != target, Token);
        }

        bool IsOver() => place.IsLeft || isSeen();
        // Meanwhile another lesson may begin there, which points at something else.
        Node? Target() => Runtime.Current.Ui.Admits is null && _ui.OpenedWindows.Last(window => window is not FadeScreen) == place ? find() : null;
    }

    /// <summary>Leaves the player alone for some seconds with what has just happened in a window.</summary>
    public async Task LetLook(Window window, double seconds)
    {
        using (Allow(CloseButton(window)))
            await Flow.Race(Token, token => Wait.Until(() => window.IsLeft, token), token => Wait.Seconds(seconds, token));
    }

    /// <summary>Says what something is. Ends with a tap anywhere, once there was time to see it.</summary>
    /// <param name="others">What else is lit, because the hint is about all of it.</param>
    public async Task Explain(Node target, string hint, params IReadOnlyList<Node> others)
    {
        do
            await Settle();
        while (!await IsRead(target, hint, others));
    }

    /// <returns>False when something else has come onto the screen. Then the hint is shown again afterwards.</returns>
    async Task<bool> IsRead(Node target, string hint, IReadOnlyList<Node> others)
    {
        var anywhere = new Kit().TapArea().Fill();
        using var shown = Show(target, Cue.Light | Cue.Arrow | Cue.TapOn, hint, others);
        await Wait.Seconds(FadeScreen.AppearDur, Token);
        // Taps of a player who is still busy with something else don't count until he has had time to read it.
        Runtime.Current.Pointers.LetRest(atMost: hint.LocalizedOrTerm().ReadingTime());
        using var taps = _run.Take(() => _ui.Overlay.Add(anywhere.Node), anywhere.Node.Destroy);
        using var keys = _run.Take(() => _ui.Anywhere = anywhere, () => _ui.Anywhere = null);
        using (Allow(anywhere.Node))
            return await Flow.Race(Token, anywhere.NextClick, token => Wait.Until(() => !Seen.All(IsLed), token)) == 0;
    }

    /// <summary>Lights a button for some seconds, or until it is tapped.</summary>
    public async Task Flash(Button button, double seconds)
    {
        await Settle();
        using (Allow(button.Node))
        using (Show(button.Node, Cue.Light))
            await Flow.Race(Token, button.NextClick, token => Wait.Seconds(FadeScreen.AppearDur + seconds, token));
    }

    /// <summary>Ends when nothing is on the screen that doesn't belong to the lesson.</summary>
    public async Task Settle()
    {
        if (!IsSettled())
            await Wait.Until(IsSettled, Token);

        // The darkness doesn't count: it may stay for the next step.
        bool IsSettled() => Seen.All(window => IsLed(window) && (!window.IsClosing || window is FadeScreen))
            && _level.Find<StarsUIAnimator>() is not { HasPendingStarFlights: true };
    }

    /// <summary>Waits for what should happen by itself in a moment. If it doesn't, the lesson fails and the player is free.</summary>
    public async Task Expect(Func<bool> hasHappened, double seconds = Patience)
    {
        if (!hasHappened() && await Flow.Race(Token, token => Wait.Until(hasHappened, token), token => Wait.Seconds(seconds, token)) == 1)
            throw new TimeoutException("What the lesson waits for doesn't come.");
    }

    IDisposable Show(Node target, Cue cue, string? hint = null, params IReadOnlyList<Node> others)
    {
        var shown = new CompositeDisposable();
        var place = Highlight.Of(target, _ui.Overlay);
        place.Others = [.. others.Select(other => other.Rect)];
        if (cue.HasFlag(Cue.Light))
        {
            Darkness.SetTarget(place.Mask);
            Darkness.OpenByFade();
            foreach (var other in others)
                Darkness.SetAdditionalTarget(Highlight.Around(other.Rect));
            shown.Add(Disposable.Create(Darkness.CloseByFade));
        }
        if (cue.HasFlag(Cue.Arrow))
        {
            var arrow = _level.Get<MPool>().Get(UIArrow.Template, _ui.Overlay);
            place.Take(arrow);
            shown.Add(Disposable.Create(() => arrow.TryFree()));
        }
        if (hint is not null)
        {
            var bubble = TutorialBubble.Show(_ui.Overlay, _level.Get<Portraits>(), hint, cue.HasFlag(Cue.TapOn), Speaker);
            place.Take(bubble);
            shown.Add(bubble);
        }
        shown.Add(Allow(place.Node));
        shown.Add(Disposable.Create(place.Node.Destroy));
        return _run.Hold(shown);
    }

    /// <summary>The player may have scrolled away from it before the lesson began, and can't scroll back now.</summary>
    static void BringIntoSight(Node target)
    {
        // A page that opens in this very frame hasn't its size yet.
        Runtime.Current.Ui.LayOut();
        target.GetInParents<ScrollView>()?.Show(target.Rect);
    }

    static Node CloseButton(Window window) => window.Node.All<WindowFrame>().First().CloseButton.Node;

    /// <summary>What lies behind a page is in nobody's way: the player may have opened it while the page was on its way.</summary>
    IEnumerable<Window> Seen => _ui.OpenedWindows.Where(window => !_ui.IsHidden(window));

    static bool CanBeTapped(Node? target) => target is { IsActive: true } && target.Get<Button>() is not { Interactable: false };

    bool IsLed(Window window) => Array.Exists(_windows, type => type.IsInstanceOfType(window));

    bool Admits(Node node)
    {
        if (_allowed.Any(node.IsIn))
            return true;
        if (node.GetInParents<Window>() is { } window)
            return !IsLed(window);
        return !node.IsIn(_ui.Canvas.Node) && node.GetInParents<Canvas>() is not { Root.InWorld: true };
    }
}

partial class TutorialRun
{
    /// <summary>From now on only what the guide points at can be tapped.</summary>
    /// <param name="windows">The windows through which the guide leads the player.</param>
    public Guide Guide(params Type[] windows)
    {
        foreach (var popup in Ui.OpenedWindows.OfType<PoolableWindow>().ToArray())
            popup.Close();
        return new(this, level, windows);
    }
}
