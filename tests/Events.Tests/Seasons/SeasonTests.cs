using static Events.SeasonType;
using static Game.Tests.OwnBackend;

namespace Events.Tests;

public sealed class SeasonTests
{
    [Theory]
    [InlineData("Halloween_Art_Boardgame_v2", Halloween)]
    [InlineData("ThanksgivingDay_Art_", ThanksgivingDay)]
    [InlineData("_Art_x", None)]
    [InlineData("Winter_Art_x", None)]
    [InlineData("None_Art_x", None)]
    [InlineData("1_Art_x", None)]
    [InlineData("Halloween", None)]
    public void An_event_names_its_season(string key, SeasonType season) => Assert.Equal((season, None), (SeasonService.SeasonOf([key]), SeasonService.SeasonOf([])));

    /// <summary>Players see it even on their first day.</summary>
    [Fact]
    public void Halloween_comes_at_once_stays_while_the_game_runs_and_is_gone_afterwards()
    {
        using var backend = new OwnBackend();
        using var player = backend.Open();
        PlayUntilHalloween(player);
        player.Reload();
        Assert.Equal(Halloween, Shown(player));

        player.Pass(TimeSpan.FromDays(20));
        Play(player.Game, 60);
        player.Reload();
        // Only the board game is itself again.
        Assert.Equal((Halloween, None), (Shown(player), player.Get<BoardGameThemeService>().Season));
        player.Game.Restart();
        player.Game.EnterLevel();
        Assert.Equal(None, Shown(player));
    }

    /// <summary>Not even until the backend answers.</summary>
    [Fact]
    public void Who_comes_back_months_later_finds_no_pumpkins()
    {
        var save = new MemoryStore();
        using (var backend = new OwnBackend())
        using (var player = backend.Open(save))
            PlayUntilHalloween(player);
        using var returned = new Newcomer(save);
        Assert.Equal(Halloween, Shown(returned));
        returned.Pass(TimeSpan.FromDays(365));
        returned.Game.Restart();
        returned.Game.EnterLevel();
        Assert.Equal(None, Shown(returned));
    }

    /// <summary>At each place, the figure stands on even ground, and no sign hides it.</summary>
    [Fact]
    public void On_every_level_somebody_finds_a_roof()
    {
        foreach (var plan in Campaign.Levels)
        {
            var roofs = new LevelMap(plan).Sites.Count(site => RoofDecor.FindPlace(site, BuildingLook.Decorated) is not null);
            Assert.True(roofs * 2 >= plan.Plots.Count, $"{plan.Id}: {roofs} of {plan.Plots.Count}");
        }
    }

    static void PlayUntilHalloween(Newcomer player)
    {
        WaitForClient(player.Game);
        player.Pass(new DateTime(player.Game.Runtime.Clock.UtcNow.Year, 10, 20) - player.Game.Runtime.Clock.UtcNow);
        PlayUntil(player.Game, () => Shown(player) == Halloween);
    }

    static SeasonType Shown(Newcomer player) => player.Get<SeasonService>().Shown.CurrentValue;
}
