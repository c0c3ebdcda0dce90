using System.Numerics;

namespace Game;

/// <summary>The flight of a star that the player has earned. It rises and grows, turns, and dives into the bar that counts the stars.</summary>
sealed class StarFlight(ModelView star, Rect target) : IDisposable
{
    const float Turns = 420, RestTime = .25f, DiveTime = .5f, EndScale = .3f;

    readonly Vector3 _start = star.Transform.Position;

    /// <param name="height">How high the star rises above the middle, as a share of the canvas's height.</param>
    public void Begin(Rect canvas, float height, Action landed)
    {
        var high = canvas.ToWorld(new Vector3(canvas.Center + new Vector2(0, height * canvas.Height), 0));
        // The further away it was earned, the longer it grows.
        var growTime = float.Lerp(.4f, .65f, Math.Clamp(Vector3.Distance(_start, high) / canvas.Height * 2, 0, 1));
        var whole = growTime + RestTime + DiveTime;
        new Sequence(star).Unscaled()
            .Join(star.ScaleTo(1, growTime).From(new Vector3(.1f)).Ease(Ease.OutBack))
            .Join(star.MoveXTo(high.X, growTime).Ease(Ease.InSine))
            .Join(star.MoveYTo(high.Y, growTime).Ease(Ease.OutSine))
            .Insert(0, Tween.Between(0, Turns + 300, whole, Turn).Ease(Ease.OutSine))
            .Insert(growTime + RestTime, Tween.Between(0, 1, DiveTime, way => star.Transform.Position = Vector3.Lerp(high, Target, way)).Ease(Ease.InBackBy(.9)))
            .Insert(growTime + RestTime, star.ScaleTo(EndScale, DiveTime).Ease(Ease.InQuad))
            .OnComplete(landed);
    }

    public void Dispose()
    {
        star.KillTweens();
        star.Node.Destroy();
    }

    Vector3 Target => target.ToWorld(new(target.Center, 0));

    void Turn(float degrees) => star.Model.Transform.LocalRotation = Rotations.Yaw(degrees);
}
