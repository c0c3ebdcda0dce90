using Engine;

namespace Game;

/// <summary>Quests, known by the ends of their ids. An id whose end says too little travels whole.</summary>
sealed class QuestCoder(IEnumerable<IKnownQuests> quests) : KeyCoder
{
    const int Amount = 7;

    readonly Lazy<ILookup<string, string>> _byEnd = new(() =>
        quests.SelectMany(known => known.Ids).Distinct().Where(id => id.Length > Amount).ToLookup(End));

    public override string Shorten(string value) =>
        Rename(value, id => id.Length > Amount && _byEnd.Value[End(id)].SequenceEqual([id]) ? End(id) : id)!;

    public override string? Restore(string value) =>
        Rename(value, id => id.Length == Amount ? _byEnd.Value[id].FirstOrDefault() : id);

    /// <summary>Null when an id has no other name.</summary>
    static string? Rename(string value, Func<string, string?> rename)
    {
        var record = Records.FromText<AllQuestsSavedDataOptimized>(value);
        var finished = record._cmp.Select(rename).ToList();
        var running = record._prg.Select(quest => rename(quest.Key)).ToList();
        if (finished.Contains(null) || running.Contains(null))
            return null;

        record._cmp = finished!;
        foreach (var (quest, id) in record._prg.Zip(running))
            quest.Key = id!;
        return Records.ToText(record);
    }

    static string End(string id) => id[^Amount..];
}
