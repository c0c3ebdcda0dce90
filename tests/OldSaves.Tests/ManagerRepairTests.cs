namespace OldSaves.Tests;

public class ManagerRepairTests
{
    [Fact]
    public void Cards_in_the_wrong_collection_move_to_their_own()
    {
        using var game = new ManagersGame(1);
        game.Restart(save =>
        {
            save.SetBool(PrefKeys.InventoryConflictKey, false);
            save.SetString(PrefKeys.ManagersSave, """{"List":[{"ID":"m_tanks_1","Level":4,"Duplicates":4}]}""");
            save.SetString(PrefKeys.TanksEventManagerSaveKey,
                """{"List":[{"ID":"m_tanks_1","Level":1,"Duplicates":2},{"ID":"manager_epic_refuel","Level":3,"Duplicates":0}]}""");
        });

        Assert.Equal("epic_refuel 3", Crew(game));
        Assert.Equal("""{"List":[{"ID":"m_tanks_1","Level":1,"Duplicates":7}]}""", PrefsManager.GetString(PrefKeys.TanksEventManagerSaveKey));
    }

    [Theory]
    [InlineData("a new save", 2, 2, 0, "")]
    [InlineData("nothing built on the second level", 1, 0, 0, "")]
    [InlineData("an old save on the third level", 2, 0, 0,
        "common_refuel 4, common_vehicular 4, common_hospitality 4, common_grayzone 3, common_entertainment 4")]
    [InlineData("an old save at the start of a round", 18, 0, 0, "rare_refuel 0")]
    [InlineData("a repaired save", 1, 2, 2, "common_refuel 3, common_vehicular 4, common_hospitality 4, common_grayzone 3")]
    public void Who_has_missed_managers_gets_them_once(string _, int level, int compensated, int repaired, string crew)
    {
        using var game = new ManagersGame(level);
        game.Restart(save =>
        {
            save.SetInt(PrefKeys.ManagersCompensated, compensated);
            save.SetInt(PrefKeys.DailyStoriesCorruptChecked, repaired);
            save.Delete(PrefKeys.ManagerBalanceLoopOffset);
        });
        var bourbon = game.Get<GameStats>().Get(RewardId.CurrencyBourbon).CurrentAmount;
        Assert.Equal(crew, Crew(game));

        game.Restart();
        Assert.Equal((crew, bourbon), (Crew(game), game.Get<GameStats>().Get(RewardId.CurrencyBourbon).CurrentAmount));
        Assert.Equal(level % Campaign.Levels.Count, game.Get<GameStats>().ManagersLevel);
        Assert.Equal(
            LevelBalanceDocuments.PackagedManagersOf(level % Campaign.Levels.Count).GetManagerCoefficient(0, renovated: false),
            game.Get<CoreLevelBalanceService>().ManagerBalance.GetManagerCoefficient(0, renovated: false));
        // Alex comes without his levels, but with the cards and bourbon that they take.
        if (game.Inventory.GetManagerCard(ManagersConfig.AlexCardID) is { } alex)
            Assert.Equal((alex.Duplicates, bourbon),
                (game.Get<IManagerLevelCurve>().GetCardsToManagerUpgrade(alex), game.Get<IManagerLevelCurve>().GetCurrencyToManagerUpgrade(alex)));
    }

    /// <summary>The rounds that an earlier version left out for him were shorter ones.</summary>
    [Fact]
    public void Who_comes_from_a_shorter_campaign_finds_managers_in_his_chests()
    {
        using var game = new ManagersGame(25);
        game.Restart(save => save.SetInt(PrefKeys.ManagerBalanceLoopOffset, 2));
        Assert.NotEmpty(game.Inventory.GetUnlockedOrFoundCards(game.Get<GameStats>().ManagersLevel));
    }

    [Fact]
    public void Who_collected_the_income_behind_another_manager_still_does()
    {
        using var game = new ManagersGame(Campaign.LevelsInState);
        game.Hire("manager_common_refuel", at: StationType.GasStation);
        game.Hire(ManagersConfig.AlexCardID, MManagers.MaxLevel - 1, StationType.GasStation);
        Assert.False(game.Get<ManagerAutomation>().IsAutomatisatedByManager(StationType.GasStation));

        // A damaged save also names somebody whom the player doesn't have.
        game.Stats.Stations.Values.Last().AddManagerToAssigned("manager_epic_refuel");
        game.Restart(save => save.Delete(PrefKeys.CollectorsStandFirst));
        Assert.True(game.Get<ManagerAutomation>().IsAutomatisatedByManager(StationType.GasStation));
        Assert.Equal([ManagersConfig.AlexCardID, "manager_common_refuel"], game.Managers.GetAssigned(StationType.GasStation).Select(card => card.Config.ID));
    }

    static string Crew(ManagersGame game) => string.Join(", ", game.Inventory.Cards.Select(card => $"{card.Config.ID["manager_".Length..]} {card.Level}"));
}
