using R3;

namespace Game;

/// <summary>The way out of a level. It opens when everything there is done, and nothing is about to happen that the player would miss for ever.</summary>
public sealed class LevelExit(LessonPause pause, Linker level)
{
    /// <summary>Seconds on the free road. What hasn't come by then keeps nobody any longer.</summary>
    const int Patience = 120;

    readonly ReactiveProperty<bool> _isDone = new(), _isOpen = new(), _isKept = new();
    int _awaited;
    bool _isPatient = true;

    /// <summary>Nothing is left to do on the level.</summary>
    public ReadOnlyReactiveProperty<bool> IsDone => _isDone;

    public ReadOnlyReactiveProperty<bool> IsOpen => _isOpen;

    /// <summary>Everything is done, but something that the player should see is still to come.</summary>
    public ReadOnlyReactiveProperty<bool> IsKept => _isKept;

    /// <summary>Keeps the player on the level until the result is disposed, because he should see something before he leaves.</summary>
    public IDisposable Keep()
    {
        _awaited++;
        Refresh();
        return Disposable.Create(() =>
        {
            _awaited--;
            Refresh();
        });
    }

    internal void Follow(Observable<bool> isDone)
    {
        level.Own(isDone.Subscribe(done =>
        {
            _isDone.Value = done;
            Refresh();
        }));
        level.Own(_isDone.Where(done => done).Take(1).SelectMany(_ => pause.Quiet(Patience)).Take(1).Subscribe(_ =>
        {
            _isPatient = false;
            Refresh();
        }));
    }

    void Refresh()
    {
        _isOpen.Value = _isDone.Value && (_awaited == 0 || !_isPatient);
        _isKept.Value = _isDone.Value && !_isOpen.Value;
    }
}
