using LiveOps;

namespace Backend;

/// <summary>Finds the texts of letters for a reader: those of "de-AT", else of "de" or "de-DE", else the English ones.</summary>
sealed class Translator(Func<string, IReadOnlyDictionary<string, string>?> read, string language)
{
    readonly IReadOnlyDictionary<string, string>?[] _tables = [.. new[] { language, language[..2], Languages.ForMailbox(language), "en" }.Distinct().Select(read)];

    public string? Find(string key) => _tables.Select(table => table?.GetValueOrDefault(key)).FirstOrDefault(text => text is not null);
}
