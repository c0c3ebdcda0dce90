using System.Numerics;

namespace Game;

/// <summary>Work that is done in many places at once, or so it looks.</summary>
static class PitStop
{
    const float MoveTime = .1f, WorkTime = .3f;

    /// <summary>Lets a worker dash from point to point for as many whole rounds as the time allows, and back to the start.</summary>
    public static Tween DashAround(this CharacterInfo worker, IReadOnlyList<Vector3> points, Vector3 lookAt, string movement, float duration)
    {
        var (home, rounds) = (worker.Transform.Position, new Sequence(worker));
        for (var round = Math.Max(1, (int)(duration / (points.Count * (MoveTime + WorkTime)))); round > 0; round--)
            foreach (var point in points)
                Dash(point).Call(() => worker.Work(movement)).Interval(WorkTime);
        worker.IsRushing = true;
        return Dash(home).OnKill(() => worker.IsRushing = false).Link(worker.Node);

        Sequence Dash(Vector3 point) =>
            rounds.Append(worker.MoveTo(point, MoveTime)).Join(worker.RotateTo(Rotations.Look((lookAt - point) with { Y = 0 }), MoveTime));
    }
}
