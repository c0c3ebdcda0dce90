using R3;

namespace Features;

/// <summary>Until the player has added his first star, an arrow shows him where that is done, and how.</summary>
sealed class AutoparkStarTutorial(
    BaseTutorialService tutorials, CollectionChoice choice, AutoparkInventory inventory, AutoparkOnboarding onboarding, MUI ui, Signpost signpost)
    : ArrowLesson(AutoparkKeys.IsStarLessonEnded, tutorials, ui, signpost)
{
    public override bool IsNotEnded => base.IsNotEnded && !onboarding.IsStarAdded && choice.Kind.CurrentValue != CollectionKind.Cards;

    /// <summary>Stars are only spoken of with a car that can't get any better without one.</summary>
    protected override Node? Next =>
        onboarding.IsPassed(AutoparkOnboardingStep.UpgradePassed) && Ui.OpenedWindows is [.., AutoparkCarScreen { IsClosing: false, Car.IsMaxLevel: true } screen]
        && inventory.GetStarState(screen.Car) == AutoparkCarStarState.Available && screen.AddStarButton.Node.IsActive
            ? screen.StarSheet.IsUp ? screen.StarSheet.Next : screen.AddStarButton.Node : null;

    protected override IReadOnlyList<Rect> Others =>
        Ui.OpenedWindows is [.., AutoparkCarScreen screen] ? screen.StarSheet.IsUp ? screen.StarSheet.Words : [screen.IncomeRow] : [];

    public override void Subscribe()
    {
        base.Subscribe();
        Disposable.Add(inventory.StarAdded.Take(1).Subscribe(_ => End()));
    }
}
