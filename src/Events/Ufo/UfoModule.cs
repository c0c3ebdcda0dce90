namespace Events;

/// <summary>The visitors' pass with all ways to it, and the visitors over the campaign's road.</summary>
sealed class UfoModule : IGameModule
{
    public void Core(ScopeBuilder services) => services
        .Game<UfoPass, UfoComingSoonPopup, UfoActiveAnnouncePopup>(UfoPass.Definition,
            new(GameScreenScrollElementType.Ufo, new(0xC0A6FF, 0x6E48DC), UfoIcons.Saucer, RewardId.CurrencySpaceInvadersToken) {
                LessonEnded = UfoKeys.LessonEnded, Quests = QuestPlace.BattlePass,
            })
        .Single<UfoTickets>(typeof(IRewardProvider), typeof(IRewardInterceptor))
        .Single<UfoPhotos>(typeof(IRewardProvider))
        .Single<UfoVisit>(typeof(TimedOperation))
        .Lazy<UfoDebugPage>(typeof(IDebugPage));
}
