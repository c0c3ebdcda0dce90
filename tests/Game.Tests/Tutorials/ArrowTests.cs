using Engine;
using Robot;

namespace Game.Tests;

public sealed class ArrowTests
{
    [Fact]
    public void Arrows_show_where_a_later_level_hires_its_first_worker_and_who_the_man_by_the_road_is()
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
