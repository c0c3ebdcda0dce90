namespace Game;

/// <summary>Lily runs the pawn shop and its coins still have to be tapped: the hero says what a business asks of its manager.</summary>
public sealed class ManagerLilyTutorial(BaseTutorialService tutorials, MUI ui, MLevelStats levelStats, StationCrews crews)
    : AssignWindowTutorial(tutorials, ui, levelStats, StationType.PawnShop, PrefKeys.ManagerLilyTutorialEnded)
{
    public override void Subscribe()
    {
        if (ManagersActivator.IsNewManagerOnboardingFlow)
            WatchWindow(window => TryPlay(window).Detach());
        else if (ManagersActivator.Activated)
            End();
    }

    async Task TryPlay(ManagersAssignScreen window)
    {
        if (!Crew.Contains(ManagersConfig.LilyCardID))
            return;
        if (!crews.Of(window.Model).IsAutomated)
        {
            Report(TutorialKey.ManagerOnboardingLilyStart);
            await Explain(window.AutomatisationBlockRect, "tut_mgr_intro_8");
            Report(TutorialKey.ManagerOnboardingLilyEnd);
        }
        End();
    }
}
