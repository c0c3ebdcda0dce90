namespace Stories;

/// <summary>The deer of Oregon, who know a good hat when they see one.</summary>
static class Deer
{
    public static Node Make() => new("deer") { Timber.Deer.Moving().Turned(90) };

    /// <summary>Lets a deer sniff at what is before its nose, again and again.</summary>
    public static void Sniff(this Node deer)
    {
        var resting = deer.Transform.LocalRotation;
        _ = deer.RotateLocalTo(resting * Rotations.Euler(7, 0), .45f).Ease(Ease.InOutSine).Forever(Loop.BackAndForth).Link(deer);
    }
}
