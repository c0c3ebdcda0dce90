namespace Events;

/// <summary>The board game, and all ways to it.</summary>
sealed class BoardGameModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Single<BoardGameProgress>()
        .Single<BoardGameCompanions>()
        .Single<BoardGameThemeService>()
        .Single<BoardGameChests>(typeof(IChestContents))
        .Game<RoadTrip, BoardGameComingSoonPopup, BoardGameActiveAnnouncePopup>(RoadTrip.Definition,
            new(GameScreenScrollElementType.BoardGame, new(0x6EC8FF, 0x2A6ADC), BoardIcons.Wheel, RewardId.Fuel) { LessonEnded = BoardGameKeys.LessonEnded })
        .Single<BoardGameFuel>(typeof(ICalendarListener))
        .Single<BoardGameReminders>(typeof(ICalendarListener))
        .Single<BoardAhead>(typeof(IPlaceAhead))
        .Single<FuelExchange>(typeof(IRewardInterceptor))
        .Single<BoardGameOfferDress>(typeof(IOfferDress))
        .Lazy<BoardGameDebugPage>(typeof(IDebugPage));
}
