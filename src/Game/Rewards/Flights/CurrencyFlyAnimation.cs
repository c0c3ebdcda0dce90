using System.Numerics;
using Engine;

namespace Game;

/// <summary>A handful of icons on their way from where a reward was earned to the panel that counts it.</summary>
sealed class CurrencyFlyAnimation(Node icons, BalanceIncomeElement panel, FlyAnimationParams style, Sprite icon)
{
    /// <summary>Icons arrive as large as the panel's own.</summary>
    const float EndScale = .8f;

    /// <summary>Ends when the last icon has landed.</summary>
    public async Task Play(Vector3 start, int count, Action landed, CancellationToken token)
    {
        Tween? last = null;
        for (var i = 0; i < count; i++)
            last = Send(start, i, count).OnComplete(landed);
        if (last is not null)
            await last.Wait(token);
    }

    Sequence Send(Vector3 start, int index, int count)
    {
        var image = new Image(icon) { TakesTaps = false };
        var node = Node.Ui(icon.Name).Sized(style.Size, style.Size);
        node.Add(image);
        icons.Add(node);
        node.Transform.Position = start;

        var random = Runtime.Current.Random;
        var turn = MathF.Tau * (index + random.Range(-.3f, .3f)) / count;
        var reach = style.DistributionDist * random.Range(.55f, 1);
        var scattered = start + reach * new Vector3(MathF.Cos(turn), MathF.Sin(turn), 0);
        var tilt = random.Range(-40f, 40);
        return new Sequence(node.Transform).Unscaled()
            .Join(node.ScaleTo(1, style.StartDistributionDur).From(default).Ease(Ease.OutBack))
            .Join(node.MoveTo(scattered, style.StartDistributionDur).Ease(Ease.OutCubic))
            .Join(node.TurnTo(new(0, 0, tilt), style.StartDistributionDur))
            .Interval(style.BeforeFlightInterval + index * style.Delay)
            .Append(Tween.Between(0, 1, style.FlightDuration, way => node.Transform.Position = On(scattered, way)).Ease(style.FlightEase))
            .Join(node.ScaleTo(EndScale, style.FlightDuration).Ease(Ease.InCubic))
            .Join(node.TurnTo(default, style.FlightDuration).Ease(Ease.InQuad))
            .Call(node.Destroy);
    }

    /// <summary>On an arc to the panel, wherever it is by now.</summary>
    Vector3 On(Vector3 start, float way)
    {
        var end = panel.Target.ToWorld(new(panel.Target.Center, 0));
        var across = end - start;
        var side = new Vector3(-across.Y, across.X, 0) * (across.X < 0 ? style.Bend : -style.Bend);
        var middle = start + across / 2 + side;
        return Vector3.Lerp(Vector3.Lerp(start, middle, way), Vector3.Lerp(middle, end, way), way);
    }
}
