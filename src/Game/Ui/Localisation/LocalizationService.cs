namespace Game;

/// <summary>The languages of the game, and the one that the player chose.</summary>
public sealed class LocalizationService(Runtime runtime, MSceneLoader levels, TransSceneData sceneChange)
{
    /// <summary>All languages that the game is made for. Each is offered as soon as its texts are complete.</summary>
    public static readonly IReadOnlyList<string> AllLanguages =
        ["en", "ru", "es", "de", "uk", "fr", "zh-CN", "pl", "it", "ja", "ko", "tr", "id", "hi", "pt", "ms"];

    string _cachedLangCode = "";

    /// <summary>Raised when the language has changed and the level is about to be loaded again.</summary>
    public event Action? GameSoftReloaded;

    /// <summary>The languages whose texts are complete, and whose letters this machine has.</summary>
    public static IEnumerable<string> AvailableLanguages => AllLanguages.Where(code => IsComplete(code) && HasLetters(code));

    public string CurrentLangCode => Texts.Language;

    internal void OnAwake()
    {
        // What this machine can't write stays saved: the player may install its letters, or go on elsewhere.
        PrefsManager.SetString(PrefKeys.UsedLanguage, WantedLanguage(runtime.Host));
        Texts.Language = FindLanguage(runtime.Host);
    }

    /// <summary>The language that the player wants; where its letters are missing, that of his system, or else English. The save has to be open.</summary>
    internal static string FindLanguage(Host host) =>
        WantedLanguage(host) is var wanted && HasLetters(wanted) ? wanted
        : BestFor(host.Language) is var other && HasLetters(other) ? other
        : AllLanguages[0];

    /// <summary>Remembers the present language before the player tries out others.</summary>
    public void CacheLangCode() => _cachedLangCode = CurrentLangCode;

    /// <summary>Changes the language at once. Only <see cref="TryReloadGame"/> saves it.</summary>
    public void ChangeLanguage(string code) => Texts.Language = code;

    /// <summary>Saves the language that the player has chosen. If it has changed, the level is loaded again.</summary>
    public void TryReloadGame()
    {
        if (CurrentLangCode == _cachedLangCode)
            return;
        sceneChange.IsFromLanguageChange = true;
        Save(CurrentLangCode);
        GameSoftReloaded?.Invoke();
        // The opening is told only once: it goes on in the new language, and the level follows when it is over.
        if (levels.Gameplay?.Services.Get<QueuedEventsController>() is { HasCurrentEvent: true, HasCoverableEvent: false } queue)
            queue.AddEvent(new(Urgency.NewLanguage, ReloadLevel));
        else
            levels.ReloadLevel();
    }

    Task ReloadLevel(CancellationToken token)
    {
        levels.ReloadLevel();
        return Task.CompletedTask;
    }

    /// <summary>The language of the last game; in the first one, that of the player's system.</summary>
    static string WantedLanguage(Host host) =>
        PrefsManager.GetString(PrefKeys.UsedLanguage) is { Length: > 0 } code ? code : BestFor(host.Language);

    /// <summary>The best language for a system's code. Without an exact match, any country's form of the language will do.</summary>
    static string BestFor(string code) =>
        (AllLanguages.FirstOrDefault(language => language == code)
            ?? AllLanguages.FirstOrDefault(language => language.Split('-')[0] == code.Split('-')[0])) is { } best && IsComplete(best)
            ? best
            : AllLanguages[0];

    static bool IsComplete(string code) => Texts.NameOf(code) is not null;

    static bool HasLetters(string code) => Font.Black.CanWrite(Texts.NameOf(code) ?? "");

    static void Save(string code)
    {
        Texts.Language = code;
        PrefsManager.SetString(PrefKeys.UsedLanguage, code);
    }
}
