namespace Game.Tests;

public class LateButtonsTests
{
    [Fact]
    public void On_a_later_level_some_buttons_come_with_the_first_business_and_lessons_wait_for_them()
    {
        var save = Newcomer.SaveOn(1);
        save.SetInt(PrefKeys.NewManagerOnboardingAssigned, 2);
        using var game = new GameHost(save, seed: 1, modules: [.. GameModules.In().Where(module => module is not ITutorialModule or OpeningModule or ManagerTutorialsModule)],
            isWatched: false, withTutorials: true);
        game.EnterLevel();
        var level = game.Level!;
        var lesson = level.Get<ManagerUpgradeTutorial>();
        level.Get<MManagersInventory>().AddCard(ManagersConfig.GetCardConfig(ManagersConfig.AlexCardID)!, 20, RewardSource.DebugMenu);
        level.Get<GameStats>().Get(RewardId.CurrencyBourbon).Add(1000);
        var before = List();
        Assert.False(lesson.IsDue);

        level.Get<MLevelStats>().Stats.SetStationLevel(StationType.GasStation, 1);
        Assert.Equal("upgrades_tab crew IncomeOffer Vault", string.Join(' ', List().Except(before)));
        Assert.True(lesson.IsDue);

        string[] List()
        {
            game.Play(1);
            var ui = level.Get<MUI>();
            return
            [
                .. ui.Canvas.Node.All<BottomTab>(includeInactive: false).Select(tab => tab.Node.Name),
                .. ui.GetWindow<GameScreen>().ColumnOf(GameScreenScrollElementType.Vault).Shown.Select(shown => $"{shown.Type}"),
            ];
        }
    }
}
