using System.Runtime.CompilerServices;

namespace Engine;

partial class Tween
{
    List<Action>? _waiting;
    Node? _link;
    bool _completesWithLink;

    internal Action? AtStart { get; set; }
    internal Action? AtComplete { get; set; }
    internal Action? AtKill { get; set; }

    /// <summary>True when completed, false when killed. Cancelling the token kills the tween and the wait.</summary>
    public async Task<bool> Wait(CancellationToken token)
    {
        using var cancellation = token.Register(Kill);
        var isCompleted = await this;
        if (!isCompleted)
            token.ThrowIfCancellationRequested();
        return isCompleted;
    }

    public Awaiter GetAwaiter() => new(this);

    /// <summary>The node whose place or component it changes, if any.</summary>
    internal Node? Owner => Target is IPlaced placed ? placed.Transform.Node : null;

    internal bool IsOrphan => _link is { IsDestroyed: true } || Owner is { IsDestroyed: true } || Target is Component { Destroyed: true };

    internal void LinkTo(Node node, bool completes)
    {
        Unlink();
        (_link, _completesWithLink) = (node, completes);
        node.Deactivated += FollowLink;
    }

    void FollowLink()
    {
        if (_completesWithLink && !_link!.IsEnding)
            Complete();
        else
            Kill();
    }

    void Unlink()
    {
        if (_link is not null)
            _link.Deactivated -= FollowLink;
        _link = null;
    }

    internal void Adopt(Sequence parent)
    {
        if (Parent is not null || IsEndless || !IsActive)
            throw new InvalidOperationException("A step of a sequence must be new, finite and in no other sequence.");
        _tweens.Remove(this);
        Parent = parent;
    }

    /// <summary>A step of a sequence came to its end; it may play again in the next round.</summary>
    internal void Finish()
    {
        Invoke(AtComplete);
        Resume();
    }

    /// <param name="isFinished">Its completion has been told already, or is skipped.</param>
    internal void End(TweenState state, bool isFinished = false)
    {
        if (!IsActive)
            return;
        State = state;
        Unlink();
        if (Parent is null)
            _tweens.Remove(this);
        if (state == TweenState.Completed && !isFinished)
            Invoke(AtComplete);
        EndSteps(state);
        Invoke(AtKill);
        Resume();
    }

    private protected virtual void EndSteps(TweenState state) { }

    /// <summary>Adds what matches: itself, or steps of it.</summary>
    internal virtual void Collect(Predicate<Tween> match, List<Tween> found)
    {
        if (match(this))
            found.Add(this);
    }

    void Resume()
    {
        if (_waiting is null)
            return;
        var waiting = _waiting;
        _waiting = null;
        foreach (var goOn in waiting)
            Invoke(goOn);
    }

    void Invoke(Action? callback)
    {
        try
        {
            callback?.Invoke();
        }
        catch (Exception exception)
        {
            Log.Error(exception, Target?.ToString());
        }
    }

    public readonly struct Awaiter(Tween tween) : ICriticalNotifyCompletion
    {
        public bool IsCompleted => !tween.IsActive || tween.IsAtEnd;

        public bool GetResult() => tween.State switch
        {
            TweenState.Cancelled => throw new OperationCanceledException("The scene of this tween has ended."),
            var state => state != TweenState.Killed,
        };

        public void OnCompleted(Action continuation) => (tween._waiting ??= []).Add(continuation);
        public void UnsafeOnCompleted(Action continuation) => OnCompleted(continuation);
    }
}
