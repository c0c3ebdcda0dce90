namespace Events;

/// <summary>Apart from the worlds themselves, for games without lessons.</summary>
sealed class OpeningsModule : ITutorialModule
{
    public void EventLevel(ScopeBuilder services) => services
        .Scene<DucksFirstOpening>()
        .Scene<CabOpening>()
        .Scene<NoLogOpening>()
        .Scene<DanceOpening>()
        .Scene<RightOfWayOpening>();
}
