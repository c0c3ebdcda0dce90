namespace Game;

/// <summary>Finds the game's texts by their keys, in the player's language. A missing translation is replaced by the English text.</summary>
public static class Texts
{
    /// <summary>The key of a language's own name. It has a file to itself, which is added when all other texts are complete.</summary>
    public const string Name = "language_name";

    const string English = "en";

    static readonly Logger Log = new(nameof(Texts));
    static readonly Dictionary<string, Dictionary<string, string>> Loaded = [];

    /// <summary>Languages with texts from outside the game's files. They stay loaded, because such texts couldn't be loaded again.</summary>
    static readonly HashSet<string> Extended = [];

    static Texts()
    {
        Lettering.Find = line => line.Localized() is { Length: > 0 } text ? text : null;
        Capitals.IsForeign = ForeignNames.Contains;
        LanguageChanged += SignPainter.Translate;
    }

    public static event Action? LanguageChanged;

    /// <summary>The code of the present language.</summary>
    public static string Language
    {
        get => Font.Language;
        set
        {
            if (Font.Language == value)
                return;
            Font.Language = value;
            ForgetOthers();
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

    /// <summary>The key of the form that the language uses for this number.</summary>
    public static string ForAmount(this string key, double amount)
    {
        var language = Find(Language, key) is null ? English : Language;
        var form = key + Plurals.FormFor(language, amount);
        // A form without a number, such as "Open a chest", is only for one, even if the language uses the same form for 21.
        return Find(language, form) is { } text && (amount == 1 || text.Contains("{0}")) ? form : key;
    }

    /// <summary>The text of a key. Anything that is no key is returned as it is.</summary>
    public static string LocalizedOrTerm(this string? key) => key.Localized() is { Length: > 0 } text ? text : key ?? "";

    /// <inheritdoc cref="LocalizedOrTerm(string?)"/>
    /// <inheritdoc cref="Localized(string, ReadOnlySpan{object?})"/>
    public static string LocalizedOrTerm(this string key, params ReadOnlySpan<object?> values) =>
        string.Format(key.ForFirst(values).LocalizedOrTerm(), values);

    /// <summary>The language's own name; null while its texts are incomplete. For a language that isn't loaded, this reads only the file with the name.</summary>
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
        var (known, hasNews) = (TextsOf(language), false);
        lock (Loaded)
        {
            Extended.Add(language);
            foreach (var (key, text) in texts)
            {
                hasNews |= known.GetValueOrDefault(key) != text;
                known[key] = text;
            }
        }
        if (hasNews && language == Language)
            LanguageChanged?.Invoke();
    }

    /// <summary>All keys and texts of a language.</summary>
    public static IReadOnlyDictionary<string, string> Of(string language) => TextsOf(language);

    static string ForFirst(this string key, ReadOnlySpan<object?> values) =>
        values is [int or long or float or double, ..] ? key.ForAmount(Convert.ToDouble(values[0])) : key;

    static string? Find(string language, string key) =>
        TextsOf(language).TryGetValue(key, out var text) && text.Length > 0 ? text : null;

    /// <summary>Frees the memory of languages that the player has only tried out.</summary>
    static void ForgetOthers()
    {
        lock (Loaded)
            foreach (var language in Loaded.Keys.Except([English, Language, .. Extended]).ToArray())
                Loaded.Remove(language);
    }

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
