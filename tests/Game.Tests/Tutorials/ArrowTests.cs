using Robot;

namespace Game.Tests;

public sealed class ArrowTests
{
    [Fact]
    public void Arrows_show_the_first_steps_of_a_later_level()
    {
        using var game = new GameHost(Newcomer.SaveOn(1), seed: 1, modules: [.. GameModules.In().Where(module => module is not ITutorialModule or OpeningModule)],
            isWatched: false, withTutorials: true);
        game.EnterLevel();
        new Pupil(game).Attend();
        var level = game.Level!;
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
        // It covers none of the quests beside it.
        var arrow = level.Get<MUI>().Overlay.All<UIArrow>(includeInactive: false).Single().Rect;
        Assert.DoesNotContain(level.Get<MUI>().GetWindow<GameScreen>().LevelQuestViewContainer.Panels, panel => panel.Node.Rect.Contains(panel.Node.Rect.From(arrow, arrow.Center)));
        level.Get<MUI>().ShowWindowByFade<LevelUpgradeScreen>();
        game.Play(1);
        level.Get<MUI>().GetWindow<LevelUpgradeScreen>().CloseByFade();
        Assert.False(HasArrow(game));
    }

    [Fact]
    public void The_first_man_by_the_road_and_the_first_way_out_have_an_arrow_until_they_are_tapped()
    {
        using var game = new GameHost(new MemoryStore(), seed: 1, modules: [.. GameModules.In().Where(module => module is not ITutorialModule or OpeningModule)],
            isWatched: false, withTutorials: true);
        game.EnterLevel();
        new Pupil(game).Attend();
        var level = game.Level!;
        Assert.False(HasArrow(game));

        level.Get<LevelExit>().Follow(R3.Observable.Return(true));
        Assert.True(HasArrow(game));
        level.Get<LevelUpPresenter>().Open();
        game.Play(2);
        level.Get<MUI>().GetWindow<LevelUpPopup>().CloseByFade();
        Assert.False(HasArrow(game));

        level.Get<FeatureGates>().Of("investor").Open();
        Assert.True(HasArrow(game));
        level.Get<SInvestor>().Tap();
        Assert.False(HasArrow(game));
    }

    [Fact]
    public void Who_was_cut_off_in_the_opening_is_led_to_his_first_worker_too()
    {
        var save = new MemoryStore();
        save.SetBool(PrefKeys.StartTutorial0Ended, true);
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

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_chest_for_the_first_promotion_is_pointed_out_once_also_to_who_leaves_the_game_meanwhile(bool hadPromotion)
    {
        var save = new MemoryStore();
        save.SetInt(PrefKeys.NewManagerOnboardingAssigned, 1);
        foreach (var lesson in new[] { PrefKeys.ManagerIntroTutorialEnded, PrefKeys.ManagerWinstonTutorialEnded, PrefKeys.ManagerJoeTutorialEnded })
            save.SetBool(lesson, true);
        save.SetBool(PrefKeys.ManagerUpgradeTutorialEnded, hadPromotion);
        using var game = new GameHost(save, seed: 1, modules: [.. GameModules.In().Where(module => module is not ITutorialModule or ManagerTutorialsModule)],
            isWatched: false, withTutorials: true);
        game.EnterLevel();
        var quests = game.Level!.Get<MLevelQuest>();
        Patience.Until(() => quests.Chapters.CurrentChapterIndex == LevelQuestChapters.StagedChestChapter, () =>
        {
            foreach (var quest in quests.QuestPresenter.ShownQuests.ToArray())
            {
                quest.ForceComplete();
                quests.QuestPresenter.Claim(quest);
            }
            game.Play(2);
            new Pupil(game).Attend();
        }, 40);

        Assert.Equal(!hadPromotion, HasArrow(game));
        Return();
        Assert.Equal(!hadPromotion, HasArrow(game));
        game.Play(10);
        Return();
        Assert.False(HasArrow(game));

        void Return()
        {
            game.Restart();
            game.EnterLevel();
            game.Play(1);
            new Pupil(game).Attend();
        }
    }

    static bool HasArrow(GameHost game)
    {
        game.Play(1);
        return game.Level!.Get<MUI>().Overlay.All<UIArrow>(includeInactive: false).Any();
    }
}
