using System.Numerics;
using Engine;

namespace Game;

/// <summary>How a kind of business serves its visitors.</summary>
/// <param name="Icon">Tells on the bar what is going on.</param>
/// <param name="Work">What the worker does, as a trigger of the animator.</param>
public sealed partial record ServiceKind(Sprite Icon, string Work)
{
    /// <summary>For businesses where drivers leave their cars.</summary>
    public Errand? Errand { get; init; }

    /// <summary>Where the worker stands while the car in a bay is served, on the lot. None: between the cars, or beside the driver's door.</summary>
    public Func<Bay, (float X, float Z)>? Worker { get; init; }

    /// <summary>All that moves besides the people.</summary>
    public Func<ServiceShow>? Show { get; init; }

    public Vector3 WorkerPoint(WaystallStation station)
    {
        var site = station.Building.Site;
        if (Errand is { } errand)
            return errand.Place(site, station.Index) + new Vector3(.85f, 0, .3f);
        if (Worker is null)
            return station.WorkerPoint;
        var (x, z) = Worker(site.Parking.Bays[station.Index]);
        return site.At(x, z);
    }
}
