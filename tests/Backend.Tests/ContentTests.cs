using System.Net;
using LiveOps;

namespace Backend.Tests;

public sealed class ContentTests
{
    readonly TestGame _game = new();

    [Fact]
    public void A_new_balance_is_downloaded_while_the_game_starts()
    {
        using var world = new World();
        var client = world.Start(_game);
        Assert.DoesNotContain("IGameBalanceApiService/GetAsync", world.Calls);
        var before = client.Balance.VersionDetail.Data!.BalanceHash;

        world.Skip(TimeSpan.FromDays(40));
        client = world.Start(_game, packagedAt: world.Now.AddDays(-40));
        Assert.Contains("IGameBalanceApiService/GetAsync", world.Calls);
        Assert.NotEqual(before, client.Balance.VersionDetail.Data!.BalanceHash);
    }

    [Theory]
    [InlineData(""" "MinBuildVersion": "1.2.4" """, ApplicationUpdateType.ForceUpdate)]
    [InlineData(""" "IsTechWorks": true """, ApplicationUpdateType.TechWorks)]
    [InlineData(""" "IsGameLocked": true """, ApplicationUpdateType.GameLock)]
    public void A_hosted_backend_can_stop_the_games_until_its_documents_say_otherwise(string need, ApplicationUpdateType notice)
    {
        using var world = new World();
        world.Documents["VersionDetail"] = $$"""{ "BalanceVersion": 1, "Platforms": { "Android": { {{need}} } } }""";
        world.Start(_game);
        Assert.Empty(_game.UpdateScreens);
        world.Network = (request, next) => next(request with { Caller = IPAddress.Loopback });
        world.Start(_game);
        Assert.Equal([notice], _game.UpdateScreens);

        world.Documents.Clear();
        world.Skip(TimeSpan.FromDays(31));
        world.Start(_game);
        Assert.Single(_game.UpdateScreens);
    }

    [Fact]
    public void Remote_values_of_the_backend_come_over_those_of_the_game_when_it_has_a_quiet_moment()
    {
        using var world = new World();
        _game.Features = """{ "colour": "red", "size": 3 }""";
        world.Features.Add("""{ "colour": "blue" }""");
        var features = world.CreateFeatures(_game);
        world.Wait(features.StartAsync());
        world.Wait(features.DownloadAsync());
        Assert.Equal(("red", true), ($"{features.GetValue("colour")}", features.HasPendingUpdate));
        features.ApplyPendingUpdate();
        Assert.Equal(("blue", "3"), ($"{features.GetValue("colour")}", $"{features.GetValue("size")}"));

        // They are in force from the next start on, and no news when they come again.
        features = world.CreateFeatures(_game);
        world.Wait(features.StartAsync());
        world.Wait(features.DownloadAsync());
        Assert.Equal(("blue", false), ($"{features.GetValue("colour")}", features.HasPendingUpdate));

        // Another backend has moved in at the same address.
        Assert.Empty(new BackendFeatureSource(world.Address, () => new("another key", World.SecretKey, _game.UserId), world.Folder.Folder(_game.Machine), world.Time, _game.Diagnostics).GetCached());
        Assert.Equal(
            ["features_config_downloaded packaged", "features_config_applied packaged", "features_config_downloaded cache", "features_bundle_key_mismatch cache"],
            _game.Reports.Select(report => $"{report.Type} {report.Parameters["gb_initial_source"]}"));
    }

    [Fact]
    public void A_slip_of_the_pen_costs_only_the_file_or_the_letter_that_it_is_in()
    {
        var folder = Directory.CreateTempSubdirectory().FullName;
        Directory.CreateDirectory(Path.Combine(folder, "remote"));
        Directory.CreateDirectory(Path.Combine(folder, "balance"));
        Write("remote/colour.json", """{ "colour": "red" }""");
        Write("remote/size.json", """{ "size": 3 }""");
        var content = BackendContent.From(folder);
        Assert.Equal(["""{ "colour": "red" }""", """{ "size": 3 }"""], content.Features());

        Write("remote/colour.json", """{ "colour": { "rules": [] } }""");
        Write("remote/shape.json", """{ "shape": """);
        Write("remote/size.json", """{ "size": 4 }""");
        Assert.Equal(["""{ "colour": "red" }""", """{ "size": 4 }"""], content.Features());
        Write("remote/colour.json", """{ "colour": "blue" }""");
        Assert.Equal(["""{ "colour": "blue" }""", """{ "size": 4 }"""], content.Features());

        Write("balance/letters.json", """
            [{ "ReasonId": "a", "Type": "Telegram" }, { "ReasonId": "b" }, { "Type": "Reward" }, { "ReasonId": "c", "Reward": { "Items": [] } },
            { "ReasonId": "d", "Reward": { "Items": [], "$type": "Reward" } },
            { "ReasonId": "e", "Reward": { "Items": [{ "$type": "ChestRewardItem", "ChestType": "Epic" }], "$type": "Reward" } },
            { "ReasonId": "f", "Reward": { "Items": [{ "$type": "FrameRewardItem", "FrameType": "Military" }], "$type": "Reward" } }]
            """);
        Assert.Equal(["b", "d", "f"], content.Letters().Select(letter => letter.ReasonId));
        Directory.Delete(folder, recursive: true);

        void Write(string file, string text) => File.WriteAllText(Path.Combine(folder, file), text);
    }

    [Fact]
    public void A_month_whose_balance_cant_be_read_goes_on_with_the_last_one_until_somebody_has_mended_it()
    {
        var (first, isWrong) = (new DateTime(2026, 1, 31), true);
        var calendar = new BalanceCalendar(now => isWrong ? throw new InvalidDataException("A slip") : BalanceDocuments.Read(PackagedBalance.Folder, now));
        Assert.Throws<InvalidOperationException>(() => calendar.Get(first));
        isWrong = false;
        var january = calendar.Get(first);
        isWrong = true;
        Assert.Same(january, calendar.Get(first.AddDays(1)));
        isWrong = false;
        Assert.Same(january, calendar.Get(first.AddDays(1)));
        Assert.NotSame(january, calendar.Get(first.AddDays(1).AddHours(1)));
    }
}
