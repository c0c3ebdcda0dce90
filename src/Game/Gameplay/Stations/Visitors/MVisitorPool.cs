using System.Numerics;

namespace Game;

/// <summary>The drivers of the visitors' cars. They are seen only while they are out of their cars.</summary>
public sealed class MVisitorPool(ICurrentLevel current, MLevelStats stats, TimeScaleService time, Linker level)
{
    const float WalkingSpeed = 1.6f;

    /// <summary>From the middle of a car to its driver, and to where drivers get out: on the side away from the road, where no other car turns.</summary>
    static readonly Vector3 Cabin = new(.4f, .5f, 0), Ground = new(1.4f, 0, 0);

    static readonly Logger Log = Logger.For<MVisitorPool>();

    readonly List<CharacterInfo> _free = [];
    readonly Dictionary<CharacterInfo, VisitorKind> _kinds = [];

    /// <summary>While false, they get out, walk and get in unseen.</summary>
    public bool AreSeen
    {
        get;
        set
        {
            field = value;
            foreach (var visitor in _kinds.Keys)
                visitor.IsSeen = value;
        }
    } = true;

    /// <summary>The driver gets out and stands beside the car.</summary>
    public async Task<CharacterInfo> GetOut(TrafficCar car, Site site)
    {
        var visitor = Take(DriversOf(car));
        await Step(visitor, car, site, Cabin, Ground, (.3f, 1));
        return visitor;
    }

    /// <summary>The driver gets in and is gone.</summary>
    public async Task GetIn(CharacterInfo visitor, TrafficCar car, Site site)
    {
        await Step(visitor, car, site, Ground, Cabin, (1, .3f));
        Return(visitor);
    }

    /// <summary>The driver after the service, in the same place. Some businesses make a new person of somebody.</summary>
    public CharacterInfo Served(CharacterInfo visitor)
    {
        if (_kinds[visitor].Afterwards is not { } kind)
            return visitor;
        var changed = Take([kind]);
        changed.TeleportTo(visitor.Transform.Position, visitor.Transform.Rotation);
        changed.Transform.LocalScale = visitor.Transform.LocalScale;
        Return(visitor);
        return changed;
    }

    public static Vector3 Door(TrafficCar car, Site site) => OnGround(car, site, Ground);

    async Task Step(CharacterInfo visitor, TrafficCar car, Site site, Vector3 from, Vector3 to, (float From, float To) size)
    {
        var seconds = car.Kind.ExitAnimationTime / time.TimeScale.CurrentValue;
        visitor.Transform.SetPose(OnGround(car, site, from), car.MovableTransform.Rotation * Rotations.Yaw(-90 * site.Kerb));
        visitor.Transform.LocalScale = new(Physique.Scale * size.From);
        visitor.Node.ActiveSelf = true;
        // What they hold only comes into being with their first step.
        if (!AreSeen)
            visitor.IsSeen = false;
        _ = visitor.MoveTo(OnGround(car, site, to), seconds).Link(visitor.Node);
        _ = visitor.ScaleTo(Physique.Scale * size.To, seconds).Link(visitor.Node);
        await Wait.Seconds(seconds, level.Token);
        visitor.Transform.Position = OnGround(car, site, to);
    }

    static Vector3 OnGround(TrafficCar car, Site site, Vector3 point) => car.MovableTransform.ToWorld(point with { X = point.X * site.Kerb });

    /// <summary>The drivers to choose from: the car's own, or those who would go to its business. If there are none, everybody.</summary>
    IReadOnlyList<VisitorKind> DriversOf(TrafficCar car)
    {
        if (car.Driver is { } own && (car.IsOrderCar || Goes(own)))
            return [own];
        var drivers = current.Level.Plan.Drivers;
        if (drivers.Where(Goes).ToList() is [_, ..] fitting)
            return fitting;
        Log.Error($"No driver goes to {car.Station}");
        return car.Driver is null ? drivers : [car.Driver];

        bool Goes(VisitorKind driver) => !driver.StationTypesBlackList.Contains(car.Station!.Value.Type);
    }

    CharacterInfo Take(IReadOnlyList<VisitorKind> kinds)
    {
        var visitor = _free.FindAll(free => kinds.Contains(_kinds[free])).RandomElement() ?? Make(kinds[_kinds.Count % kinds.Count]);
        _free.Remove(visitor);
        visitor.SpeedMultiplier.Value = stats.Stats.VisitorSpeedMultiplier.CurrentValue;
        return visitor;
    }

    CharacterInfo Make(VisitorKind kind)
    {
        var visitor = CharacterInfo.Make(kind.Look, WalkingSpeed, mindsTraffic: true);
        visitor.Node.ActiveSelf = false;
        visitor.IsSeen = AreSeen;
        current.Level.Node.Add(visitor.Node);
        _kinds[visitor] = kind;
        return visitor;
    }

    void Return(CharacterInfo visitor)
    {
        visitor.Node.ActiveSelf = false;
        visitor.Style = WalkStyle.Walk;
        visitor.Node.Get<ToolBelt>()?.Burden = null;
        _free.Add(visitor);
    }
}
