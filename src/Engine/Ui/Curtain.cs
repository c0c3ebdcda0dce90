namespace Engine;

/// <summary>
/// Keeps a new window hidden until all its pictures are there. While other processors paint them, and its models are drawn one by one, the
/// interface is seen as it was before, and the world goes on.
/// </summary>
sealed class Curtain
{
    /// <summary>Seconds after which the curtain rises, even if something is missing.</summary>
    const double LongestWait = .4;

    int _openings;
    double _risesAt;
    bool _isTurnTaken, _isModelMissing;

    public bool IsDown { get; private set; }

    /// <summary>To be called at the beginning of each frame. A frame in which a window was made has done enough, and draws no new model.</summary>
    /// <param name="openings">From <see cref="Ui.Openings"/>.</param>
    public void Look(int openings, double now)
    {
        (_isTurnTaken, _isModelMissing) = (openings != _openings, false);
        if (_isTurnTaken)
            _risesAt = now + LongestWait;
        IsDown = _isTurnTaken || IsDown && now < _risesAt;
        _openings = openings;
    }

    /// <summary>Whether a model may be drawn for the first time in this frame.</summary>
    public bool Admits()
    {
        if (!IsDown || !_isTurnTaken)
            return _isTurnTaken = true;
        _isModelMissing = true;
        return false;
    }

    /// <summary>Whether a model may be left for the next frame, because nobody sees yet that it is missing.</summary>
    public bool Waits() => IsDown && (_isModelMissing = true);

    /// <summary>Raises the curtain if everything is there, or if it has been down for long enough. Answers whether it is up.</summary>
    public bool TryRise(Atlas atlas)
    {
        if (IsDown && atlas.DrawsBeside() | _isModelMissing)
            return false;
        Rise(atlas);
        return true;
    }

    public void Rise(Atlas atlas)
    {
        atlas.FinishBeside();
        IsDown = false;
    }
}
