namespace Stories;

/// <summary>They lived in Oregon before it was for sale, and know a good hat when they see one.</summary>
static class Deer
{
    public static Node Make() => new("deer") { Timber.Deer.Moving().Turned(90) };

    /// <summary>It turns to whatever it has noticed.</summary>
    public static void Watch(this Node deer, System.Numerics.Vector3 place) =>
        _ = deer.RotateTo(Pose.Facing(deer.Transform.Position, place).Rotation, .7f).Ease(Ease.InOutSine).Link(deer);
}
