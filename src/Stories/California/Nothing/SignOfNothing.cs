using System.Numerics;

namespace Stories;

/// <summary>Whoever comes to the woods sees the sign first, until June and Lily have come, too.</summary>
sealed class SignOfNothing(ICurrentLevel current) : IFirstSight
{
    /// <summary>The sign stands before what it is about.</summary>
    static readonly Vector3 Before = new(2.7f, 0, 5.9f);

    public Vector3? Place => PrefsManager.GetInt(PrefKeys.CaliforniaLevel3PreTutorialEnded) == 0
        && current.Level.Plan.Sights.FirstOrDefault(sight => sight.Prop == NothingToSeeSights.Nothing) is { } nothing
            ? nothing.PlaceOn(current.Level.Map) + Before
            : null;
}
