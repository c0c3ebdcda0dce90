using Engine;

namespace Game;

/// <summary>What the game says, by key, in the player's language. Where a translation is missing, it speaks English.</summary>
public static class Texts
{
    /// <summary>What a language calls itself. It stands alone in its file, which is written last.</summary>
    public const string Name = "language_name";

    const string English = "en";

    static readonly Logger Log = new(nameof(Texts));
    static readonly Dictionary<string, Dictionary<string, string>> Loaded = [];

    static Texts()
    {
        Lettering.Find = line => line.Localized() is { Length: > 0 } text ? text : null;
        Capitals.IsForeign = ForeignNames.Contains;
        LanguageChanged += SignPainter.Translate;
    }

    public static event Action? LanguageChanged;

    /// <summary>The code of the language that is shown.</summary>
    public static string Language
    {
        get => Font.Language;
        set
        {
            if (Font.Language == value)
                return;
            Font.Language = value;
            Numbers.Follow(value);
            LanguageChanged?.Invoke();
        }
    }

    /// <summary>The text of a key; empty where there is none.</summary>
    public static string Localized(this string? key) =>
        string.IsNullOrEmpty(key) ? "" : Find(Language, key) ?? Find(English, key) ?? "";

    /// <inheritdoc cref="Localized(string?)"/>
    /// <param name="values">What takes the places {0}, {1}... in the text. If the first is a number, the text has the form for that many.</param>
    public static string Localized(this string key, params ReadOnlySpan<object?> values) =>
        string.Format(key.ForFirst(values).Localized(), values);

    /// <summary>The key of the text for that many of what it counts, by the rules of the language.</summary>
    public static string ForAmount(this string key, double amount)
    {
        var language = Find(Language, key) is null ? English : Language;
        var form = key + Plurals.FormFor(language, amount);
        // "Open a chest" is for one alone, also where 21 chests take the same form.
        return Find(language, form) is { } text && (amount == 1 || text.Contains("{0}")) ? form : key;
    }

    /// <summary>For places that show either a key's text or something that is a text already.</summary>
    public static string LocalizedOrTerm(this string? key) => key.Localized() is { Length: > 0 } text ? text : key ?? "";

    /// <inheritdoc cref="LocalizedOrTerm(string?)"/>
    /// <inheritdoc cref="Localized(string, ReadOnlySpan{object?})"/>
    public static string LocalizedOrTerm(this string key, params ReadOnlySpan<object?> values) =>
        string.Format(key.ForFirst(values).LocalizedOrTerm(), values);

    /// <summary>What a language calls itself; none while its texts are unfinished. Of a language that nobody speaks, nothing else is read.</summary>
    public static string? NameOf(string language)
    {
        lock (Loaded)
            if (Loaded.TryGetValue(language, out var texts))
                return texts.GetValueOrDefault(Name);
        var (assets, file) = (new AssetLibrary(Log.Error), $"texts/{language}/language.texts.json");
        return assets.Exists(file) ? assets.Load<Dictionary<string, string>>(file)?.GetValueOrDefault(Name) : null;
    }

    /// <summary>Whether the game speaks a language, at least in part.</summary>
    public static bool Knows(string language) => TextsOf(language).Count > 0;

    /// <summary>Adds texts that come from elsewhere, in place of those with the same keys.</summary>
    public static void Add(string language, IEnumerable<KeyValuePair<string, string>> texts)
    {
        var known = TextsOf(language);
        lock (Loaded)
            foreach (var (key, text) in texts)
                known[key] = text;
        if (language == Language)
            LanguageChanged?.Invoke();
    }

    /// <summary>All keys and texts of a language.</summary>
    public static IReadOnlyDictionary<string, string> Of(string language) => TextsOf(language);

    static string ForFirst(this string key, ReadOnlySpan<object?> values) =>
        values is [int or long or float or double, ..] ? key.ForAmount(Convert.ToDouble(values[0])) : key;

    static string? Find(string language, string key) =>
        TextsOf(language).TryGetValue(key, out var text) && text.Length > 0 ? text : null;

    static Dictionary<string, string> TextsOf(string language)
    {
        lock (Loaded)
            return Loaded.TryGetValue(language, out var texts) ? texts : Loaded[language] = Load(language);
    }

    static Dictionary<string, string> Load(string language)
    {
        var texts = new Dictionary<string, string>();
        foreach (var file in new AssetLibrary(Log.Error).LoadAll<Dictionary<string, string>>($"texts/{language}"))
            foreach (var (key, text) in file)
                if (!texts.TryAdd(key, text))
                    Log.Error($"The text {key} is given twice in {language}.");
        return texts;
    }
}
