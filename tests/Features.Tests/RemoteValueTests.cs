using System.Text.Json;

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

    /// <summary>The game's own document, with a word in it that no enumeration knows, or a thing that can't be bought.</summary>
    [Theory]
    [InlineData("autopark_balance", "\"rarity\": \"Epic\"", "\"rarity\": 7")]
    [InlineData("fuel_orders_balance", "\"Type\": \"bourbon\"", "\"Type\": 27")]
    [InlineData("fuel_orders_balance", "\"Type\": \"octane\"", "\"Type\": \"money_secs\"")]
    public void One_wrong_word_in_a_document_locks_nobody_out(string document, string word, string wrong)
    {
        var save = Newcomer.SaveOn(5);
        save.SetString(OrdersKeys.FuelOrdersProgressSave, """{ "TotalOrdersAccepted": 5 }""");
        using var player = new Newcomer(save);
        player.Serve((document, BalanceDocument.Packaged(document).Replace(word, wrong).Replace("\"Version\": 1", "\"Version\": 9")));
        player.Get<OrdersProgress>().SelectOrder(0);
        Assert.True(player.Get<DeficitOffer>().TryBegin());
        player.Ui.GetWindow<DeficitOfferPopup>().OpenByFade();
        player.Game.Play(2);
        Assert.Equal((null, true), (player.Game.Runtime.Application.Breakdown, player.Get<DeficitOffer>().Deal is { Rewards.Length: > 3 }));
    }

    /// <summary>The keys of all remote values that the game has a document for.</summary>
    static IEnumerable<string> Keys => Directory.GetFiles(Path.Combine(AssetLibrary.Folder, "remote"))
        .SelectMany(file => Json.FromText<Dictionary<string, JsonElement>>(File.ReadAllText(file))!.Keys);
}
