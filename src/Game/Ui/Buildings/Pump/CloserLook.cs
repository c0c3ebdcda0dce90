using System.Numerics;

namespace Game;

/// <summary>Brings the eye to a business while its window is open, and back to where the player was.</summary>
sealed class CloserLook(MCamera camera, Runtime game, Linker level)
{
    const float Seconds = .35f, Step = 6;

    /// <summary>Where the product stands on a roof, in metres: its height, and its distance from the lot's middle.</summary>
    const float Roof = 6.4f, RoofZ = -4.5f;

    LevelView _before, _there;
    bool _isThere, _isReturning;
    Task _way = Task.CompletedTask;

    CameraMover Eye => camera.CameraMover;

    /// <param name="from">The lower left corner of what the window leaves free, in shares of the screen.</param>
    public void At(Site site, Vector2 from, Vector2 to)
    {
        if (Eye.Locked)
            return;
        if (!_isThere && !_isReturning)
            _before = Eye.View;
        (_isThere, _isReturning) = (true, false);
        _there = Find(site, from, to);
        (_way = Eye.LookAside(_there, Seconds)).Detach();
    }

    /// <summary>Moves the camera back. If the player has moved the view or the distance himself, that stays.</summary>
    public void End() => Return().Detach();

    async Task Return()
    {
        if (!_isThere)
            return;
        (_isThere, _isReturning) = (false, true);
        // A quest is leading the player to another business. There, he gets his own distance back.
        if (Eye.Zooming && _way.IsCompleted)
            await Wait.Until(() => !Eye.Zooming, level.Token);
        // By then, another pump may have opened.
        _isReturning &= !Eye.Locked;
        if (!_isReturning)
            return;
        var (now, back) = (Eye.View, _before);
        if (!Eye.Zooming && now.Distance != _there.Distance)
            back = now;
        else if (!Eye.Zooming && Vector2.Distance(now.Ground, _there.Ground) > 1)
            back = _before with { Ground = now.Ground };
        await Eye.FlyTo(back, Seconds);
        _isReturning = false;
    }

    /// <summary>The nearest view that shows the whole lot in the free space.</summary>
    LevelView Find(Site site, Vector2 from, Vector2 to)
    {
        var (aspect, view) = (game.Screen.Aspect, Eye.View with { Ground = new(site.Center.X, site.Center.Z), Turn = Eye.Limits.Start.Turn });
        Vector3[] corners =
        [
            .. from x in new[] { -Lot.Width / 2, Lot.Width / 2 }
               from corner in new[] { site.At(x, Lot.Front), site.At(x, -Lot.Back), site.At(x / 2, RoofZ, Roof) }
               select corner,
        ];
        for (var distance = LevelView.Nearest; distance < LevelView.Farthest; distance += Step)
        {
            view = view with { Distance = distance };
            var (min, max) = Seen();
            for (var step = 0; step < 4; step++, (min, max) = Seen())
                view = view.Showing(view.Ground, new Vector2(.5f) + Vector2.Clamp((from + to - min - max) / 2, new(-.4f), new(.4f)), aspect);
            if ((max - min).X <= (to - from).X && (max - min).Y <= (to - from).Y)
                break;
        }
        return view;

        (Vector2 Min, Vector2 Max) Seen()
        {
            var eye = view.Seen(aspect);
            var points = corners.Select(corner => eye.ToViewport(corner).AsVector2()).ToArray();
            return (points.Aggregate(Vector2.Min), points.Aggregate(Vector2.Max));
        }
    }
}
