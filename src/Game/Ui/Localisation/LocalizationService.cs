using Engine;

namespace Game;

/// <summary>The languages of the game, and the one that the player chose.</summary>
public sealed class LocalizationService(Runtime runtime, MSceneLoader levels, TransSceneData sceneChange)
{
    /// <summary>Those that the game can speak as soon as it has texts in them.</summary>
    public static readonly IReadOnlyList<string> AllLanguages =
        ["en", "ru", "es", "de", "uk", "fr", "zh-CN", "pl", "it", "ja", "ko", "tr", "id", "hi", "pt", "ms"];

    string _cachedLangCode = "";

    /// <summary>A changed language is about to be applied to the level, which begins anew.</summary>
    public event Action? GameSoftReloaded;

    /// <summary>Those whose texts are all there.</summary>
    public static IReadOnlyList<string> AvailableLanguages => [.. AllLanguages.Where(code => Texts.NameOf(code) is not null)];

    public string CurrentLangCode => Texts.Language;

    internal void OnAwake() => Save(FindLanguage(runtime.Host));

    /// <summary>The language of the last time; at first that of the player's system. It can be asked for as soon as the save is open.</summary>
    internal static string FindLanguage(Host host) =>
        PrefsManager.GetString(PrefKeys.UsedLanguage) is { Length: > 0 } code ? code : BestFor(host.Language);

    /// <summary>Notes what was spoken before the player tries out others.</summary>
    public void CacheLangCode() => _cachedLangCode = CurrentLangCode;

    /// <summary>Speaks another language at once. It is kept only by <see cref="TryReloadGame"/>.</summary>
    public void ChangeLanguage(string code) => Texts.Language = code;

    /// <summary>Keeps the language that the player ended with, and loads the level anew if it is another one than before.</summary>
    public void TryReloadGame()
    {
        if (CurrentLangCode == _cachedLangCode)
            return;
        sceneChange.IsFromLanguageChange = true;
        Save(CurrentLangCode);
        GameSoftReloaded?.Invoke();
        levels.ReloadLevel();
    }

    /// <summary>The same language, whatever the country.</summary>
    static string BestFor(string code)
    {
        var languages = AvailableLanguages;
        return languages.FirstOrDefault(language => language == code)
            ?? languages.FirstOrDefault(language => language.Split('-')[0] == code.Split('-')[0])
            ?? AllLanguages[0];
    }

    static void Save(string code)
    {
        Texts.Language = code;
        PrefsManager.SetString(PrefKeys.UsedLanguage, code);
    }
}
