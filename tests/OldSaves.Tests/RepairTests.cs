namespace OldSaves.Tests;

public sealed class RepairTests : IVaultNumbers
{
    IEnumerable<(string, IReadOnlyList<int>)> IVaultNumbers.Cards => [(PrefKeys.BourbonVaultCard, [11, 20, 40]), (PrefKeys.GuitarVaultCard, [5])];
    IReadOnlyList<int> IVaultNumbers.EvolutionSteps => [10, 20, 30];

    [Theory]
    [InlineData(3, 0, 2000)]
    [InlineData(25, 0, 10000)]
    [InlineData(3, 1, 0)]
    [InlineData(0, 0, 0)]
    public void Only_a_vault_that_has_lost_its_progress_is_rebuilt_and_only_once(int level, int progress, int gems)
    {
        using var game = new SavedGame();
        PrefsManager.SetInt(PrefKeys.LevelNumber, level);
        PrefsManager.SetRecord(PrefKeys.BourbonVaultCard, new VaultBuffPersistentState { CurrentLevelIndex = 2, CurrentCollectedAmount = 4 });
        var vault = new VaultPersistentState { AllAchievedAmount = progress };
        PrefsManager.SetRecord(PrefKeys.VaultPersistentState, vault);
        var stats = new GameStats([], []);

        new DailyStoriesCorruptionChecker(stats, [this]).OnAwake();
        var found = PrefsManager.GetRecord<VaultPersistentState>(PrefKeys.VaultPersistentState);
        PrefsManager.DeleteKey(PrefKeys.VaultPersistentState);
        new DailyStoriesCorruptionChecker(stats, [this]).OnAwake();

        Assert.Equal(gems, stats.Get(RewardId.CurrencyGem).CurrentAmount);
        Assert.Equal(gems == 0 ? vault : new() { CurrentEvolutionIndex = 2, LocalAchievedAmount = 5, AllAchievedAmount = 35, GivenNewEvolutionLevelRewardAmount = 2 }, found);
    }

    [Fact]
    public void The_player_hears_of_a_repair_once()
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.LevelNumber, 1);
        save.SetString(PrefKeys.BourbonVaultCard, """{"Available":true}""");
        save.SetString(PrefKeys.TotalIncomePref, "Infinity");
        using (var player = new Newcomer(save))
        {
            Assert.Equal("repair_title", player.WaitFor<CompensationPopup>().Model.Title);
            Assert.Equal(float.MaxValue, PrefsManager.GetDouble(PrefKeys.TotalIncomePref));
            Assert.Equal(new DateTime(2026, 2, 1), PrefsManager.GetTime(PrefKeys.FirstSessionDateTime));
            player.HearTheNews();
        }

        using var again = new Newcomer(save);
        again.Game.Play(3);
        Assert.Null(again.Open<CompensationPopup>());
    }
}
