using R3;

namespace Game;

/// <summary>Shows the way with an arrow, and a word if need be. Everything else works as ever, and lessons that lead the player hide it.</summary>
public sealed class Signpost(MUI ui, MPool pool, Portraits portraits, QueuedEventsController queue, TipController tips)
{
    /// <summary>Points at something until the result is disposed.</summary>
    /// <param name="find">What to tap next, asked in every frame. Null while there is nothing to show.</param>
    /// <param name="hint">The key of what the hero says about it.</param>
    /// <param name="findOthers">What the arrow mustn't hide.</param>
    public IDisposable PointAt(Func<Node?> find, string? hint = null, Func<IReadOnlyList<Rect>>? findOthers = null)
    {
        var arrow = new Arrow(ui.Overlay, pool, findOthers ?? (() => []), () => hint is null ? null : TutorialBubble.Show(ui.Overlay, portraits, hint, waitsForTap: false));
        return Disposable.Combine(
            Runtime.Current.Loop.On(Phase.Update, () => arrow.Follow(queue.CurrentHolder is QueuedTutorial ? null : find(), isSilent: tips.IsShown), nameof(Signpost)), arrow);
    }

    /// <summary>Ends when nothing has the screen, and no offer waits for it.</summary>
    public Task WaitFree(CancellationToken token) => Wait.Until(() => !queue.HasCurrentEvent && !queue.HoldsEvent(Urgency.Offer), token);

    sealed class Arrow(Node overlay, MPool pool, Func<IReadOnlyList<Rect>> findOthers, Func<TutorialBubble?> speak) : IDisposable
    {
        Node? _target;
        Highlight? _place;
        UIArrow? _arrow;
        TutorialBubble? _words;

        /// <param name="isSilent">The words wait, because the player has asked for others.</param>
        public void Follow(Node? target, bool isSilent)
        {
            if (target is not { IsActive: true })
                target = null;
            if (target != _target)
                Turn(target);
            if (isSilent)
                Hush();
            else if (_place is not null && _words is null && (_words = speak()) is not null)
                _place.Take(_words);
        }

        public void Dispose()
        {
            Hush();
            _arrow?.TryFree();
            if (_place?.Exists() ?? false)
                _place.Node.Destroy();
            (_target, _place, _arrow) = (null, null, null);
        }

        void Turn(Node? target)
        {
            Dispose();
            if ((_target = target) is null)
                return;
            _place = Highlight.Of(target!, overlay, isLit: false);
            _place.Others = findOthers();
            _arrow = pool.Get(UIArrow.Template, overlay);
            _place.Take(_arrow);
        }

        void Hush()
        {
            _words?.Dispose();
            _words = null;
        }
    }
}
