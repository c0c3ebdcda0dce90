using Robot;

namespace Features.Tests;

/// <summary>Car or cards: the choice, and what a collector of cars is taught, in a game that can be killed at any moment.</summary>
public class AutoparkLessonTests
{
    [Theory]
    [InlineData(0, CollectionKind.Cars)]
    [InlineData(1, CollectionKind.Cards)]
    public void Under_the_garbage_lie_two_things_and_the_player_keeps_the_one_he_taps(int tapped, CollectionKind expected)
    {
        using var game = Start(new CrashingDisk());
        var pupil = new Pupil(game);
        var ui = game.Level!.Get<MUI>();
        var stats = game.Level!.Get<GameStats>();
        stats.Get(RewardId.CurrencyHammer).Add(30);
        Patience.Until(() => ui.OpenedWindows is [.., LostAndFoundPopup], () => game.Play(.5), 60);
        game.Play(1);
        pupil.Tap(ui.OpenedWindows[^1].Node.All<KitButton>().Where(button => button.CanClick).ElementAt(tapped).Node);
        game.Play(2);
        // Hammers that he has bought are of use to him, whatever he chooses.
        Assert.Equal(expected == CollectionKind.Cars ? (0, 200) : (30, 0),
            (stats.Get(RewardId.CurrencyHammer).CurrentAmount, stats.Get(RewardId.CurrencyAutoparkParts).CurrentAmount));
        pupil.Attend();

        var choice = game.Root!.Get<CollectionChoice>();
        Assert.Equal(expected, choice.Kind.CurrentValue);
        var gates = game.Level!.Get<FeatureGates>();
        Assert.Equal((choice.IsCars, !choice.IsCars), (gates.Of("autopark").IsOpen, gates.Of("vault").IsOpen));
        Assert.Equal((choice.IsCars ? 1 : 0, choice.IsCars ? 0 : 1),
            (game.Level!.Get<AutoparkInventory>().Cars.Count(car => car.IsUnlocked), game.Level!.Get<VaultBuffsService>().Cards.Count(card => card.IsOwned)));
    }

    [Fact]
    public void The_first_car_comes_once_wherever_the_lesson_is_broken_off()
    {
        var disk = new CrashingDisk();
        Learn(disk);
        Assert.InRange(disk.States.Count, 3, 60);
        foreach (var state in disk.States)
            Learn(new(state));

        static void Learn(CrashingDisk disk)
        {
            using var game = Start(disk, isCars: true);
            new Pupil(game).Attend();
            var rusty = game.Level!.Get<AutoparkInventory>()[AutoparkCars.TutorialCarId];
            Assert.Equal((true, 0), (rusty.IsUnlocked, rusty.Duplicates));
            Assert.True(game.Level!.Get<AutoparkOnboarding>().IsPassed(AutoparkOnboardingStep.IntroPassed));
            Assert.True(game.Level!.Get<TutorialCarBoost>().WasCalled);
            Assert.True(game.Level!.Get<AutoparkInventoryButton>().Round.Node.IsActive);

            game.Level!.Get<GameStats>().Get(RewardId.CurrencyAutoparkParts).Add(100);
            game.Level!.Get<MLevelStats>().Stats.SetStationLevel(StationType.GasStation, 5);
            game.Play(2);
            new Pupil(game).Attend();
            Assert.Equal(3, rusty.Level);
            Assert.True(game.Level!.Get<AutoparkOnboarding>().IsPassed(AutoparkOnboardingStep.UpgradePassed));
        }
    }

    [Fact]
    public void Whoever_learns_to_use_parts_can_only_tap_a_car_that_takes_some()
    {
        var disk = new CrashingDisk();
        disk.SetBool(AutoparkKeys.IsIntroEnded, true);
        disk.SetString(AutoparkKeys.AutoparkSave, $$"""{"_ob":{{(int)AutoparkOnboardingStep.IntroPassed}}}""");
        using var game = Start(disk, isCars: true);
        var (inventory, park, pupil) = (game.Level!.Get<AutoparkInventory>(), game.Level.Get<MUI>().GetWindow<AutoparkInventoryScreen>(), new Pupil(game));
        var rusty = inventory[AutoparkCars.TutorialCarId];
        inventory.Add(rusty);
        game.Level.Get<FeatureGates>().Of("autopark").Open();
        game.Level.Get<GameStats>().Get(RewardId.CurrencyAutoparkParts).Add(1000);
        game.Level.Get<MLevelStats>().Stats.SetStationLevel(StationType.GasStation, 5);
        Patience.Until(() => park.IsOpened.CurrentValue, pupil.Step, 400);
        game.Play(2);
        pupil.Tap(park.Find(inventory.Cars.First(car => !car.IsUnlocked)).Node);
        game.Play(1);
        Assert.Same(park, game.Level.Get<MUI>().OpenedWindows.Last(window => window is AutoparkInventoryScreen or AutoparkCarScreen));
        pupil.Attend();
        Assert.Equal(3, rusty.Level);
    }

    static GameHost Start(CrashingDisk disk, bool isCars = false)
    {
        disk.SetBool(PrefKeys.HasSceneReplay, true);
        disk.SetBool(PrefKeys.VaultTutorial0Ended, true);
        var server = new RemoteServer();
        if (isCars)
            server.Values["autopark"] = true;
        var game = new GameHost(disk, seed: 1,
            modules: [.. GameModules.In().Where(module => module is not ITutorialModule or VaultTutorialModule or AutoparkLessonsModule), server], isWatched: false, withTutorials: true);
        game.EnterLevel();
        game.Play(1);
        return game;
    }
}
