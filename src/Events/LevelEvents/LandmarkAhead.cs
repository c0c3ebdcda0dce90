namespace Events;

/// <summary>The landmark that says hello for an event, once in each run.</summary>
sealed class LandmarkAhead(LevelEvents events) : IPlaceAhead
{
    public bool IsOpen => events.Open is { Plan.Gate: not null } open && !events.Of(open).IsAnnounced;
    public IEnumerable<Mesh> Build() => events.Open is { } open ? WayOut.Models(open) : [];
}
