namespace Events;

/// <summary>How a game is found from the main screen.</summary>
/// <param name="Coins">What it is played for. It flies to the game's button.</param>
public sealed record GameEntry(GameScreenScrollElementType Place, Tones Tones, Sprite Icon, params IReadOnlyList<RewardId> Coins)
{
    /// <summary>The key that says that the player knows the game. Until then its lesson invites him, if it has any.</summary>
    public string? LessonEnded { get; init; }

    /// <summary>Quests that are worked on there.</summary>
    public QuestPlace Quests { get; init; }
}

public static class GameEntries
{
    /// <summary>A game with all ways into it: its button, its invitation, and the guide to its quests.</summary>
    /// <typeparam name="TSoon">Says that it opens soon.</typeparam>
    /// <typeparam name="TNow">Invites into a run that has begun.</typeparam>
    public static ScopeBuilder Game<TGame, TSoon, TNow>(this ScopeBuilder services, EventDefinition definition, GameEntry entry)
        where TGame : class, IMiniGame where TSoon : ComingSoonPopup where TNow : ActiveAnnouncePopup => services
        .Instance(definition)
        .Single<TGame>(typeof(IMiniGame), typeof(ICalendarListener))
        .Single<ISideButton>(level => new GameButton<TSoon>(level.Get<TGame>(), entry, level.Get<ClocksService>(), level.Get<MUI>(), level.Get<Linker>()))
        .Single<IEventInvitation>(level => new GameInvitation<TNow>(level.Get<TGame>(), entry, level.Get<MUI>(), level.Get<Linker>()))
        .Single<IQuestGuide>(level => new GameGuide(level.Get<TGame>(), entry));
}
