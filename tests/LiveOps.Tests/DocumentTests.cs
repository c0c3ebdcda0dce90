using System.Text.Json.Nodes;
using MessagePack;
using Microsoft.Extensions.Time.Testing;

namespace LiveOps.Tests;

public class DocumentTests
{
    static readonly DateTime Now = new(2026, 3, 15, 12, 0, 0, DateTimeKind.Utc);

    [Fact]
    public async Task The_documents_of_the_game_are_sound_and_their_events_never_run_out()
    {
        foreach (var now in new[] { Now, Now.AddYears(7) })
        {
            var documents = BalanceDocuments.Read(PackagedBalance.Folder, now);
            var events = documents.Balance.UnifiedBalance!.Event!.GetAllEvents();
            Assert.All(events.Where(item => item.HasSchedule), item => Assert.Contains(item.ScheduleItems!, run => run.StartDate > now));
            Assert.All(events, item => Assert.Equal(item.Id.GetDeterministicHashCode(), item.IdHash));

            var whole = BalanceSerializer.Deserialize<ClientBalanceRaw>(BalanceSerializer.Serialize(documents.Balance));
            var packaged = new PackagedBalance(new FakeTimeProvider(now));
            var items = new ClientBalanceRaw();
            foreach (var item in ClientBalanceRaw.ItemNames)
                items.Load(item, (await packaged.LoadAsync($"GameBalance/{item}"))!);
            Assert.Equal(ContentOf(whole), ContentOf(items));
        }
    }

    [Fact]
    public void The_compiled_balance_serves_only_while_it_is_sound_and_of_this_month()
    {
        var cache = new Engine.DataFolder(Directory.CreateTempSubdirectory().FullName);
        foreach (var (now, isDamaged) in new[] { (Now, false), (Now, false), (Now.AddMonths(1), true), (Now.AddMonths(1), false) })
        {
            Assert.Equal(Read(now, null), Read(now, cache));
            if (isDamaged)
                cache.WriteText(cache.List().Single(), "broken");
        }
        Directory.Delete(cache.Path, recursive: true);

        static byte[] Read(DateTime now, Engine.DataFolder? cache) => ContentOf(BalanceDocuments.Read(PackagedBalance.Folder, now, cache).Balance);
    }

    /// <summary>Unpacked: where the packer cuts its blocks depends on what buffers lie about.</summary>
    static byte[] ContentOf(ClientBalanceRaw balance) =>
        MessagePackSerializer.Serialize(balance, BalanceSerializer.Options.WithCompression(MessagePackCompression.None));

    const string Rule = """ "OrFilters": [{ "Integer": [{ "Type": "CountryCode" }] }] """;
    const string Negative = """
        "OrFilters": [{ "IntegerCombinedHash": [{ "Type": "StationCount", "StringHash": { "Condition": "Equal" }, "Values": [{ "Condition": "NotEqual" }] }] }]
        """;
    const string Price = """ "Cost": { "Items": [{ "Type": "RealCurrency", "ProductId": "p", "Count": 99 }] } """;
    const string OtherPrice = """ "Cost": { "Items": [{ "Type": "RealCurrency", "ProductId": "p", "Count": 199 }] } """;

    [Theory]
    [InlineData("""{ "Id": "a", "Group": "none", "OrFilters": [{}] }""", "a has no group")]
    [InlineData("""{ "Id": "a", "Group": "g" }""", "a has no filter group")]
    [InlineData($$"""{ "Id": "a", "Group": "g", {{Rule}} }""", "CountryCode cannot be asked")]
    [InlineData("""{ "Id": "a", "Group": "g", "Bundles": [{ "Id": "b" }] }""", "a has nothing to sell")]
    [InlineData("""{ "Id": "a", "Group": "g", "OrFilters": [{}] }""", "a would be over at once")]
    [InlineData($$"""{ "Id": "a", "Group": "g", "Bundles": [{ {{Price}} }, { {{OtherPrice}} }] }""", "'p' has several prices")]
    [InlineData("""{ "Id": "a", "OrFilters": [{ "Integer": [{ "Type": "GameLevel", "Condition": "InList" }] }] }""", "GameLevel cannot be asked")]
    [InlineData("""{ "Id": "a", "PopupRepeatTriggers": [{ "Integer": [{ "Type": "Platform", "Condition": "Less" }] }] }""", "Platform cannot be asked")]
    [InlineData("""{ "Id": "a", "OrFilters": [{ "Integer": [{ "Type": "Platform", "Condition": "Equal", "Value": 3 }] }] }""", "Platform cannot be asked")]
    [InlineData($$"""{ "Id": "a", {{Negative}} }""", "StationCount cannot be asked")]
    [InlineData("""{ "Id": "a", "Type": "Piggy", "Bundles": [{ "Cost": {}, "Level": 2 }] }""", "a needs one bundle for each level")]
    [InlineData("""{ "Id": "a", "Type": "Piggy", "Bundles": [{ "Cost": { "Items": [{ "Type": "Ad" }] }, "Level": 1 }] }""", "a is a piggy bank")]
    [InlineData($$"""{ "Id": "a", "Type": "Piggy", "Bundles": [{ {{Price}}, "Level": 1, "MinGems": 9 }] }""", "a would be sold empty")]
    [InlineData($$"""{ "Id": "a", "Type": "Piggy", "Bundles": [{ {{Price}}, "Level": 1, "MaxGems": 9 }] }""", "a would be sold empty")]
    [InlineData("""{ "Id": "a" }, { "Id": "a" }""", "a stands twice")]
    [InlineData("""{ "Idd": "a" }""", "Idd")]
    public void A_fault_is_named(string offer, string message)
    {
        var documents = new Dictionary<string, string>
        {
            ["VersionDetail"] = """{ "BalanceVersion": 1 }""",
            ["EventOffer"] = $$"""{ "OfferGroups": [{ "Id": "g", "MaxOffers": 1 }], "Offers": [{{offer}}] }""",
        };
        Assert.Contains(message, Assert.Throws<InvalidDataException>(() => new BalanceDocuments(documents, Now)).Message);
    }

    [Theory]
    [InlineData("\"Id\": \"seasons\"", "\"Id\": \"mini_games\"", "mini_games stands twice")]
    [InlineData("\"EventSettingsId\": \"gold_rush\"", "\"EventSettingsId\": \"gold\"", "plays in no event")]
    [InlineData("\"ExternalId\": \"StarCity\",", "", "star_city_event has no ExternalId")]
    [InlineData("\"Every\": \"7.", "\"Every\": \"0.", "general_leaderboard must last a while")]
    [InlineData("\"Length\": \"3.", "\"Lenght\": \"3.", "tanks_event needs a Repeat")]
    [InlineData("\"HasLeaderboard\": true", "\"HasLeaderboard\": false", "board_game has no leaderboard")]
    [InlineData("\"$type\": \"EventBotSettings\",", "", "UnifiedBalance: ")]
    [InlineData("\"0.1.0\"", "\"0.1.0.0\"", "MinBuildVersion")]
    [InlineData("+$", "+", "anchored")]
    [InlineData("_]+$", "_+$", "NickRegex can't be read")]
    [InlineData("\"Min\": 3, \"Max\": 16", "\"Min\": 16, \"Max\": 3", "NickLength runs backwards")]
    [InlineData("\"MaxStoredItems\": 50, \"MaxStoredTime\": \"30.00:00:00\"", "\"MaxStoredItems\": 100", "MaxStoredTime")]
    public void A_slip_in_the_documents_of_the_game_is_named(string right, string wrong, string message)
    {
        var documents = Directory.GetFiles(PackagedBalance.Folder).ToDictionary(file => Path.GetFileNameWithoutExtension(file), file => File.ReadAllText(file).Replace(right, wrong));
        Assert.Contains(message, Assert.Throws<InvalidDataException>(() => new BalanceDocuments(documents, Now)).Message);
    }

    [Fact]
    public void Events_of_a_players_own_days_join_those_that_stand_there()
    {
        var document = JsonNode.Parse("""{ "Event": { "RegularEvents": [{ "Id": "fair", "OwnDays": [3], "Repeat": { "Length": "1" } }], "NewbieEvents": [{ "Id": "welcome" }] } }""")!;
        OwnDays.Expand(document);
        Assert.Equal(["welcome", "fair_day_3"], document["Event"]!["NewbieEvents"]!.AsArray().Select(item => $"{item!["Id"]}"));
    }
}
