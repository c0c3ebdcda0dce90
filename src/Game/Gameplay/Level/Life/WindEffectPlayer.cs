using System.Numerics;

namespace Game;

/// <summary>Now and then a gust draws a curl into the air over the level.</summary>
sealed class WindEffectPlayer(LevelMap map, Trail streak) : Component
{
    const float Duration = 1.9f, Length = 22, Curl = 1.5f;
    static readonly (float Shortest, float Longest) Pause = (4, 11);

    public static Node Make(LevelMap map)
    {
        var streak = new Trail { Time = .7f, Emits = false, Width = (.2f, .02f), Colors = new((0, Color.White.WithAlpha(.6f)), (1, Color.White.WithAlpha(0))) };
        return new("gust") { streak, new WindEffectPlayer(map, streak) };
    }

    protected override void OnStart() => Blow().Detach();

    async Task Blow()
    {
        var random = Runtime.Current.Random;
        while (true)
        {
            await Wait.Seconds(random.Range(Pause.Shortest, Pause.Longest), Token);
            var start = new Vector3(random.Range(-24f, 2), 6, random.Range(map.NorthernLots, map.SouthernLots));
            (Transform.Position, streak.Emits) = (start, true);
            await Tween.Between(0, 1, Duration, share => Transform.Position = start + At(share), this).Ease(Ease.InOutSine).Wait(Token);
            streak.Emits = false;
        }
    }

    /// <summary>Straight on, with one loop in the middle.</summary>
    static Vector3 At(float share)
    {
        var (sin, cos) = MathF.SinCos(Math.Clamp((share - .35f) / .3f, 0, 1) * MathF.Tau);
        return new(share * Length + sin * Curl * 1.6f, (1 - cos) * Curl, 0);
    }
}
