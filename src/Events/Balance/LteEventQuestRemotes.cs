namespace Events;

/// <summary>Finds the quests of an event: those sent under one of its balance keys, or those that came with the game.</summary>
public sealed class LteEventQuestRemotes(MRemoteConfig remote)
{
    readonly Dictionary<string, IReadOnlyList<QuestDefinition>> _known = [];

    /// <summary>What was found under a key holds until the level is left.</summary>
    /// <param name="balanceKeys">Those that the live event names.</param>
    public IReadOnlyList<QuestDefinition> GetQuestConfig(ConcreteCalendarEventType type, IReadOnlyList<string> balanceKeys)
    {
        var (position, packaged, savedAs) = type switch
        {
            ConcreteCalendarEventType.CardMadness => (1, "card_madness_quests", PrefKeys.LteQuestsCardMadnessKey),
            ConcreteCalendarEventType.SpaceInvadersEvent => (0, "space_invaders_quests", PrefKeys.LteQuestsSpaceInvadersKey),
            ConcreteCalendarEventType.VictorBackyard => (1, "victors_backyard_quests", PrefKeys.LteQuestsVictorsBackyardKey),
            _ => throw new ArgumentOutOfRangeException(nameof(type)),
        };
        var key = balanceKeys.ElementAtOrDefault(position) ?? "";
        if (!_known.TryGetValue(packaged + key, out var quests))
            _known[packaged + key] = quests = EventDocuments.Load<RemoteCalendarEventQuestConfig>(remote, key, packaged, savedAs).CurrentQuests;
        return quests;
    }
}
