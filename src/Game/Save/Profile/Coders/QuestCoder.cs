namespace Game;

/// <summary>Quests, named by the ends of their ids. An id is sent whole if others end in the same way.</summary>
sealed class QuestCoder(IEnumerable<IKnownQuests> quests) : KeyCoder
{
    const int Amount = 7;

    /// <summary>Stands before an id that is sent whole, where it would be taken for a shortened one.</summary>
    const char Whole = '=';

    readonly Lazy<ILookup<string, string>> _byEnd = new(() =>
        quests.SelectMany(known => known.Ids).Distinct().Where(id => id.Length > Amount).ToLookup(End));

    public override string Shorten(string value) =>
        Rename(value, id => id.Length > Amount && _byEnd.Value[End(id)].SequenceEqual([id]) ? End(id)
            : id.Length == Amount || id.StartsWith(Whole) ? Whole + id : id);

    public override string? Restore(string value) =>
        Rename(value, id => id.Length == Amount ? _byEnd.Value[id].FirstOrDefault() : id.StartsWith(Whole) ? id[1..] : id);

    /// <summary>A quest for which no name is found is gone from the game, and is dropped.</summary>
    static string Rename(string value, Func<string, string?> rename)
    {
        var record = Records.FromText<AllQuestsSavedDataOptimized>(value);
        record._cmp = [.. record._cmp.Select(rename).OfType<string>()];
        foreach (var quest in record._prg)
            quest.Key = rename(quest.Key) ?? "";
        record._prg.RemoveAll(quest => quest.Key.Length == 0);
        return Records.ToText(record);
    }

    static string End(string id) => id[^Amount..];
}
