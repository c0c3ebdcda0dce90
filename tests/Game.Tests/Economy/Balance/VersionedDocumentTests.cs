namespace Game.Tests;

public class VersionedDocumentTests
{
    sealed class Prices : IVersionedConfig
    {
        public int Version { get; init; } = 1;
        public bool UseForNewPlayersOnly { get; init; }
        public bool IsTemporary { get; init; }
        public string Name { get; init; } = "packaged";

        public void Check(BalanceReport report)
        {
            if (Name.Length == 0)
                report.AddError("no name");
        }
    }

    const string Key = PrefKeys.GameBalanceKey;

    /// <summary>Documents are told apart by their names. The game's own has none and stands in the cases as "packaged".</summary>
    /// <param name="sent">The version and the name of the server's document, with "new" if it is only for new players, and "temporary". The game's own has version 1.</param>
    /// <param name="chosen">The name of the document that is used.</param>
    /// <param name="kept">The name of the document that is saved afterwards.</param>
    [Theory]
    [InlineData("no server says anything", "default", "10 old", "old", "old")]
    [InlineData("the value was emptied", "{}", "10 old", "packaged", "")]
    [InlineData("a newer one", "11 newer", "10 old", "newer", "newer")]
    [InlineData("the same version with other numbers", "10 other", "10 old", "old", "old")]
    [InlineData("an older one", "9 older", "10 old", "old", "old")]
    [InlineData("an older one in place of a temporary", "9 older", "10 old temporary", "older", "older")]
    [InlineData("an older one, but only for new players", "9 older new", "10 old temporary", "packaged", "old")]
    [InlineData("a newer one, but only for new players", "11 newer new", "10 old", "old", "old")]
    [InlineData("one of the first versions, which were for new players", "2 second", "", "packaged", "")]
    [InlineData("one that can't be read", "oops", "10 old", "old", "old")]
    [InlineData("a newer one with a slip in it", "11", "10 old", "packaged", "")]
    [InlineData("the first one, numbered as the game's own", "1 first new", "", "packaged", "")]
    [InlineData("the saved one can't be read", "default", "oops", "packaged", "")]
    [InlineData("a newer one, while the saved one can't be read", "11 newer", "oops", "newer", "newer")]
    public void The_newest_document_that_is_good_and_meant_for_the_player_is_used(string _, string sent, string saved, string chosen, string kept)
    {
        using var runtime = new Runtime();
        var store = new MemoryStore();
        store.SetInt(PrefKeys.LevelNumber, 3);
        PrefsManager.Open(store, runtime.Clock);
        if (saved.Length > 0)
            PrefsManager.SetString(Key, Text(saved));

        Assert.Equal(chosen, VersionedDocuments.Choose<Prices>(Text(sent), Key, "gifts", isForEveryone: false).Name);
        Assert.Equal(kept, PrefsManager.HasKey(Key) ? Records.FromText<Prices>(PrefsManager.GetString(Key)).Name : "");
    }

    static string Text(string document) => document.Split(' ') is [var version, .. var rest] && int.TryParse(version, out var number)
        ? Records.ToText(new Prices { Version = number, Name = rest.FirstOrDefault(""), UseForNewPlayersOnly = rest.Contains("new"),
            IsTemporary = rest.Contains("temporary") })
        : document;
}
