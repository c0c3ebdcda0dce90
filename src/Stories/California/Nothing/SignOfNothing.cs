using System.Numerics;

namespace Stories;

/// <summary>Until the scene in the woods has been seen, the camera first shows the sign "nothing" there when the player arrives.</summary>
sealed class SignOfNothing(ICurrentLevel current) : IFirstSight
{
    /// <summary>How far before the trees the camera looks, as the sign stands there.</summary>
    static readonly Vector3 Before = new(2.7f, 0, 5.9f);

    public Vector3? Place => !PrefsManager.GetBool(PrefKeys.CaliforniaLevel3PreTutorialEnded)
        && current.Level.Plan.Sights.FirstOrDefault(sight => sight.Prop == NothingToSeeSights.Nothing) is { } nothing
            ? nothing.PlaceOn(current.Level.Map) + Before
            : null;
}
