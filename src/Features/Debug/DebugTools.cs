using System.Text.Json;
using SkiaSharp;

namespace Features;

/// <summary>What the pages need beyond the game: its clock, and files of their own beside the player's.</summary>
sealed class DebugTools(Runtime game, Action<TimeSpan> passTime)
{
    const string RemoteValues = "remote.json", ChatSettings = "chat.json";

    public DataFolder Folder => game.Host.Data?.Folder("debug") ?? throw new IOException("This game leaves no files.");

    /// <summary>Where the team's chat is. It stays off until somebody sets its address.</summary>
    public TeamChatSettings Chat
    {
        get => game.Host.Data is null || Folder.ReadText(ChatSettings) is not { } text ? new() : Json.FromText<TeamChatSettings>(text)!;
        set => Folder.WriteText(ChatSettings, Json.ToText(value));
    }

    /// <returns>The file.</returns>
    public string SavePicture(SKBitmap picture)
    {
        var file = Enumerable.Range(1, int.MaxValue).Select(number => $"Screen{number}_{picture.Width}x{picture.Height}.png").First(name => !Folder.Exists(name));
        Folder.Write(file, stream => picture.Encode(stream, SKEncodedImageFormat.Png, 100));
        return Path.Combine(Folder.Path, file);
    }

    public void PassTime(TimeSpan time) => passTime(time);

    public IReadOnlyDictionary<string, JsonElement> LoadRemoteValues() =>
        game.Host.Data is null || Folder.ReadText(RemoteValues) is not { } text ? new() : Json.FromText<Dictionary<string, JsonElement>>(text)!;

    public void SaveRemoteValues(IReadOnlyDictionary<string, JsonElement> values) => Folder.WriteText(RemoteValues, Json.ToText(values));
}
