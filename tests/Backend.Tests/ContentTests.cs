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
    }
}
