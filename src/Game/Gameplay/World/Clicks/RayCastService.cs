using R3;

namespace Game;

/// <summary>Leads taps from the empty parts of the screen to the things in the world behind them.</summary>
public sealed class RayCastService : IDisposable
{
    readonly Dictionary<RayCastType, (TouchZone Zone, IDisposable Link)> _zones = [];
    bool _isLocked;

    /// <summary>A finger was lifted that tapped nothing in the world.</summary>
    public event Action? EventPointerUp;

    /// <summary>In every frame in which a finger is down on the world.</summary>
    public event Action? EventPointerMoved;

    /// <summary>While set, fingers move the camera but tap nothing: something else has the player's attention.</summary>
    public bool AreClicksLocked { get; set; }

    /// <summary>Lets a zone of the screen tap what a camera shows, until the result is disposed.</summary>
    public IDisposable Add(RayCastType type, TouchZone zone, MouseClickableRayCaster caster)
    {
        Pointer? tapping = null;
        zone.Pressed += Press;
        zone.Moved += Move;
        zone.Released += Release;
        zone.FindsTarget = pixel => !AreClicksLocked && !_isLocked && caster.IsOverTarget(pixel);
        zone.IsLocked = _isLocked;
        var link = Disposable.Create(() =>
        {
            zone.Pressed -= Press;
            zone.Moved -= Move;
            zone.Released -= Release;
            zone.FindsTarget = null;
            _zones.Remove(type);
        });
        _zones.Add(type, (zone, link));
        return link;

        void Press(Pointer pointer)
        {
            tapping = AreClicksLocked || zone.Fingers.Count > 1 ? null : pointer;
            if (tapping is not null)
                caster.CastDown(pointer.Position);
        }

        void Move(Pointer pointer)
        {
            EventPointerMoved?.Invoke();
            // Two fingers pinch, and neither of them taps.
            if (zone.Fingers.Count > 1)
                tapping = null;
            if (pointer == tapping)
                caster.CastMove(pointer.Position, pointer.Delta);
        }

        void Release(Pointer pointer)
        {
            if (pointer != tapping || AreClicksLocked || !caster.CastUp(pointer.Position, pointer.IsMouse))
                EventPointerUp?.Invoke();
        }
    }

    /// <summary>Nothing in the world can be tapped until <see cref="Unlock"/>.</summary>
    public void Lock() => SwitchLock(true);
    public void Unlock() => SwitchLock(false);

    public void Dispose()
    {
        foreach (var (_, link) in _zones.Values.ToArray())
            link.Dispose();
    }

    void SwitchLock(bool isLocked)
    {
        _isLocked = isLocked;
        foreach (var (zone, _) in _zones.Values)
            zone.IsLocked = isLocked;
    }
}
