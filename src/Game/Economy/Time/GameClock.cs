using R3;

namespace Game;

abstract class GameClock : IGameClock
{
    readonly Subject<DateTime> _ticked = new();

    public abstract DateTime Now { get; }
    public abstract bool IsTrusted { get; }
    public Observable<DateTime> Ticked => _ticked;

    public void Tick() => _ticked.OnNext(Now);
}
