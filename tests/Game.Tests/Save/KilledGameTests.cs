using Robot;

namespace Game.Tests;

public sealed class KilledGameTests
{
    /// <summary>The number of rounds. With MARROWGATE_KILLS=300 there are that many.</summary>
    static int Rounds => int.Parse(Environment.GetEnvironmentVariable("MARROWGATE_KILLS") ?? "6");

    [Fact]
    public void A_game_killed_at_any_moment_goes_on_with_all_that_was_paid_for()
    {
        var folder = Directory.CreateTempSubdirectory("marrowgate-");
        var random = new Random(1);
        for (var round = 0; round < Rounds; round++)
        {
            var saved = PlayingProcess.RunAndKill(folder.FullName, TimeSpan.FromMilliseconds(random.Next(150)));

            using var game = new SavedGame(new KeyValueStore(new(folder.FullName), "save", Assert.Fail));
            var (level, upgrades) = PlayingProcess.Load();
            var stationLevel = level.Stats.GetStat(StationType.GasStation).UpgradedLevelNumber.Value;
            Assert.InRange(stationLevel, saved, int.MaxValue);
            Assert.Equal(
                PlayingProcess.StartMoney,
                level.Stats.CurrentAmount + stationLevel * PlayingProcess.StationPrice + upgrades.CompletedAmount * PlayingProcess.UpgradePrice);
        }
        folder.Delete(recursive: true);
    }

    /// <summary>Only some of the rewards. The robot's "claims" tries all of them.</summary>
    [Theory]
    [InlineData("card's level")]
    [InlineData("mini order")]
    [InlineData("last key of the box")]
    [InlineData("next level")]
    public void A_game_killed_in_any_frame_has_all_of_it_or_nothing(string claim) => Assert.Empty(ClaimDrill.Run(claim).Faults);
}
