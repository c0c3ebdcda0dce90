namespace Game;

/// <summary>Covers the game while something else takes its place. Each serves once.</summary>
public abstract class SceneFader : Component
{
    readonly Group _group = new() { Alpha = 0 };

    /// <summary>Above everything else in the game.</summary>
    protected virtual int Order => 900;

    /// <summary>Seconds, whatever the game's own time does.</summary>
    protected virtual float FadeInTime => .5f;
    protected virtual float FadeOutTime => FadeInTime;

    /// <summary>Puts the screen over the game.</summary>
    public async Task FadeIn(CancellationToken token)
    {
        await Prepare(token);
        var root = Node.Ui(GetType().Name);
        root.Add(new Canvas { Order = Order });
        root.Add(_group);
        root.Add(this);
        root.Add([.. Build(new())]);
        Runtime.Current.Scenes.Lasting.Add(root);
        await Fade(1, FadeInTime, token);
    }

    public Task FadeOut(CancellationToken token)
    {
        _group.BlocksTaps = false;
        return Fade(0, FadeOutTime, token);
    }

    /// <summary>Takes the screen away, however far it got.</summary>
    public void Clear() => Node?.Destroy();

    /// <summary>How much is done, from 0 to 1.</summary>
    public virtual void OnProgressUpdated(float progress) { }

    /// <summary>Brings to an end what the screen still shows.</summary>
    public virtual Task AnimateLeftParts(CancellationToken token) => Task.CompletedTask;

    /// <summary>Tells of a failure, and ends when the player wants to try again.</summary>
    public async Task AskToRetry(Exception exception, Func<string, bool>? support, CancellationToken token)
    {
        var popup = new Kit().FailurePopup(exception, support);
        Node.Add(popup);
        await popup.Retry(token);
        popup.Node.Destroy();
    }

    /// <summary>Before anything of the screen is seen.</summary>
    protected virtual Task Prepare(CancellationToken token) => Task.CompletedTask;

    protected abstract IEnumerable<Node> Build(Kit kit);

    /// <summary>Not a tween: all tweens end with a level, and this cover may just be fading then.</summary>
    Task Fade(float alpha, float seconds, CancellationToken token)
    {
        var (from, start) = (_group.Alpha, Clock.UnscaledTime);
        return HasArrived() ? Task.CompletedTask : Wait.Until(HasArrived, token);

        bool HasArrived()
        {
            var share = seconds > 0 ? Math.Min(1, (float)(Clock.UnscaledTime - start) / seconds) : 1;
            _group.Alpha = float.Lerp(from, alpha, share);
            return share >= 1;
        }
    }
}
