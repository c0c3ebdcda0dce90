using System.Numerics;

namespace Events;

/// <summary>People take turns with one gun, and shoot at a row of tin ducks.</summary>
/// <param name="gun">Lies there while nobody has it.</param>
/// <param name="queue">The front first.</param>
/// <param name="exit">Where one goes after his turn, before he stands in line again.</param>
sealed class ShootingIdleActivity(StationType business, IReadOnlyList<PersonLook> people, Node gun, IReadOnlyList<Node> ducks,
    IReadOnlyList<Pose> queue, Pose stand, Pose exit)
    : LevelEventIdleActivity(business)
{
    /// <summary>Seconds of a turn, in which all ducks are hit.</summary>
    const double ShootingDuration = 15;

    protected override async Task StartIdleActivity(CancellationToken token)
    {
        var line = new WaitingLine(people.Select((look, number) => Add(look, queue[number])), ToWorld(queue));
        while (true)
        {
            var shooter = line.Next();
            await shooter.StrollTo(ToWorld(stand), token);
            gun.ActiveSelf = false;
            shooter.Act("Aim");
            foreach (var duck in ducks)
            {
                await Wait.Seconds(ShootingDuration / ducks.Count, token);
                Fall(duck);
            }
            gun.ActiveSelf = true;
            await shooter.StrollTo(ToWorld(exit), token);
            line.MoveUp(token);
            await Wait.Seconds(2, token);
        }
    }

    /// <summary>A duck that was hit falls, and gets up again. It has a family.</summary>
    void Fall(Node duck)
    {
        Fx.Play(Node, Fx.Hit(), duck.Transform.Position + Vector3.UnitY * .4f);
        var upright = duck.Transform.LocalRotation;
        _ = new Sequence(duck).Append(duck.RotateLocalTo(upright * Rotations.Euler(80, 0, 0), .25f).Ease(Ease.OutBounce)).Interval(1.2)
            .Append(duck.RotateLocalTo(upright, .5f).Ease(Ease.OutBack)).Link(duck);
    }
}
