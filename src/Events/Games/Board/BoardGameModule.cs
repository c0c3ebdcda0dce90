namespace Events;

/// <summary>The board game, and the ways into it.</summary>
sealed class BoardGameModule : IGameModule
{
    public void Gameplay(ScopeBuilder services) => services.Instance(RoadTrip.Definition);

    public void Core(ScopeBuilder services) => services
        .Single<BoardGameProgress>()
        .Single<BoardGameCompanions>()
        .Single<BoardGameChests>(typeof(IChestContents))
        .Single<RoadTrip>(typeof(IMiniGame))
        .Single<BoardGameFuel>()
        .Single<BoardGameButton>(typeof(ISideButton))
        .Single<IEventInvitation>(level => new GameInvitation<BoardGameActiveAnnouncePopup>(level.Get<RoadTrip>(), BoardGameKeys.LessonEnded, level.Get<MUI>(), level.Get<Linker>()))
        .Single<BoardGameReminders>()
        .Lazy<BoardGameDebugPage>(typeof(IDebugPage))
        .Wake(GameplayStep.BeforeCalendar, (Scope level) =>
        {
            level.Get<RoadTrip>().OnAwake();
            level.Get<BoardGameFuel>().OnAwake();
            level.Get<BoardGameReminders>().OnAwake();
        });
}
