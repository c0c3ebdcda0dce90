using R3;

namespace Game;

/// <summary>The player has the cards and the bourbon for Alex's next level: the crew's page opens, and the guide leads through the upgrade.</summary>
public sealed class ManagerUpgradeTutorial(
    BaseTutorialService tutorials, MUI ui, MManagersInventory inventory, ManagerUpgrades upgrades, ManagersButton button, ManagerOnboardingState onboarding)
    : ManagerTutorial(tutorials, PrefKeys.ManagerUpgradeTutorialEnded)
{
    ManagerCard? Alex => inventory.GetManagerCard(ManagersConfig.AlexCardID);
    bool CanUpgradeAlex => Alex is { Level: 0 } alex && upgrades.CanUpgrade(alex);

    protected override bool IsMeant => base.IsMeant || ManagersActivator.IsLateOnboarding;
    protected override bool IsLearnt => Alex is { Level: > 0 };
    protected override bool NeedsLateButton => true;

    protected override void WaitForMoment() => Disposable.Add(
        inventory.CollectionUpdated.Merge(upgrades.Currency.CurrencyReactiveProperty.AsUnitObservable())
            .Where(_ => CanUpgradeAlex).Take(1).Subscribe(_ => CreateEvent()));

    protected override void OnEnded() => onboarding.UnlockManagersButton();

    protected override async Task Play(CancellationToken token)
    {
        if (CanUpgradeAlex)
            await Teach();
        End();
    }

    async Task Teach()
    {
        if (base.IsMeant)
            Report(TutorialKey.ManagerOnboardingChapter3StagedChest);
        Report(TutorialKey.ManagerOnboardingUpgradeStart);
        var guide = Run.Guide(typeof(ManagersScreen), typeof(ManagerUpgradeCardScreen));
        var (page, card) = (ui.GetWindow<ManagersScreen>(), ui.GetWindow<ManagerUpgradeCardScreen>());
        onboarding.UnlockManagersButton();
        await guide.Lead(() => button.Tab.Node, () => page.IsOpened.CurrentValue, "hint_crew");
        Report(TutorialKey.ManagerOnboardingCollectionOpen);

        page.FocusOnAlex();
        await guide.Lead(() => page.AlexCard.Node, () => card.IsOpened.CurrentValue, "hint_alex_card");
        Report(TutorialKey.ManagerCardOpened);
        await guide.Lead(() => card.UpgradeButton.Node, () => IsLearnt, "HeroManagerDialogue4");
        Report(TutorialKey.ManagerCardRaised);
        await guide.Settle();
        Report(TutorialKey.ManagerOnboardingAlexUpgraded);

        End();
        await guide.LetStay(card);
        Report(TutorialKey.ManagerCardClosed);
        await guide.LetStay(page);
        Report(TutorialKey.ManagerOnboardingUpgradeFinish);
    }
}
