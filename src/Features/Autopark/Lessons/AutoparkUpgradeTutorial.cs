using R3;

namespace Features;

/// <summary>The player has parts that he has never used: he chooses a car, and puts them into it.</summary>
sealed class AutoparkUpgradeTutorial(
    BaseTutorialService tutorials, CollectionChoice choice, AutoparkInventory inventory, AutoparkOnboarding onboarding, GameStats stats, MLevelStats level, MUI ui)
    : QueuedTutorial(tutorials, AutoparkKeys.IsUpgradeLessonEnded, Urgency.Lesson)
{
    const int WantedLevel = 2;

    /// <summary>The lesson waits until a business of the stop has this level: by then, the player knows his way around there.</summary>
    const int SettledLevel = 5;

    public override bool IsNotEnded => base.IsNotEnded && choice.Kind.CurrentValue != CollectionKind.Cards;

    bool IsDone => inventory.Cars.Any(IsGrown);
    bool IsRipe => onboarding.IsPassed(AutoparkOnboardingStep.IntroPassed) && (IsDone || FindCar() is not null);

    public override void Subscribe() => Disposable.Add(Observable
        .Merge(stats.Get(RewardId.CurrencyAutoparkParts).Balance.AsUnitObservable(), onboarding.StepReached.AsUnitObservable(), inventory.Changed)
        .Where(_ => IsRipe).Take(1).Subscribe(_ => Begin().Detach()));

    protected override void OnEnded() => onboarding.Reach(AutoparkOnboardingStep.UpgradePassed);

    protected override async Task Play(CancellationToken token)
    {
        if (IsDone || FindCar() is not { } car)
        {
            End();
            return;
        }
        onboarding.Reach(AutoparkOnboardingStep.UpgradeStarted);
        Report(TutorialKey.AutoparkPartsGot);
        var guide = Run.Guide(typeof(AutoparkInventoryScreen), typeof(AutoparkCarScreen));
        var (park, screen) = (ui.GetWindow<AutoparkInventoryScreen>(), ui.GetWindow<AutoparkCarScreen>());
        await guide.LeadAside(GameScreenScrollElementType.Autopark, () => park.IsOpened.CurrentValue, "tut_autopark_2_1");
        // Any car will do that can grow.
        using (new CompositeDisposable(Growing.Select(other => guide.Allow(park.Find(other).Node))))
            await guide.Lead(() => park.Find(car).Node, () => screen.IsOpened.CurrentValue);
        car = screen.Car;
        // Ten levels at once would be too dear, and there would be no way out.
        screen.SetMode(AutoparkUpgradeMode.Single);
        foreach (var (level, step) in new[] { (WantedLevel, TutorialKey.AutoparkCarLevel2), (WantedLevel + 1, TutorialKey.AutoparkCarLevel3) })
        {
            await guide.Lead(() => screen.UpgradeButton.Node, () => car.Level >= level || inventory.GetUpgradeState(car) != AutoparkCarUpgradeState.Available);
            if (car.Level >= level)
                Report(step);
        }
        await guide.Explain(screen.IncomeRow.Node, "tut_autopark_2_2");
        End();
        await guide.LetStay(screen);
        await guide.LetStay(park);
        Report(TutorialKey.AutoparkTutorial2Finish);
    }

    /// <summary>The cars that the player has parts enough for, the rarest first.</summary>
    IEnumerable<AutoparkCar> Growing => inventory.SortedCars.Where(car => car.IsUnlocked && IsGrown(car, inventory.GetAffordableLevels(car)));

    AutoparkCar? FindCar() => Growing.FirstOrDefault();

    static bool IsGrown(AutoparkCar car) => IsGrown(car, 0);

    static bool IsGrown(AutoparkCar car, int more) => car.Level + more >= Math.Min(WantedLevel, car.MaxLevel);

    async Task Begin()
    {
        if (IsDone)
        {
            End();
            return;
        }
        await Wait.Until(() => level.Stats.GetMaxAchievedLevel() >= SettledLevel, Tutorials.Token);
        CreateEvent();
    }
}
