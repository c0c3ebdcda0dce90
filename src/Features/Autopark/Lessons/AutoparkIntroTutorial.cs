using R3;

namespace Features;

/// <summary>The player has his first car: June leads him to the car park, shows what the car brings, and sends it out onto the road.</summary>
sealed class AutoparkIntroTutorial(
    BaseTutorialService tutorials, CollectionChoice choice, CollectionFind find, AutoparkInventory inventory, AutoparkOnboarding onboarding, TutorialCarBoost boost,
    DialogueService dialogues, FeatureGates gates, MUI ui)
    : QueuedTutorial(tutorials, AutoparkKeys.IsIntroEnded, Urgency.Lesson)
{
    public override bool IsNotEnded => base.IsNotEnded && choice.Kind.CurrentValue != CollectionKind.Cards;
    protected override bool NeedsLateButton => true;

    public override void Subscribe() => choice.Kind.Where(kind => kind == CollectionKind.Cars).Take(1).Subscribe(_ => CreateEvent()).AddTo(Disposable);

    protected override void OnEnded()
    {
        gates.Of("autopark").Open();
        onboarding.Reach(AutoparkOnboardingStep.IntroPassed);
        if (!boost.WasCalled)
            boost.Call();
    }

    protected override async Task Play(CancellationToken token)
    {
        if (!onboarding.IsPassed(AutoparkOnboardingStep.IntroStarted))
            await dialogues.HeroSaysAsync(token, "tut_autopark_1_1");
        onboarding.Reach(AutoparkOnboardingStep.IntroStarted);
        Report(TutorialKey.AutoparkChestGot);
        var rusty = inventory[AutoparkCars.TutorialCarId];
        if (!rusty.IsUnlocked)
            await find.GiveFirstCar();
        Report(TutorialKey.AutoparkChestOpened);
        gates.Of("autopark").Open();
        var guide = Run.Guide(typeof(AutoparkInventoryScreen), typeof(AutoparkCarScreen));
        var (park, screen) = (ui.GetWindow<AutoparkInventoryScreen>(), ui.GetWindow<AutoparkCarScreen>());
        await guide.LeadAside(GameScreenScrollElementType.Autopark, () => park.IsOpened.CurrentValue, "autopark_hint_button");
        Report(TutorialKey.AutoparkFirstTapButton);
        await guide.Lead(() => park.Find(rusty).Node, () => screen.IsOpened.CurrentValue);
        Report(TutorialKey.AutoparkCarPopupOpened);
        await dialogues.HeroSaysAsync(token, "tut_autopark_1_2", "tut_autopark_1_3");
        await guide.Explain(screen.IncomeRow.Node, "HeroDialogueText8");
        // From here on the car drives, whatever becomes of the lesson.
        End();
        await guide.LetStay(screen);
        await guide.LetStay(park);
        // She may have come and gone while the player looked at his cars.
        boost.Call();
        Report(TutorialKey.AutoparkTutorial1Finish);
    }
}
