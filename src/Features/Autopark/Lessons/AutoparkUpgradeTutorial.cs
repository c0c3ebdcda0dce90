using R3;

namespace Features;

/// <summary>The player has parts enough to raise his first car by some levels: he puts them into it.</summary>
sealed class AutoparkUpgradeTutorial(
    BaseTutorialService tutorials, CollectionChoice choice, AutoparkInventory inventory, AutoparkOnboarding onboarding, GameStats stats, MLevelStats level, MUI ui)
    : QueuedTutorial(tutorials, AutoparkKeys.IsUpgradeLessonEnded, Urgency.Lesson)
{
    const int WantedLevel = 3;

    /// <summary>The lesson waits until a business of the stop has this level: by then, the player knows his way around there.</summary>
    const int SettledLevel = 5;

    public override bool IsNotEnded => base.IsNotEnded && choice.Kind.CurrentValue != CollectionKind.Cards;
    protected override bool NeedsLateButton => true;

    AutoparkCar Rusty => inventory[AutoparkCars.TutorialCarId];
    bool IsDone => IsGrown(0);
    bool IsRipe => onboarding.IsPassed(AutoparkOnboardingStep.IntroPassed) && IsGrown(inventory.GetAffordableLevels(Rusty));

    public override void Subscribe() => Disposable.Add(Observable
        .Merge(stats.Get(RewardId.CurrencyAutoparkParts).Balance.AsUnitObservable(), onboarding.StepReached.AsUnitObservable(), inventory.Changed)
        .Where(_ => IsRipe).Take(1).Subscribe(_ => Begin().Detach()));

    protected override void OnEnded()
    {
        onboarding.Reach(AutoparkOnboardingStep.UpgradePassed);
        Report(TutorialKey.AutoparkTutorial2Finish);
    }

    protected override async Task Play(CancellationToken token)
    {
        if (IsDone)
        {
            End();
            return;
        }
        onboarding.Reach(AutoparkOnboardingStep.UpgradeStarted);
        Report(TutorialKey.AutoparkPartsGot);
        var guide = Run.Guide(typeof(AutoparkInventoryScreen), typeof(AutoparkCarScreen));
        var (park, screen) = (ui.GetWindow<AutoparkInventoryScreen>(), ui.GetWindow<AutoparkCarScreen>());
        await guide.LeadAside(GameScreenScrollElementType.Autopark, () => park.IsOpened.CurrentValue, "tut_autopark_2_1");
        await guide.Lead(() => park.Find(Rusty).Node, () => screen.IsOpened.CurrentValue);
        // Ten levels at once would be too dear, and there would be no way out.
        screen.SetMode(AutoparkUpgradeMode.Single);
        foreach (var (level, step) in new[] { (WantedLevel - 1, TutorialKey.AutoparkCarLevel2), (WantedLevel, TutorialKey.AutoparkCarLevel3) })
        {
            await guide.Lead(() => screen.UpgradeButton.Node, () => Rusty.Level >= level || inventory.GetUpgradeState(Rusty) != AutoparkCarUpgradeState.Available);
            if (Rusty.Level >= level)
                Report(step);
        }
        await guide.Explain(screen.IncomeRow.Node, "tut_autopark_2_2");
        End();
        await guide.LetStay(screen);
        await guide.LetStay(park);
    }

    /// <summary>The car has the wanted level, or would have it with some more.</summary>
    bool IsGrown(int more) => Rusty.IsUnlocked && Rusty.Level + more >= Math.Min(WantedLevel, Rusty.MaxLevel);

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
