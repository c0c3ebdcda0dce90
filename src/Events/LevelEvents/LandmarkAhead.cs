namespace Events;

/// <summary>Builds the landmark of an event before its invitation is shown, once in each run.</summary>
sealed class LandmarkAhead(LevelEvents events) : IPlaceAhead
{
    public bool IsOpen => events.Open is { Plan.Gate: not null } open && !events.Of(open).IsAnnounced;
    public IEnumerable<Mesh> Build() => events.Open is { } open ? WayOut.Models(open) : [];
}
