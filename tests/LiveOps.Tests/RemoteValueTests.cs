using System.Text.Json;

namespace LiveOps.Tests;

public class RemoteValueTests
{
    static readonly LiveOpsDiagnostics Diagnostics = new(TimeProvider.System);

    [Fact]
    public async Task Remote_values_follow_their_rules_and_a_player_keeps_his_variant()
    {
        var player = new Player
        {
            RemoteValues =
            [
                """{ "plain": 5, "by_level": { "default": "a", "rules": [{ "when": { "level": [3, 4] }, "value": "b" }] } }""",
                """
                { "test": { "default": "none", "rules": [{ "experiment": "x", "variants": ["red", "blue"], "when": { "level": 3 } }] } }
                """,
            ],
        };
        var experiments = new PersistentExperimentRepository(player);
        var features = new FeatureStateRepository(player, experiments, player, TimeProvider.System, Diagnostics);
        await features.StartAsync();
        Assert.Equal(("5", "b"), ($"{features.GetValue("plain")}", $"{features.GetValue("by_level")}"));
        var variant = $"{features.GetValue("test")}";
        Assert.Contains(variant, new[] { "red", "blue" });

        player.Level = 9;
        experiments = new(player);
        features = new(player, experiments, player, TimeProvider.System, Diagnostics, remote: player);
        await features.StartAsync();
        Assert.Equal(("a", variant), ($"{features.GetValue("by_level")}", $"{features.GetValue("test")}"));
        Assert.Equal(["x"], features.JoinedExperiments.Keys);

        Assert.True(experiments.SetForced(new Dictionary<string, int> { ["x"] = variant == "red" ? 1 : 0 }));
        features.UpdateAttributes();
        Assert.NotEqual(variant, $"{features.GetValue("test")}");

        player.RemoteValues = ["{ broken"];
        await features.DownloadAsync();
        Assert.False(features.HasPendingUpdate);
        Assert.Equal("5", $"{features.GetValue("plain")}");
    }

    [Theory]
    [InlineData("""{ "rules": [] }""")]
    [InlineData("""{ "default": 1, "rules": [null] }""")]
    [InlineData("""{ "default": 1, "rules": [{ "when": { "level": 3 } }] }""")]
    [InlineData("""{ "default": 1, "rules": [{ "experiment": "x", "variants": [] }] }""")]
    public void A_value_whose_rules_lack_something_is_refused(string value) =>
        Assert.ThrowsAny<JsonException>(() => FeatureDefinition.Parse([$$"""{ "key": {{value}} }"""]));

    [Theory]
    [InlineData(1, "b")]
    [InlineData(2, "none")]
    [InlineData(-1, "none")]
    public async Task A_forced_variant_that_does_not_exist_leaves_the_player_outside(int variant, string value)
    {
        var player = new Player { RemoteValues = ["""{ "key": { "default": "none", "rules": [{ "experiment": "x", "variants": ["a", "b"] }] } }"""] };
        var features = new FeatureStateRepository(player, new(player), player, TimeProvider.System, Diagnostics);
        features.PersistentExperiments.SetForced(new Dictionary<string, int> { ["x"] = variant });
        await features.StartAsync();
        Assert.Equal((value, value == "none"), ($"{features.GetValue("key")}", features.GetUserExperimentVersion("1.0") == "1.0.0"));
    }

    [Fact]
    public void Experiments_take_their_share_of_the_players_whatever_the_others_took()
    {
        var first = new FeatureRule { Experiment = "a1", Variants = new JsonElement[2] };
        var second = first with { Experiment = "a2", Coverage = .5 };
        var shares = Enumerable.Range(0, 8000).Select(number => new Guid(number, 0, 0, new byte[8])).CountBy(id => (first.Draw(id), second.Draw(id))).ToList();
        Assert.Equal(6, shares.Count);
        Assert.All(shares, share => Assert.InRange(share.Value / (share.Key.Item2 is null ? 2000.0 : 1000), .9, 1.1));
    }
}
