using Robot;
using static Game.ManagersConfig;

namespace Game.Tests;

public sealed class ManagerTutorialTests : IDisposable
{
    readonly MemoryStore _save = new();
    GameHost _game;
    Pupil _pupil;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void The_first_level_brings_Alex_Winston_and_Joe_and_teaches_an_upgrade()
    {
        Begin(level: 0);
        var (steps, school) = (Steps(), new Schooling(_game, _pupil));
        while (Get<ManagerUpgradeTutorial>().IsNotEnded && school.Minutes < 20)
        {
            Get<MLevelStats>().Stats.AddMoney(new(Math.Pow(4, 1 + school.Minutes * 20)));
            school.Play(.05);
        }

        var managers = Get<MManagers>();
        Assert.Equal((AlexCardID, 1), managers.GetAssigned(StationType.GasStation).Select(card => (card.Config.ID, card.Level)).Single());
        Assert.Equal(WinstonCardID, managers.GetAssigned(StationType.CarWash).Single().Config.ID);
        Assert.NotNull(managers.Inventory.GetManagerCard(JoeCardID));
        Assert.Equal(steps.Distinct(), steps);
        Assert.Contains(TutorialKey.ManagerOnboardingUpgradeFinish, steps);
        // With so much money, he has Joe before June could say how to win him.
        Assert.DoesNotContain(TutorialKey.ManagerOnboardingJoeCutscene, steps);
        Assert.True(Get<ManagersButton>().Admits());
    }

    [Theory]
    [InlineData(0, 2, false)]
    [InlineData(1, 1, true)]
    public void Lessons_that_come_too_late_are_over_and_those_without_managers_wait(int level, int onboarding, bool areOver)
    {
        Begin(level, onboarding);
        Assert.All(Get<BaseTutorialService>().Tutorials.OfType<ManagerTutorial>(), lesson => Assert.Equal(areOver, !lesson.IsNotEnded));
    }

    [Theory]
    [InlineData(0, true)]
    [InlineData(5, false)]
    public void Lily_at_the_pawn_shop_is_explained_once_unless_she_is_good_enough(int cardLevel, bool isExplained)
    {
        Begin(level: 1);
        var steps = Steps();
        var lily = Give(LilyCardID);
        Get<MManagers>().Inventory.SetManagerLevelDebug(lily, cardLevel);
        Get<MManagers>().Assign(lily, StationType.PawnShop);

        LookAt(StationType.PawnShop);
        LookAt(StationType.PawnShop);

        Assert.Equal(isExplained ? [TutorialKey.ManagerOnboardingLilyStart, TutorialKey.ManagerOnboardingLilyEnd] : [], steps);
        Assert.False(Get<ManagerLilyTutorial>().IsNotEnded);
    }

    [Theory]
    [InlineData(2, 0)]
    [InlineData(1, 1)]
    [InlineData(2, 0, 1600, 900)]
    public void Who_meets_his_managers_later_seats_and_promotes_the_first(int onboarding, int compensated, int width = 720, int height = 1280)
    {
        _save.SetString(PrefKeys.PlayerVersionHistory, """{ "_versionHistory": ["1.0.0-none"] }""");
        _save.SetInt(PrefKeys.ManagersCompensated, compensated);
        Begin(level: 1, onboarding);
        _game.Runtime.Screen.Resize(width, height);
        Get<MLevelStats>().Stats.SetStationLevel(StationType.GasStation, 1);
        Get<RewardService>().ApplyRewardImmediate(ManagersRewardConfig.FirstBoxTutorialChestTypeNew.AsReward(RewardSource.StationBuilt));
        var school = new Schooling(_game, _pupil);
        while ((Get<ManagerChestTutorial>().IsNotEnded || Get<ManagerUpgradeTutorial>().IsNotEnded) && school.Minutes < 5)
            school.Play(.05);

        Assert.Equal((AlexCardID, 1), Get<MManagers>().GetAssigned(StationType.GasStation).Select(card => (card.Config.ID, card.Level)).Single());
    }

    [Fact]
    public void Who_has_got_others_than_Alex_for_an_old_save_seats_one_of_them_and_is_shown_his_profit()
    {
        _save.SetString(PrefKeys.PlayerVersionHistory, """{ "_versionHistory": ["1.0.0-none"] }""");
        _save.SetInt(PrefKeys.ManagersCompensated, 1);
        Begin(level: 2);
        var steps = Steps();
        var manager = Give("manager_common_refuel");
        Get<MLevelStats>().Stats.SetStationLevel(StationType.GasStation, 1);
        var school = new Schooling(_game, _pupil);
        while (Get<ManagerChestTutorial>().IsNotEnded && school.Minutes < 5)
            school.Play(.05);

        Assert.Same(manager, Get<MManagers>().GetAssigned(StationType.GasStation).Single());
        Assert.Contains(TutorialKey.ManagerProfitRead, steps);
    }

    [Fact]
    public void Who_meets_managers_on_the_second_level_is_shown_their_profit()
    {
        Begin(level: 1, onboarding: 2);
        var taps = new List<string>();
        _pupil.Tapping += taps.Add;
        Give(AlexCardID);
        Get<MLevelStats>().Stats.SetStationLevel(StationType.GasStation, 1);
        _game.Play(1);

        new HandPickedCrew(_game, _pupil).Tend(_game.Level!);

        Assert.Equal(["tap", nameof(ManagersAssignScreen)], taps);
        Assert.False(Get<ManagerProfitTutorial>().IsNotEnded);
    }

    /// <param name="onboarding">The level, counted from 1, on which this player meets his managers.</param>
    void Begin(int level, int onboarding = 1)
    {
        _save.SetInt(PrefKeys.LevelNumber, level);
        _save.SetInt(PrefKeys.NewManagerOnboardingAssigned, onboarding);
        _game = new(_save, seed: 1, modules: [.. GameModules.In().Where(module => module is not ITutorialModule or ManagerTutorialsModule)],
            isWatched: false, withTutorials: true);
        _game.EnterLevel();
        (_pupil = new(_game)).Attend();
    }

    T Get<T>() where T : notnull => _game.Level!.Get<T>();

    ManagerCard Give(string id) => Get<MManagers>().Inventory.AddCard(GetCardConfig(id)!, 1, RewardSource.LootBox);

    List<TutorialKey> Steps()
    {
        var steps = new List<TutorialKey>();
        foreach (var tutorial in Get<BaseTutorialService>().Tutorials)
            tutorial.StepCompleted += steps.Add;
        return steps;
    }

    void LookAt(StationType station)
    {
        Get<ManagersScreenPresenter>().DisplayAssignWindow(station);
        _pupil.Attend();
    }
}
