using System.Numerics;

namespace Events;

/// <summary>How the businesses of <see cref="StarCity"/> serve their visitors.</summary>
sealed class StarCityServices : IAddsTo<StationType, ServiceKind>
{
    public IReadOnlyDictionary<StationType, ServiceKind> Entries { get; } = new Dictionary<StationType, ServiceKind>
    {
        [StationType.StarCityHallOfBureacracy] = new(Icon.Quest, "TakeNotes")
        {
            Errand = new((0, -4.5f), [-2.4f, -.8f, .8f, 2.4f], 2.6f) { Movement = "Thinking", Coming = WalkStyle.Carry },
            Show = () => new InsideShow(Icon.Quest), Emblem = new(Slam, Fx.Sheets), Sound = Effects.Door,
        },
        [StationType.StarCityHotel] = new(Icon.Bed, "Waving")
        {
            Errand = new((0, -4.6f), [-1.6f, 1.6f], 2.7f) { Coming = WalkStyle.Carry, Leaving = WalkStyle.Carry },
            Show = () => new InsideShow(Emoji.Snore), Emblem = new(LiftOff, () => Fx.Smoke(Color.Hex(0xFFE2B6), 1.6f)), Sound = Effects.Door,
        },
        [StationType.StarCityWC] = new(Icon.PaperRoll, "ProcessWash")
        {
            Errand = new((0, -4.7f), [.. ClosetModel.Doors.Select(door => door.X)], 2.2f) { Coming = WalkStyle.Run },
            Show = () => new InsideShow(Icon.Music), Emblem = new(EmblemAct.Tilt(new(-20, 0, 14), .5f, .6f), () => Fx.Bubbles(new(1.4f, .3f, 1), 2.6f)),
            Sound = Effects.Door,
        },
        // All visitors go home with a flower. Mostly it is that way round.
        [StationType.StarCityGarden] = new(Icon.Heart, "ProcessWash") { Show = () => new KitchenShow(), Emblem = new(Snap, () => Fx.Glitter(new(4, 1, 2))) },
        [StationType.StarCityOpera] = new(Icon.Music, "Waving")
        {
            Errand = new((0, -4.9f), [-2.4f, -.8f, .8f, 2.4f], 2.9f) { Movement = "Spectate" },
            Show = () => new InsideShow(Icon.Heart), Emblem = new(EmblemAct.Throb, () => Fx.Spray(Icon.Music)), Sound = Effects.Door,
        },
        [StationType.StarCitySauna] = new(Icon.Drop, "ProcessWash")
        {
            Errand = new((0, -4.8f), [0], 2.8f), Show = () => new InsideShow(Icon.Drop),
            Emblem = new(EmblemAct.Spin(new(0, 0, 72), 1.6f), Fx.Steam), Sound = Effects.Door,
        },
    };

    /// <summary>The stamp comes down: approved.</summary>
    static Tween Slam(Node stamp) => new Sequence(stamp)
        .Append(stamp.MoveLocalYTo(1.3f, .5f).Ease(Ease.OutCubic)).Join(stamp.RotateLocalTo(Rotations.Euler(0, 0, -8), .5f))
        .Append(stamp.MoveLocalYTo(0, .12f).Ease(Ease.InCubic)).Join(stamp.RotateLocalTo(Quaternion.Identity, .12f))
        .Append(stamp.PunchScale(new Vector3(.16f, -.2f, .16f), .4f, 6)).Interval(.3);

    /// <summary>The rocket rises just far enough for the view, and turns once around.</summary>
    static Tween LiftOff(Node rocket) => new Sequence(rocket)
        .Append(rocket.MoveLocalYTo(1.6f, 1).Ease(Ease.InOutSine)).Append(rocket.RotateBy(new(0, 90, 0), 1.4f).Ease(Ease.InOutSine))
        .Append(rocket.MoveLocalYTo(0, 1).Ease(Ease.InOutSine)).Interval(.4);

    /// <summary>The flower bows to a visitor, and thinks better of it.</summary>
    static Tween Snap(Node flower) => new Sequence(flower)
        .Append(flower.RotateLocalTo(Rotations.Euler(-16, 10, 0), .7f).Ease(Ease.InOutSine))
        .Append(flower.RotateLocalTo(Rotations.Euler(22, 0, 0), .14f).Ease(Ease.InCubic))
        .Append(flower.RotateLocalTo(Quaternion.Identity, .8f).Ease(Ease.OutElastic)).Interval(.4);
}
