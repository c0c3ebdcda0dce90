using System.Numerics;

namespace Game;

/// <summary>What drivers do on foot while they are served.</summary>
/// <param name="House">Where the house stands on its lot: towards the road, and to the south.</param>
/// <param name="Doors">Where they go, to the east of the middle of the house. Each place for a car has its own, as far as there are enough.</param>
/// <param name="Front">How far to the south of the middle of the house the doors are.</param>
public sealed record Errand((float X, float Z) House, IReadOnlyList<float> Doors, float Front)
{
    /// <summary>Metres from a door to the worker beside it, and to the next worker in line.</summary>
    const float Beside = .9f, Next = .85f;

    /// <summary>Metres between doors. If they are closer together, all workers stand in one line, or they would block the next door.</summary>
    const float Apart = 1.5f;

    /// <summary>What drivers do at the door, as a trigger of the animator. Null: they go inside.</summary>
    public string? Movement { get; init; }
    public WalkStyle Coming { get; init; }
    public WalkStyle Leaving { get; init; }

    /// <summary>What drivers carry back to their cars, as large as it lies in their hands. None: a crate.</summary>
    public Prop? Gain { get; init; }

    public Vector3 Place(Site site, int station) => Before(site, Doors[station % Doors.Count]);

    /// <summary>Where a worker waits for drivers: on the side of the door away from the road, because cars wait for their places on the other.</summary>
    public Vector3 Post(Site site, int station)
    {
        var shares = Doors.Count == 1 || Doors.Max() - Doors.Min() < Apart * (Doors.Count - 1);
        var door = !shares ? Doors[station % Doors.Count] : site.ToRoad > 0 ? Doors.Min() : Doors.Max();
        return Before(site, door - site.ToRoad * (Beside + Next * (shares ? station : station / Doors.Count)));
    }

    Vector3 Before(Site site, float east) => site.At(House.X, House.Z + Front) + new Vector3(east, 0, 0);
}
