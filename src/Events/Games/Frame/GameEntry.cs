namespace Events;

/// <summary>How a game is reached from the main screen.</summary>
/// <param name="Coins">The currencies of the game, which fly to its button.</param>
public sealed record GameEntry(GameScreenScrollElementType Place, Tones Tones, Sprite Icon, params IReadOnlyList<RewardId> Coins)
{
    /// <summary>
    /// The save key that the game's lesson sets at its end. The game only invites players who know it; the others are led there by the lesson. Null:
    /// there is no lesson.
    /// </summary>
    public string? LessonEnded { get; init; }

    /// <summary>The quests for which the player is led to this game.</summary>
    public QuestPlace Quests { get; init; }
}

public static class GameEntries
{
    /// <summary>Adds a game that is played in a live event, and its invitation.</summary>
    /// <typeparam name="TNow">The popup that invites to a run that has begun.</typeparam>
    /// <param name="lessonEnded">The save key that the game's lesson sets at its end. Null: everybody is invited.</param>
    public static ScopeBuilder Played<TGame, TNow>(this ScopeBuilder services, EventDefinition definition, string? lessonEnded)
        where TGame : class, IMiniGame where TNow : ActiveAnnouncePopup => services
        .Instance(definition)
        .Single<TGame>(typeof(IMiniGame), typeof(ICalendarListener))
        .Single<IEventInvitation>(level => new GameInvitation<TNow>(level.Get<TGame>(), lessonEnded, level.Get<MUI>(), level.Get<Linker>()));

    /// <summary>Adds a game with all ways to it: its button, its invitation, and the guide for its quests.</summary>
    /// <param name="soon">Makes the popup that announces the game. Null: a tip beside the button says that it opens soon.</param>
    /// <inheritdoc cref="Played"/>
    public static ScopeBuilder Game<TGame, TNow>(this ScopeBuilder services, EventDefinition definition, GameEntry entry, Func<MUI, ComingSoonPopup>? soon = null)
        where TGame : class, IMiniGame where TNow : ActiveAnnouncePopup => services
        .Played<TGame, TNow>(definition, entry.LessonEnded)
        .Single<ISideButton>(level => new GameButton(level.Get<TGame>(), entry, soon, level.Get<ClocksService>(), level.Get<TipController>(), level.Get<MUI>(), level.Get<Linker>()))
        .Single<IQuestGuide>(level => new GameGuide(level.Get<TGame>(), entry));

    /// <typeparam name="TSoon">The popup that announces the game.</typeparam>
    /// <inheritdoc cref="Game{TGame, TNow}"/>
    public static ScopeBuilder Game<TGame, TSoon, TNow>(this ScopeBuilder services, EventDefinition definition, GameEntry entry)
        where TGame : class, IMiniGame where TSoon : ComingSoonPopup where TNow : ActiveAnnouncePopup =>
        services.Game<TGame, TNow>(definition, entry, static ui => ui.GetWindow<TSoon>());
}
