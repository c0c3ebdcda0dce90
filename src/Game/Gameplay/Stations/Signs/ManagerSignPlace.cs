using System.Numerics;

namespace Game;

/// <summary>Keeps a manager's sign in its place. While a new worker waits in his box there or steps out of it, the sign gives way, so that he is seen.</summary>
sealed class ManagerSignPlace(WaystallBuilding business, WorldSign sign) : Component
{
    /// <summary>Metres from its place within which it hides a box.</summary>
    const float Covered = 3.5f;

    /// <summary>From there to where it gives way to the box.</summary>
    static readonly Vector3 Aside = new(-.6f, 4, 0);

    protected override void OnUpdate()
    {
        var home = LotSigns.Manager(business.Site);
        var place = home;
        foreach (var worker in business.UniqueEmployees)
            if (!worker.IsUnpacked.Value && Vector3.Distance(worker.ChillPoint, home) < Covered)
                place = home + Aside;
        if (sign.Place != place)
            sign.Place = Vector3.Distance(sign.Place, place) < .01f ? place : Vector3.Lerp(sign.Place, place, Math.Min(1, 10 * Delta));
    }
}
