using System.Text.Json;
using Engine;

namespace Features.Tests;

public sealed class RemoteValueTests
{
    [Theory, InlineData("null"), InlineData("[null]"), InlineData("{}"), InlineData("x"), InlineData("-1"), InlineData("99999999999")]
    public void Whatever_a_server_sends_nobody_is_locked_out(string slip)
    {
        using var player = new Newcomer(Newcomer.SaveOn(5));
        player.Serve([.. Keys.Select(key => (key, (object)slip))]);
        player.Game.Play(3);
        Assert.Null(player.Game.Runtime.Application.Breakdown);
        Assert.NotNull(player.Open<GameScreen>());
    }

    /// <summary>All for which the game has a value of its own.</summary>
    static IEnumerable<string> Keys => Directory.GetFiles(Path.Combine(AssetLibrary.Folder, "remote"))
        .SelectMany(file => Json.FromText<Dictionary<string, JsonElement>>(File.ReadAllText(file))!.Keys);
}
