using R3;

namespace Features;

/// <summary>How far the player is in learning about his cars. Steps are never taken back. Saved by its number.</summary>
public enum AutoparkOnboardingStep { None, IntroStarted, IntroPassed, UpgradeStarted, UpgradePassed }

/// <summary>What the player has been told, and what is open to him because of it.</summary>
public sealed class AutoparkOnboarding(AutoparkProgress progress, GameStats stats)
{
    readonly Subject<AutoparkOnboardingStep> _reached = new();

    public AutoparkOnboardingStep Step => (AutoparkOnboardingStep)progress.Data._ob;
    public Observable<AutoparkOnboardingStep> StepReached => _reached;

    public bool IsUpgradeOpened => IsPassed(AutoparkOnboardingStep.UpgradeStarted);

    /// <summary>Parts and chests are sold once the player knows what they are for, at the latest on the second level.</summary>
    public bool AreOffersOpened => IsPassed(AutoparkOnboardingStep.UpgradePassed) || stats.LevelNumber > 0;

    public bool IsStarAdded => progress.Data._sa;

    public bool IsPassed(AutoparkOnboardingStep step) => Step >= step;

    public void Reach(AutoparkOnboardingStep step)
    {
        if (IsPassed(step))
            return;
        progress.Change(saved => saved._ob = (int)step);
        _reached.OnNext(step);
    }
}
