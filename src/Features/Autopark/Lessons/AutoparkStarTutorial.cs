using R3;

namespace Features;

/// <summary>Until the player has added his first star, an arrow shows him where that is done.</summary>
sealed class AutoparkStarTutorial(
    BaseTutorialService tutorials, CollectionChoice choice, AutoparkInventory inventory, AutoparkOnboarding onboarding, MUI ui, MPool pool)
    : BaseTutorial(AutoparkKeys.IsStarLessonEnded)
{
    UIArrow? _arrow;
    Node? _target;

    public override bool IsNotEnded => base.IsNotEnded && !onboarding.IsStarAdded && choice.Kind.CurrentValue != CollectionKind.Cards;

    /// <summary>Only a car that can't get any better without it is a reason to speak of stars.</summary>
    Node? Next => !tutorials.IsTutorialPlaying && onboarding.IsPassed(AutoparkOnboardingStep.UpgradePassed)
        && ui.OpenedWindows is [.., AutoparkCarScreen { IsClosing: false, Car.IsMaxLevel: true } screen]
        && inventory.GetStarState(screen.Car) == AutoparkCarStarState.Available && screen.AddStarButton.Node.IsActive ? screen.AddStarButton.Node : null;

    public override void Subscribe()
    {
        Disposable.Add(inventory.StarAdded.Take(1).Subscribe(_ => End()));
        Disposable.Add(Runtime.Current.Loop.On(Phase.Update, () => PointAt(Next), nameof(AutoparkStarTutorial)));
    }

    public override void Dispose()
    {
        base.Dispose();
        PointAt(null);
    }

    protected override void OnEnded() => Dispose();

    void PointAt(Node? target)
    {
        if (target == _target)
            return;
        _arrow?.TryFree();
        (_target, _arrow) = (target, target is null ? null : pool.Get(UIArrow.Template, ui.Overlay));
        _arrow?.SetFollowTarget(target!.Transform, new(0, target.Rect.Height / 2));
    }
}
