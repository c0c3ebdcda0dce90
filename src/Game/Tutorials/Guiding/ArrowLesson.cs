using Engine;

namespace Game;

/// <summary>A lesson without words: an arrow stands at what the player could tap next, for as long as there is such a thing. It takes nothing from him.</summary>
public abstract class ArrowLesson(string endedKey, BaseTutorialService tutorials, MUI ui, MPool pool) : BaseTutorial(endedKey)
{
    UIArrow? _arrow;
    Node? _target;

    protected MUI Ui => ui;

    /// <summary>Asked in every frame. While another lesson leads the player, it isn't shown.</summary>
    protected abstract Node? Next { get; }

    public override void Subscribe() =>
        Disposable.Add(Runtime.Current.Loop.On(Phase.Update, () => PointAt(Next is { } next && !IsLed ? next : null), GetType().Name));

    public override void Dispose()
    {
        base.Dispose();
        PointAt(null);
    }

    protected override void OnEnded() => Dispose();

    bool IsLed => tutorials.Tutorials.Any(tutorial => tutorial is QueuedTutorial { IsDue: true });

    void PointAt(Node? target)
    {
        if (target == _target)
            return;
        _arrow?.TryFree();
        (_target, _arrow) = (target, target is null ? null : pool.Get(UIArrow.Template, ui.Overlay));
        _arrow?.SetFollowTarget(target!.Transform, new(0, target.Rect.Height / 2));
    }
}
