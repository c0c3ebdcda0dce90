using System.Numerics;

namespace Game;

/// <summary>What a car's body can do besides driving. None of it changes where the car is on its road.</summary>
public sealed class CarStunts(TrafficCar car) : Component
{
    /// <summary>Metres from where a car takes off to where it lands.</summary>
    public const float JumpLength = 19;

    /// <summary>Metres that a car covers while it vanishes or appears.</summary>
    public const float WarpLength = 10;

    const float WarpTime = .1f;

    Transform Place => car.MovableTransform;

    /// <summary>After a while the car slips to one side, then to the other. Ends when that begins.</summary>
    public async Task SlipCar(CancellationToken token)
    {
        await Wait.Seconds(3, token);
        _ = new Sequence(Node)
            .Append(this.RotateLocalTo(Rotations.Euler(0, 0, 20), 1.5f).Ease(Ease.InSine)).Join(this.MoveLocalYTo(-.3f, 1.5f))
            .Append(this.RotateLocalTo(Rotations.Euler(0, 0, -20), 1.5f).Ease(Ease.InSine))
            .Append(this.RotateLocalTo(Quaternion.Identity, 1)).Join(this.MoveLocalYTo(0, 1))
            .Link(Node);
    }

    /// <summary>After a while the car goes sideways, and slowly catches itself. Ends when that begins.</summary>
    public async Task DriftCar(bool counterClockwise, CancellationToken token)
    {
        await Wait.Seconds(4, token);
        _ = new Sequence(Node)
            .Append(this.RotateLocalTo(Rotations.Yaw(counterClockwise ? -90 : 90), 2).Ease(Ease.OutSine))
            .Append(this.RotateLocalTo(Quaternion.Identity, 5).Ease(Ease.OutSine))
            .Link(Node);
    }

    /// <summary>A standing car leaps straight ahead and breaks in the air. Ends when it has landed.</summary>
    public Task JumpCar(CancellationToken token)
    {
        var (start, ahead) = (Place.Position, Place.Forward);
        return new Sequence(Node)
            .Append(Place.MoveTo(start + ahead * 11, 1.5f).Ease(Ease.OutSine))
            .Join(this.MoveLocalYTo(2.6f, .75f).Ease(Ease.InSine)).Join(this.RotateLocalTo(Rotations.Euler(-20, 0), .75f).Ease(Ease.OutSine))
            .Call(car.Trouble.Break)
            .Append(Place.MoveTo(start + ahead * JumpLength, 1.5f).Ease(Ease.OutSine))
            .Join(this.MoveLocalYTo(0, .75f).Ease(Ease.InSine)).Join(this.RotateLocalTo(Quaternion.Identity, .75f).Ease(Ease.OutSine))
            .Link(Node).Wait(token);
    }

    /// <summary>A standing car backs up a little and is gone in a flash.</summary>
    public Task WarpOutCar(CancellationToken token)
    {
        return new Sequence(Node)
            .Append(this.MoveLocalZTo(.5f, .5f).Ease(Ease.InCubic))
            .Append(this.MoveLocalZTo(-WarpLength, WarpTime).Ease(Ease.Linear)).Join(this.ScaleTo(0, WarpTime).Ease(Ease.InCubic))
            .Link(Node).Wait(token);
    }

    /// <summary>The car comes out of nowhere, and from behind. It drives on meanwhile.</summary>
    public Task WarpInCar(CancellationToken token)
    {
        return new Sequence(Node)
            .Append(this.MoveLocalZTo(0, WarpTime).From(WarpLength).Ease(Ease.Linear)).Join(this.ScaleTo(1, WarpTime).From(Vector3.Zero).Ease(Ease.InCubic))
            .Link(Node).Wait(token);
    }

    protected override void OnEnable() => (Transform.LocalPosition, Transform.LocalRotation, Transform.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.One);
}
