using System.Numerics;

namespace Game;

/// <summary>A handful of icons on their way from where a reward was earned to where it belongs.</summary>
sealed class CurrencyFlyAnimation
{
    /// <summary>Icons arrive as large as those of panels.</summary>
    const float EndScale = .8f;

    /// <summary>No icon stays in the middle of the burst.</summary>
    const float Nearest = .35f;

    /// <summary>Glints that an icon in flight loses in a second.</summary>
    const float TrailRate = 26;

    readonly Node _icons;
    readonly Func<Rect> _target;
    readonly FlyAnimationParams _style;
    readonly Sprite _icon;
    readonly ParticleSystem _trail = Glints.Trail();

    /// <param name="icons">Holds the icons, and ends with the flight.</param>
    /// <param name="target">Asked by each icon as it leaves.</param>
    public CurrencyFlyAnimation(Node icons, Func<Rect> target, FlyAnimationParams style, Sprite icon)
    {
        (_icons, _target, _style, _icon) = (icons, target, style, icon);
        var trail = Node.Ui("trail");
        trail.Add(_trail);
        icons.Add(trail);
    }

    /// <summary>Ends when the last icon has landed.</summary>
    public async Task Play(Vector3 start, int count, double delay, Action landed, CancellationToken token)
    {
        Tween? last = null;
        for (var i = 0; i < count; i++)
            last = Send(start, i, count).Delay(delay).OnComplete(landed);
        if (last is not null)
            await last.Wait(token);
    }

    Sequence Send(Vector3 start, int index, int count)
    {
        var node = Node.Ui(_icon.Name).Sized(_style.Size, _style.Size);
        node.Add(new Image(_icon) { TakesTaps = false });
        _icons.Add(node);
        node.Transform.Position = start;

        var random = Runtime.Current.Random;
        var turn = MathF.Tau * (index + random.Range(-.3f, .3f)) / count;
        var reach = _style.DistributionDist * (_style.Scatter?.Range(Nearest, 1) ?? random.Range(Nearest, 1));
        var scattered = start + reach * new Vector3(MathF.Cos(turn), MathF.Sin(turn), 0);
        var tilt = random.Range(-40f, 40);
        var (target, end) = ((Rect?)null, scattered);
        return new Sequence(node.Transform).Unscaled()
            .Join(node.ScaleTo(1, _style.StartDistributionDur).From(default).Ease(Ease.OutBack))
            .Join(node.MoveTo(scattered, _style.StartDistributionDur).Ease(Ease.OutCubic))
            .Join(node.TurnTo(new(0, 0, tilt), _style.StartDistributionDur))
            .Interval(_style.BeforeFlightInterval + index * _style.Delay)
            .Append(Tween.Between(0, 1, _style.FlightDuration, way =>
            {
                // Its window may go while the icon is on its way.
                if ((target ??= _target()).Node.Exists())
                    end = target.ToWorld(new(target.Center, 0));
                Move(node, scattered, end, way);
            }).Ease(_style.FlightEase))
            .Join(node.ScaleTo(EndScale, _style.FlightDuration).Ease(Ease.InCubic))
            .Join(node.TurnTo(default, _style.FlightDuration).Ease(Ease.InQuad))
            .Call(node.Destroy);
    }

    void Move(Node node, Vector3 start, Vector3 end, float way)
    {
        node.Transform.Position = On(start, end, way);
        var game = Runtime.Current;
        if (way > 0 && game.Random.Chance(TrailRate * game.Clock.UnscaledDelta))
            _trail.Drop(node.Transform.Position);
    }

    /// <summary>On an arc to the target, wherever that is by now.</summary>
    Vector3 On(Vector3 start, Vector3 end, float way)
    {
        var across = end - start;
        var side = new Vector3(-across.Y, across.X, 0) * (across.X < 0 ? _style.Bend : -_style.Bend);
        var middle = start + across / 2 + side;
        return Vector3.Lerp(Vector3.Lerp(start, middle, way), Vector3.Lerp(middle, end, way), way);
    }
}
