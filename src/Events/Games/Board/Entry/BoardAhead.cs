namespace Events;

/// <summary>Builds the picture of the game's invitation before that opens, once in each run.</summary>
sealed class BoardAhead(RoadTrip trip, BoardGameThemeService themes) : IPlaceAhead
{
    public bool IsOpen => trip.Event is { State.CurrentValue: CalendarEventState.Active, IsAnnounced: false };
    public IEnumerable<Mesh> Build() => BoardGameActiveAnnouncePopup.Place(themes.CurrentTheme).All<MeshRenderer>().Select(part => part.Mesh).OfType<Mesh>();
}
