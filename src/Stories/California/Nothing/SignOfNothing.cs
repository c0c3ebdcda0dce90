using System.Numerics;

namespace Stories;

/// <summary>Whoever comes to the woods sees the sign first, until June and Lily have come, too.</summary>
sealed class SignOfNothing(ICurrentLevel current) : IFirstSight
{
    public Vector3? Place => PrefsManager.GetInt(PrefKeys.CaliforniaLevel3PreTutorialEnded) == 0 && current.Level.Node.Find("nothing") is { } nothing
        ? nothing.Transform.ToWorld(new(2.7f, 0, 5.9f))
        : null;
}
