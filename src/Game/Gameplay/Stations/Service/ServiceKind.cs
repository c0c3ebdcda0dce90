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

    /// <summary>
    /// Workers stand in the gaps between the cars, two of them in the one in the very middle: so far from the middle of the gap, around
    /// which hardly any car swings. Where drivers leave their cars, they wait for them at the door.
    /// </summary>
    public float FromMiddle { get; init; } = .25f;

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
        var bay = site.Parking.Bays[station.Index];
        var side = MathF.Sign(bay.X);
        return site.At(bay.X - side * bay.Width / 2, bay.Z + FromMiddle * (MathF.Abs(bay.X) < bay.Width ? side : 1));
    }
}
