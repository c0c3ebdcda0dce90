using System.Text.Json;

namespace Features;

/// <summary>What the pages need beyond the game: its clock, and files of their own beside the player's.</summary>
sealed class DebugTools(Runtime game, Action<TimeSpan> passTime)
{
    const string RemoteValues = "remote.json";

    public DataFolder Folder => game.Host.Data?.Folder("debug") ?? throw new IOException("This game leaves no files.");

    public void PassTime(TimeSpan time) => passTime(time);

    public IReadOnlyDictionary<string, JsonElement> LoadRemoteValues() =>
        game.Host.Data is null || Folder.ReadText(RemoteValues) is not { } text ? new() : Json.FromText<Dictionary<string, JsonElement>>(text)!;

    public void SaveRemoteValues(IReadOnlyDictionary<string, JsonElement> values) => Folder.WriteText(RemoteValues, Json.ToText(values));
}
