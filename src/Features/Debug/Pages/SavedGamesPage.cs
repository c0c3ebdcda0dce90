namespace Features;

/// <summary>Keeps whole games, and goes on with one of them.</summary>
sealed class SavedGamesPage(PrefComposer composer, UserProfileManager profiles, RootReloadService game, Runtime runtime, DebugTools tools) : IDebugPage
{
    const string Extension = ".profile.json";

    /// <summary>Says who the player is. These keys belong to the machine, whichever game is loaded.</summary>
    static readonly string[] Identity = [PrefKeys.Guid, PrefKeys.NickName];

    public string Name => "Saved games";

    public IEnumerable<DebugCommand> More =>
        from file in runtime.Host.Data is null ? [] : tools.Folder.List() where file.EndsWith(Extension, StringComparison.Ordinal)
        from isForced in new[] { false, true }
        select new DebugCommand($"{(isForced ? "Force" : "Go on with")} {file[..^Extension.Length]}",
            isForced ? "Also if it is refused: what can't be read is left out." : "In place of the present game.", null, _ => Take(tools.Folder.Read(file)!, isForced));

    [DebugAction("Keep this game as", "The next time that the menu is built, it offers it.")]
    void Keep(string name) => tools.Folder.Write(name + Extension, composer.MakeProfile());

    [DebugAction("Export and check", "Writes the save, its short form, and what that decodes to.")]
    string Export()
    {
        var saved = composer.GetAllSavedData();
        var optimized = profiles.MakeOptimized(saved);
        var decoded = profiles.MakeOriginal(optimized);
        foreach (var (name, content) in ((string, object)[])[("originalData", saved), ("optimizedData", optimized), ("decodedOriginalData", decoded)])
            tools.Folder.WriteText(name + ".json", Json.ToText(content));
        var lost = saved.Where(entry => profiles.GetOptimizedKey(entry.Key) is not null && !IsSame(entry.Value, decoded.GetValueOrDefault(entry.Key))).ToArray();
        return lost is [] ? $"{saved.Count} values, all right" : $"differs in {string.Join(", ", lost.Select(entry => entry.Key))}";
    }

    [DebugAction("Who am I?")]
    string GetIdentity() => $"{PrefsManager.UserId} {PrefsManager.GetString(PrefKeys.NickName)}, device {runtime.Host.DeviceId}";

    string Take(byte[] profile, bool isForced)
    {
        var values = Json.FromBytes<Dictionary<string, string>>(profile)!;
        foreach (var key in Identity)
            if (PrefsManager.HasKey(key))
                values[profiles.GetOptimizedKey(key)!] = PrefsManager.GetString(key);
            else
                values.Remove(profiles.GetOptimizedKey(key)!);
        if (!composer.TryTakeCloudKeys(System.Text.Encoding.UTF8.GetBytes(Json.ToText(values)), isForced))
            return "it can't be read; the log says why";
        game.Reload();
        return "";
    }

    /// <summary>Compares documents by what is in them: they may come back with other blanks or in another order.</summary>
    static bool IsSame(string saved, string? decoded) => decoded is null || saved == decoded
        || saved is ['{' or '[', ..] && decoded is ['{' or '[', ..] && System.Text.Json.Nodes.JsonNode.DeepEquals(
            System.Text.Json.Nodes.JsonNode.Parse(saved), System.Text.Json.Nodes.JsonNode.Parse(decoded));
}
