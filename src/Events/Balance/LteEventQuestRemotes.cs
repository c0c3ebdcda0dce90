namespace Events;

/// <summary>Finds the quests of an event: those sent under one of its balance keys, or those that came with the game.</summary>
public sealed class LteEventQuestRemotes(MRemoteConfig remote)
{
    readonly Dictionary<string, IReadOnlyList<QuestDefinition>?> _sent = [];

    /// <summary>What was found under a key holds until the level is left.</summary>
    /// <param name="balanceKeys">Those that the live event names.</param>
    public IReadOnlyList<QuestDefinition> GetQuestConfig(ConcreteCalendarEventType type, IReadOnlyList<string> balanceKeys,
        IReadOnlyList<QuestDefinition> packaged)
    {
        var (position, savedAs) = type switch
        {
            ConcreteCalendarEventType.CardMadness => (1, PrefKeys.LteQuestsCardMadnessKey),
            ConcreteCalendarEventType.SpaceInvadersEvent => (0, PrefKeys.LteQuestsSpaceInvadersKey),
            ConcreteCalendarEventType.VictorBackyard => (1, PrefKeys.LteQuestsVictorsBackyardKey),
            _ => throw new ArgumentOutOfRangeException(nameof(type)),
        };
        if (balanceKeys.ElementAtOrDefault(position) is not { Length: > 0 } key)
            return packaged;
        if (!_sent.TryGetValue(key, out var sent))
        {
            var document = VersionedDocuments.Choose(remote.GetFeatureFlagString(key), savedAs,
                () => new RemoteCalendarEventQuestConfig(), isForEveryone: true);
            _sent[key] = sent = document.Version > 0 ? document.CurrentQuests : null;
        }
        return sent ?? packaged;
    }
}
