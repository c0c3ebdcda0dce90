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
    /// <summary>What is played in a live event, and the invitation to whoever knows it.</summary>
    /// <typeparam name="TNow">Invites into a run that has begun.</typeparam>
    /// <param name="lessonEnded">The key that says that the player knows it. None: everybody does.</param>
    public static ScopeBuilder Played<TGame, TNow>(this ScopeBuilder services, EventDefinition definition, string? lessonEnded)
        where TGame : class, IMiniGame where TNow : ActiveAnnouncePopup => services
        .Instance(definition)
        .Single<TGame>(typeof(IMiniGame), typeof(ICalendarListener))
        .Single<IEventInvitation>(level => new GameInvitation<TNow>(level.Get<TGame>(), lessonEnded, level.Get<MUI>(), level.Get<Linker>()));

    /// <summary>A game with all ways into it: its button, its invitation, and the guide to its quests.</summary>
    /// <param name="soon">Says that it opens soon. None: a word beside the button is enough.</param>
    /// <inheritdoc cref="Played"/>
    public static ScopeBuilder Game<TGame, TNow>(this ScopeBuilder services, EventDefinition definition, GameEntry entry, Func<MUI, ComingSoonPopup>? soon = null)
        where TGame : class, IMiniGame where TNow : ActiveAnnouncePopup => services
        .Played<TGame, TNow>(definition, entry.LessonEnded)
        .Single<ISideButton>(level => new GameButton(level.Get<TGame>(), entry, soon, level.Get<ClocksService>(), level.Get<TipController>(), level.Get<MUI>(), level.Get<Linker>()))
        .Single<IQuestGuide>(level => new GameGuide(level.Get<TGame>(), entry));

    /// <typeparam name="TSoon">Says that it opens soon.</typeparam>
    /// <inheritdoc cref="Game{TGame, TNow}"/>
    public static ScopeBuilder Game<TGame, TSoon, TNow>(this ScopeBuilder services, EventDefinition definition, GameEntry entry)
        where TGame : class, IMiniGame where TSoon : ComingSoonPopup where TNow : ActiveAnnouncePopup =>
        services.Game<TGame, TNow>(definition, entry, static ui => ui.GetWindow<TSoon>());
}
