namespace Events;

/// <summary>The openings of the events' worlds. They have a module of their own, since games without lessons leave them out.</summary>
sealed class OpeningsModule : ITutorialModule
{
    public void EventLevel(ScopeBuilder services) => services
        .Scene<DucksFirstOpening>()
        .Scene<CabOpening>()
        .Scene<NoLogOpening>()
        .Scene<DanceOpening>()
        .Scene<RightOfWayOpening>();
}
