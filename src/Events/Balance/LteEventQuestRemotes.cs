namespace Events;

/// <summary>Finds the quests of an event: those sent under one of its balance keys, or those that came with the game.</summary>
public sealed class LteEventQuestRemotes(MRemoteConfig remote, CollectionChoice collection)
{
    readonly Dictionary<string, IReadOnlyList<QuestDefinition>> _known = [];

    /// <summary>The event's quests for this player. They stay the same until the level is left.</summary>
    /// <param name="balanceKeys">The keys that the live event names.</param>
    public IReadOnlyList<QuestDefinition> GetQuestConfig(EventQuestPlan plan, IReadOnlyList<string> balanceKeys)
    {
        var key = balanceKeys.ElementAtOrDefault(plan.Place) ?? "";
        if (!_known.TryGetValue(plan.Document + key, out var quests))
        {
            var document = EventDocuments.Load<RemoteCalendarEventQuestConfig>(remote, key, plan.Document, plan.DocumentKey);
            // The other quests of the workshop count cars as well, but cars aren't forged.
            _known[plan.Document + key] = quests = [.. document.CurrentQuests.Where(quest => quest.Type != QuestUniqueType.forge_vault || !collection.IsCars)];
        }
        return quests;
    }
}
