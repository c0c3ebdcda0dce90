namespace Stories.Tests;

public sealed class EvidenceTests
{
    const string NoRow = "0,0,0,0,0,0,0";

    /// <summary>What a player of Nevada's last level can claim, and what comes with the next state if he doesn't.</summary>
    [Theory]
    [InlineData(1, "", 0, 5, 5)]
    [InlineData(3, "1,0,0,0,0,0,0", 0, 10, 10)]
    [InlineData(3, "1,0,0,0,0,0,0", 5, 415, 415)]
    [InlineData(7, NoRow, 5, 1215, 1215)]
    [InlineData(7, "1,1,1,1,1,1,1", 0, 0, 0)]
    // The secret drawers were bought in an earlier round.
    [InlineData(7, NoRow, 4, 60, 60)]
    // Old saves may have a row that is cut short.
    [InlineData(3, "1,1", 0, 5, 5)]
    public void Full_drawers_can_be_claimed_and_what_is_left_comes_with_the_next_state(int found, string freeRow, int passEnd, int claimable, int left)
    {
        using var player = Begin(level: 5, found, save =>
        {
            save.SetString(PrefKeys.NevadaMapBattlePassRewardsKey, freeRow);
            save.SetInt(EvidenceKeys.NevadaBattlePassLastLevel, passEnd);
        });
        var evidence = player.Get<Evidence>();

        Assert.Equal(claimable, evidence.GetGems(evidence.Ready));
        Assert.Equal(left, player.Get<EvidenceLeftovers>().GetRewards(RewardSource.LevelUp).Sum(reward => reward.GetIntAmount()));
    }

    [Fact]
    public void Leftovers_are_paid_once_and_within_a_state_they_stay_in_their_drawers()
    {
        using var player = Begin(level: 4, found: 5);
        Assert.Empty(player.Get<EvidenceLeftovers>().GetRewards(RewardSource.LevelUp));
        player.Get<LevelUpService>().LevelUp();
        player.Reload();
        Assert.Equal(35, player.Get<Evidence>().GetGems(player.Get<Evidence>().Ready));

        var before = Gems(player);
        player.Get<LevelUpPresenter>().LevelUp().Detach();
        player.Game.Play(1);
        Assert.Empty(player.Get<Evidence>().Ready);
        player.Game.Restart();
        player.Game.EnterLevel();

        Assert.Equal(StateName.Oregon, player.Get<Evidence>().Case.State);
        // The level's own chest holds some gems, too.
        Assert.InRange(Gems(player) - before, 35, 2 * 35 - 1);
    }

    [Fact]
    public void Whenever_the_game_is_killed_a_claim_is_neither_lost_nor_paid_twice()
    {
        var disk = new CrashingDisk();
        Fill(disk, level: 2, found: 3);
        using (var player = new Newcomer(disk))
        {
            disk.States.Clear();
            var evidence = player.Get<Evidence>();
            foreach (var drawers in new[] { evidence.Ready, evidence.Drawers })
                evidence.Claim(drawers, _ => player.Ui.Overlay).Detach();
            player.Game.Play(3);
        }

        Assert.NotEmpty(disk.States);
        Assert.All(disk.States, moment =>
        {
            using var next = new Newcomer(new CrashingDisk(moment));
            Assert.Equal((15, 0), (Gems(next), next.Get<Evidence>().Ready.Count()));
        });
    }

    [Theory]
    [InlineData(0, 1, 6)]
    [InlineData(3, 1, 6)]
    [InlineData(8, 7, 12)]
    [InlineData(23, 19, 24)]
    public void The_cabinet_names_the_levels_of_its_state_whenever_it_is_opened(int level, int first, int last)
    {
        using var player = Begin(level, found: 2);

        Assert.Equal((first, last), player.Get<Evidence>().Levels);
    }

    [Fact]
    public void The_second_round_finds_everything_anew()
    {
        using var player = Begin(level: 17, found: 7, save =>
        {
            save.SetInt(PrefKeys.OpenedEvidence, 5);
            save.SetInt(PrefKeys.EvidenceCollectedRewards, 7);
            save.SetString(PrefKeys.NevadaMapBattlePassRewardsKey, "1,1,1,1,1,1,1");
        });

        player.Get<LevelUpService>().LevelUp();
        player.Reload();

        Assert.Equal((0, 0, 0), (player.Get<Evidence>().Found, PrefsManager.GetInt(PrefKeys.OpenedEvidence), PrefsManager.GetInt(PrefKeys.EvidenceCollectedRewards)));
        Assert.All(player.Get<Evidence>().Drawers, drawer => Assert.Equal(DrawerState.Closed, player.Get<Evidence>()[drawer]));
        // Badges go by all that was ever found.
        Assert.Equal(30, player.Get<IEvidenceCount>().Collected);
    }

    [Fact]
    public void Every_state_has_a_scene_a_name_a_line_and_gems_for_each_of_its_clues()
    {
        using var player = Begin(level: 0, found: 0);
        var evidence = player.Get<Evidence>();

        Assert.Equal([7, 12, 11], Case.All.Select(file => file.Clues.Count));
        Assert.All(Case.All, file =>
        {
            Assert.Equal(file.Clues.Count, file.Clues.Select(clue => clue.Scene).Distinct().Count());
            Assert.All(file.Clues, clue => Assert.DoesNotContain("clue_", clue.Name.Localized() + clue.Line.Localized()));
            Assert.Equal((file.Clues.Count, file.Clues.Count), (evidence.GetRewards(file, isSecret: false).Count, evidence.GetRewards(file, isSecret: true).Count));
        });
    }

    internal static Newcomer Begin(int level, int found, Action<IKeyValueStore>? change = null)
    {
        var save = SaveOf(level, found);
        change?.Invoke(save);
        return new(save);
    }

    internal static MemoryStore SaveOf(int level, int found)
    {
        var save = new MemoryStore();
        Fill(save, level, found);
        return save;
    }

    /// <param name="found">Clues of the level's state.</param>
    static void Fill(IKeyValueStore save, int level, int found)
    {
        save.SetInt(PrefKeys.LevelNumber, level);
        save.SetInt(PrefKeys.OverallLevelNumber, level);
        save.SetInt(PrefKeys.StateNumber, (int)Campaign.State(level));
        save.SetBool(PrefKeys.HasSceneReplay, true);
        foreach (var clue in Case.On(level).Clues.Take(found))
            save.SetBool(clue.Scene, true);
    }

    static int Gems(Newcomer player) => player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;
}
