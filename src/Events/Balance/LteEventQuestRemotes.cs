namespace Events;

/// <summary>Finds the quests of an event: those sent under one of its balance keys, or those that came with the game.</summary>
public sealed class LteEventQuestRemotes(MRemoteConfig remote)
{
    readonly Dictionary<string, IReadOnlyList<QuestDefinition>> _known = [];

    /// <summary>The event's quests. They stay the same until the level is left.</summary>
    /// <param name="balanceKeys">The keys that the live event names.</param>
    public IReadOnlyList<QuestDefinition> GetQuestConfig(EventQuestPlan plan, IReadOnlyList<string> balanceKeys)
    {
        var key = balanceKeys.ElementAtOrDefault(plan.Place) ?? "";
        if (!_known.TryGetValue(plan.Document + key, out var quests))
            _known[plan.Document + key] = quests = EventDocuments.Load<RemoteCalendarEventQuestConfig>(remote, key, plan.Document, plan.DocumentKey).CurrentQuests;
        return quests;
    }
}
