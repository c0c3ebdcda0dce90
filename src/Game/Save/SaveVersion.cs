namespace Game;

/// <summary>Which version of the game last wrote the save. An older one would throw away what it doesn't know, so it leaves the save alone.</summary>
public static class SaveVersion
{
    static readonly Version Current = typeof(SaveVersion).Assembly.GetName().Version!;

    /// <summary>Claims the save for this version, unless it belongs to a later one.</summary>
    public static bool TryClaim(IKeyValueStore save)
    {
        if (Version.TryParse(save.GetString(PrefKeys.SaveVersion), out var saved) && saved > Current)
            return false;
        save.SetString(PrefKeys.SaveVersion, $"{Current}");
        return true;
    }
}
