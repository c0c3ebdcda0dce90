using System.Numerics;
using Engine;

namespace Game;

/// <summary>How a kind of business serves its visitors.</summary>
/// <param name="Icon">Tells on the bar what is going on.</param>
/// <param name="Work">What the worker does, as a trigger of the animator.</param>
public sealed partial record ServiceKind(Sprite Icon, string Work)
{
    /// <summary>Workers line up beside the door, on the side away from the road: on the other one, cars wait for their places.</summary>
    const float BesideDoor = .9f;

    /// <summary>For businesses where drivers leave their cars.</summary>
    public Errand? Errand { get; init; }

    /// <summary>Where the worker stands on the lot while the car in a bay is served. Where drivers leave their cars, he waits for them at the door.</summary>
    public Func<Bay, (float X, float Z)> Worker { get; init; } = BetweenCars;

    /// <summary>All that moves besides the people.</summary>
    public Func<ServiceShow>? Show { get; init; }

    /// <summary>What goes on on the roof meanwhile.</summary>
    public EmblemAct Emblem { get; init; } = new(EmblemAct.Hop);

    /// <summary>Heard when a service begins.</summary>
    public SoundRecipe? Sound { get; init; }

    public Vector3 WorkerPoint(WaystallStation station)
    {
        var site = station.Building.Site;
        if (Errand is { } errand)
            return errand.Place(site, station.Index) - new Vector3(BesideDoor * (1 + station.Index / errand.Doors.Count) * site.ToRoad, 0, 0);
        var (x, z) = Worker(site.Parking.Bays[station.Index]);
        return site.At(x, z);
    }

    /// <summary>In the gap towards the middle of the lot, between the middles of the cars, since their ends swing out. Two share the one in the very middle.</summary>
    static (float X, float Z) BetweenCars(Bay bay) => (bay.X - MathF.Sign(bay.X) * bay.Width / 2, bay.Z + (MathF.Abs(bay.X) < bay.Width ? .3f * MathF.Sign(bay.X) : 0));
}
