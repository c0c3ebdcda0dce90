using System.Numerics;
using Engine;

namespace Game;

/// <summary>The drivers of the visitors' cars. They are seen only while they are out of their cars.</summary>
public sealed class MVisitorPool(ICurrentLevel current, MLevelStats stats, TimeScaleService time, Linker level)
{
    const float WalkingSpeed = 1.5f;

    /// <summary>Beside the driver's door, from the middle of a car.</summary>
    static readonly Vector3 Cabin = new(-.4f, .5f, -.1f), Ground = new(-1.38f, 0, -.1f);

    readonly List<CharacterInfo> _free = [];
    int _made;

    /// <summary>The driver gets out and stands beside the car.</summary>
    public async Task<CharacterInfo> GetOut(TrafficCar car)
    {
        var visitor = Take();
        visitor.SpeedMultiplier.Value = stats.Stats.VisitorSpeedMultiplier.CurrentValue;
        await Step(visitor, car, Cabin, Ground, (.3f, 1));
        return visitor;
    }

    /// <summary>The driver gets in and is gone.</summary>
    public async Task GetIn(CharacterInfo visitor, TrafficCar car)
    {
        await Step(visitor, car, Ground, Cabin, (1, .3f));
        visitor.Node.ActiveSelf = false;
        visitor.Style = WalkStyle.Walk;
        _free.Add(visitor);
    }

    public static Vector3 Door(TrafficCar car) => OnGround(car, Ground);

    async Task Step(CharacterInfo visitor, TrafficCar car, Vector3 from, Vector3 to, (float From, float To) size)
    {
        var seconds = car.Kind.ExitAnimationTime / time.TimeScale.CurrentValue;
        visitor.Transform.SetPose(OnGround(car, from), car.MovableTransform.Rotation * Rotations.Yaw(-90));
        visitor.Transform.LocalScale = new(Physique.Scale * size.From);
        visitor.Node.ActiveSelf = true;
        _ = visitor.MoveTo(OnGround(car, to), seconds).Link(visitor.Node);
        _ = visitor.ScaleTo(Physique.Scale * size.To, seconds).Link(visitor.Node);
        await Wait.Seconds(seconds, level.Token);
        visitor.Transform.Position = OnGround(car, to);
    }

    static Vector3 OnGround(TrafficCar car, Vector3 point) => car.MovableTransform.ToWorld(point);

    CharacterInfo Take()
    {
        if (_free.Count > 0)
        {
            var index = Runtime.Current.Random.Range(0, _free.Count);
            var known = _free[index];
            _free.RemoveAt(index);
            return known;
        }
        var visitor = CharacterInfo.Make(Crowd.Drivers[_made++ % Crowd.Drivers.Count], WalkingSpeed);
        visitor.Node.ActiveSelf = false;
        current.Level.Node.Add(visitor.Node);
        return visitor;
    }
}
