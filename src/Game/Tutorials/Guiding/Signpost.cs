using Engine;
using R3;

namespace Game;

/// <summary>Shows the way with an arrow alone. It takes nothing from the player, and stands aside for lessons that do.</summary>
public sealed class Signpost(MUI ui, MPool pool, QueuedEventsController queue)
{
    /// <summary>Until the result is disposed.</summary>
    /// <param name="find">What to tap next, asked in every frame. None: there is nothing to show just now.</param>
    public IDisposable PointAt(Func<Node?> find)
    {
        var arrow = new Arrow(ui.Overlay, pool);
        return Disposable.Combine(
            Runtime.Current.Loop.On(Phase.Update, () => arrow.Follow(queue.CurrentHolder is QueuedTutorial ? null : find()), nameof(Signpost)), arrow);
    }

    sealed class Arrow(Node overlay, MPool pool) : IDisposable
    {
        Node? _target;
        Highlight? _place;
        UIArrow? _arrow;

        public void Follow(Node? target)
        {
            if (target is not { IsActive: true })
                target = null;
            if (target == _target)
                return;
            Dispose();
            if ((_target = target) is null)
                return;
            _place = Highlight.Of(target!, overlay, takesTaps: false);
            _arrow = pool.Get(UIArrow.Template, overlay);
            _place.Take(_arrow);
        }

        public void Dispose()
        {
            _arrow?.TryFree();
            if (_place?.Exists() ?? false)
                _place.Node.Destroy();
            (_target, _place, _arrow) = (null, null, null);
        }
    }
}
