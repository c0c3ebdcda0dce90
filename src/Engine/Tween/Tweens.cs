namespace Engine;

/// <summary>All tweens of the game.</summary>
public sealed class Tweens
{
    readonly PassList<Tween> _playing = new();
    readonly Clock _clock;
    readonly Action<Tween> _step;

    internal Tweens(GameLoop loop, Clock clock)
    {
        _clock = clock;
        _step = Step;
        loop.On(Phase.Tweens, () => _playing.Run(_step), nameof(Tweens));
    }

    public int Count => _playing.Count;

    /// <summary>Ends all tweens of an object, a graphic, a material or whatever else they were made for.</summary>
    public void Kill(object target) => End(tween => tween.Target == target, static tween => tween.Kill());

    /// <inheritdoc cref="Kill"/>
    public void Complete(object target) => End(tween => tween.Target == target, static tween => tween.Complete());

    /// <summary>Ends everything, when a scene ends. Flows that wait for a tween are cancelled, so that none of the scene's flows goes on.</summary>
    public void KillAll() => End(static _ => true, static tween => tween.End(TweenState.Cancelled));

    /// <summary>Ends all tweens of a tree of objects.</summary>
    public void KillIn(Node tree) => End(tween => tween.Owner?.IsIn(tree) ?? false, static tween => tween.Kill());

    /// <summary>Ends what belongs to something destroyed.</summary>
    internal void KillOrphans() => End(static tween => tween.IsOrphan, static tween => tween.Kill());

    internal void Add(Tween tween) => _playing.Add(tween);
    internal void Remove(Tween tween) => _playing.Remove(tween);

    void Step(Tween tween) => tween.Step(tween.Clock == TweenClock.Scaled ? _clock.Delta : _clock.UnscaledDelta);

    void End(Predicate<Tween> match, Action<Tween> end)
    {
        List<Tween> found = [];
        _playing.Run(tween => tween.Collect(match, found));
        foreach (var tween in found)
            end(tween);
    }
}
