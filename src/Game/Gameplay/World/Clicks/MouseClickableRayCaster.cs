using System.Numerics;

namespace Game;

/// <summary>Finds what a finger means in the world that a camera shows.</summary>
public sealed class MouseClickableRayCaster(Camera camera, uint layers = ~0u)
{
    /// <summary>A finger that has gone a longer way, in heights of the screen, moves the camera and taps nothing. A mouse is steadier.</summary>
    const float LongestTap = .05f, LongestClick = .025f;

    readonly RayHit[] _hits = new RayHit[10];
    IMouseClickable? _clicked;
    float _way;

    public bool IsOverTarget(Vector2 pixel)
    {
        foreach (var hit in Cast(pixel))
            if (hit.Collider.Node.Get<IMouseClickable>() is not null)
                return true;
        return false;
    }

    /// <summary>Picks the most important thing under the finger.</summary>
    public void CastDown(Vector2 pixel)
    {
        (_clicked, _way) = (null, 0);
        foreach (var hit in Cast(pixel))
            if (hit.Collider.Node.Get<IMouseClickable>() is { } clickable && (_clicked is null || clickable.Priority > _clicked.Priority))
                _clicked = clickable;
        _clicked?.OnPointerDown();
    }

    public void CastMove(Vector2 pixel, Vector2 delta)
    {
        _way += delta.Length();
        if (Find(pixel) is { } hit)
            _clicked!.OnPointerMove(hit.Point);
    }

    /// <summary>Taps the thing if the finger is still over it, and says whether it was meant for the world's things at all.</summary>
    public bool CastUp(Vector2 pixel, bool isMouse)
    {
        if (_clicked is null || _way / camera.PixelSize.Y > (isMouse ? LongestClick : LongestTap) || Cast(pixel).IsEmpty)
            return false;
        if (Find(pixel) is not null)
            _clicked.OnPointerUp();
        return true;
    }

    RayHit? Find(Vector2 pixel)
    {
        if (_clicked is not null)
            foreach (var hit in Cast(pixel))
                if (hit.Collider.Node.Get<IMouseClickable>() == _clicked)
                    return hit;
        return null;
    }

    ReadOnlySpan<RayHit> Cast(Vector2 pixel) =>
        _hits.AsSpan(0, Runtime.Current.Physics.Cast(camera.ScreenToRay(pixel), _hits, layers));
}
