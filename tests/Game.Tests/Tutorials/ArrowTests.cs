using Engine;
using Robot;

namespace Game.Tests;

public sealed class ArrowTests
{
    [Fact]
    public void Arrows_show_the_first_steps_of_a_later_level_and_who_the_man_by_the_road_is()
    {
        using var game = new GameHost(Newcomer.SaveOn(2), seed: 1, modules: [.. GameModules.In().Where(module => module is not ITutorialModule or OpeningModule)],
            isWatched: false, withTutorials: true);
        game.EnterLevel();
        new Pupil(game).Attend();
        var (level, investor) = (game.Level!, game.Level!.Get<SInvestor>());
        var business = level.Get<ICurrentLevel>().Level.BuildingOf(level.Get<ICurrentLevel>().Level.Sites[0].Plot.Business);
        Assert.False(HasArrow(game));

        business.BuyNextStep();
        Assert.True(HasArrow(game));
        business.BuyNextStep();
        level.Get<SUnpackingV1>().GetBoxUI(business.Station.Type)?.ForceClick();
        game.Play(2);
        level.Get<MLevelStats>().Stats.SetMoney(new(1e9));
        Assert.False(HasArrow(game));

        var quests = level.Get<MLevelQuest>().QuestPresenter;
        Patience.Until(() => !quests.ShownQuests.Any(quest => quest.IsReady), () =>
        {
            quests.Claim(quests.ShownQuests.First(quest => quest.IsReady));
            game.Play(2);
        }, 9);
        Assert.True(HasArrow(game));
        level.Get<MUI>().ShowWindowByFade<LevelUpgradeScreen>();
        game.Play(1);
        level.Get<MUI>().GetWindow<LevelUpgradeScreen>().CloseByFade();
        Assert.False(HasArrow(game));

        investor.Call();
        Assert.True(HasArrow(game));
        investor.Tap();
        Assert.False(HasArrow(game));
    }

    [Fact]
    public void Who_was_cut_off_in_the_opening_is_led_to_his_first_worker_too()
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.StartTutorial0Ended, 1);
        using var game = new GameHost(save, seed: 1, isWatched: false, withTutorials: true);
        game.EnterLevel();
        var station = game.Level!.Get<ICurrentLevel>().Level.BuildingOf(StationType.GasStation);
        game.Level!.Get<MLevelStats>().Stats.SetMoney(new(100));
        Assert.True(HasArrow(game));
        station.BuyNextStep();

        // He is hired and let out, though the window of his business offers an upgrade.
        game.Level!.Get<UIBuildingWindowProvider>().Toggle(station);
        for (var step = 0; step < 2; step++)
        {
            Assert.True(HasArrow(game));
            new Pupil(game).FollowArrow();
        }
        game.Play(2);
        Assert.False(HasArrow(game));
    }

    static bool HasArrow(GameHost game)
    {
        game.Play(1);
        return game.Level!.Get<MUI>().Overlay.All<UIArrow>(includeInactive: false).Any();
    }
}
