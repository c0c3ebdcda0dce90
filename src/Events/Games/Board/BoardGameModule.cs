namespace Events;

/// <summary>The board game, and the ways into it.</summary>
sealed class BoardGameModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Instance(RoadTrip.Definition);

    public void Core(ScopeBuilder services) => services
        .Single<BoardGameProgress>()
        .Single<BoardGameCompanions>()
        .Single<BoardGameChests>(typeof(IChestContents))
        .Game<RoadTrip, BoardGameComingSoonPopup, BoardGameActiveAnnouncePopup>(
            new(GameScreenScrollElementType.BoardGame, new(0x6EC8FF, 0x2A6ADC), BoardIcons.Wheel, RewardId.Fuel) { LessonEnded = BoardGameKeys.LessonEnded })
        .Single<BoardGameFuel>()
        .Single<BoardGameReminders>()
        .Lazy<BoardGameDebugPage>(typeof(IDebugPage))
        .Wake(GameplayStep.BeforeCalendar, (Scope level) =>
        {
            level.Get<RoadTrip>().OnAwake();
            level.Get<BoardGameFuel>().OnAwake();
            level.Get<BoardGameReminders>().OnAwake();
        });
}
