using static Game.EmblemAct;

namespace Events;

sealed class PlaygroundServices : IAddsTo<StationType, ServiceKind>
{
    public IReadOnlyDictionary<StationType, ServiceKind> Entries { get; } = new Dictionary<StationType, ServiceKind>
    {
        [StationType.TankShootingRange] = new(Icon.Target, "Cheer") { Show = () => new CorkShow(), Emblem = new(Tilt(new(22, 0, 0), .08f, .8f)) },
        [StationType.TankSlalom] = new(Icon.Flag, "Waving") { Show = () => new CrayonShow(), Emblem = new(Hop) },
        [StationType.TankBridge] = new(Icon.Road, "Serve") { Show = () => new TurnsShow(), Emblem = new(OverAndBack) },
        [StationType.TankLongShot] = new(Icon.Star, "Cheer") { Show = () => new SlingShow(), Emblem = new(Tilt(new(24, 0, 0), .9f, .3f)) },
        [StationType.TankIronDrift] = new(Icon.Music, "Dance") { Show = () => new SpinShow(), Emblem = new(Spin(new(0, 360, 0), 2.4f)) },
        [StationType.TankHellPit] = new(Icon.Fire, "ProcessWash") { Show = () => new SinkShow(), Emblem = new(Rattle) },
    };

    /// <summary>The tank on the bridge drives to one end, to the other, and back.</summary>
    static Tween OverAndBack(Node tank) => new Sequence(tank)
        .Append(tank.MoveLocalZTo(-1.5f, .9f).Ease(Ease.InOutSine)).Append(tank.RotateBy(new(0, 180, 0), .35f))
        .Append(tank.MoveLocalZTo(1.5f, 1.5f).Ease(Ease.InOutSine)).Append(tank.RotateBy(new(0, 180, 0), .35f))
        .Append(tank.MoveLocalZTo(0, .9f).Ease(Ease.InOutSine));
}
