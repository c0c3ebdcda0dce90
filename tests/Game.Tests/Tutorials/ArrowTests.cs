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
        Assert.False(HasArrow());

        business.BuyNextStep();
        Assert.True(HasArrow());
        business.BuyNextStep();
        level.Get<MLevelStats>().Stats.SetMoney(new(1e9));
        Assert.False(HasArrow());

        var quests = level.Get<MLevelQuest>().QuestPresenter;
        Patience.Until(() => !quests.ShownQuests.Any(quest => quest.IsReady), () =>
        {
            quests.Claim(quests.ShownQuests.First(quest => quest.IsReady));
            game.Play(2);
        }, 9);
        Assert.True(HasArrow());
        level.Get<MUI>().ShowWindowByFade<LevelUpgradeScreen>();
        game.Play(1);
        level.Get<MUI>().GetWindow<LevelUpgradeScreen>().CloseByFade();
        Assert.False(HasArrow());

        investor.Call();
        Assert.True(HasArrow());
        investor.Tap();
        Assert.False(HasArrow());

        bool HasArrow()
        {
            game.Play(1);
            return level.Get<MUI>().Overlay.All<UIArrow>(includeInactive: false).Any();
        }
    }
}
