using System.Text.Json;
using SkiaSharp;

namespace Features;

/// <summary>What the pages need beyond the game: its clock, and files of their own beside the player's.</summary>
sealed class DebugTools(Runtime game, Action<TimeSpan> passTime)
{
    const string RemoteValues = "remote.json", ChatSettings = "chat.json", MenuSettings = "menu.json";

    public DataFolder Folder => game.Host.Data?.Folder("debug") ?? throw new IOException("This game leaves no files.");

    /// <summary>Where the team's chat is. It stays off until somebody sets its address.</summary>
    public TeamChatSettings Chat
    {
        get => Load<TeamChatSettings>(ChatSettings) ?? new();
        set => Folder.WriteText(ChatSettings, Json.ToText(value));
    }

    public DebugMenuSettings Menu
    {
        get => Load<DebugMenuSettings>(MenuSettings) ?? new();
        set => Folder.WriteText(MenuSettings, Json.ToText(value));
    }

    /// <returns>The file.</returns>
    public string SavePicture(SKBitmap picture)
    {
        var file = Enumerable.Range(1, int.MaxValue).Select(number => $"Screen{number}_{picture.Width}x{picture.Height}.png").First(name => !Folder.Exists(name));
        Folder.Write(file, stream => picture.Encode(stream, SKEncodedImageFormat.Png, 100));
        return Path.Combine(Folder.Path, file);
    }

    public void PassTime(TimeSpan time) => passTime(time);

    public IReadOnlyDictionary<string, JsonElement> LoadRemoteValues() => Load<Dictionary<string, JsonElement>>(RemoteValues) ?? [];

    public void SaveRemoteValues(IReadOnlyDictionary<string, JsonElement> values) => Folder.WriteText(RemoteValues, Json.ToText(values));

    /// <summary>Null when nothing was kept.</summary>
    T? Load<T>(string file) where T : class => game.Host.Data is not null && Folder.ReadText(file) is { } text ? Json.FromText<T>(text) : null;
}
