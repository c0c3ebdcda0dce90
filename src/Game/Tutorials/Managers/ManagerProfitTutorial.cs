namespace Game;

/// <summary>For players who meet their managers later than on the first level: the hero shows what the gas station's first one brings.</summary>
public sealed class ManagerProfitTutorial(BaseTutorialService tutorials, MUI ui, MLevelStats levelStats)
    : AssignWindowTutorial(tutorials, ui, levelStats, StationType.GasStation, PrefKeys.ManagerProfitTutorialEnded)
{
    bool _wasVacant;

    public override void Subscribe()
    {
        if (ManagersActivator.IsLateOnboarding)
            WatchWindow(OnShown);
        else if (ManagersActivator.IsNewManagerOnboardingFlow)
            End();
    }

    void OnShown(ManagersAssignScreen window)
    {
        _wasVacant |= !Crew.Any();
        if (!_wasVacant || !Crew.Any())
            return;
        Report(TutorialKey.Lvl2FirstStationManagerAssigned);
        End();
        Tell(window).Detach();
    }

    async Task Tell(ManagersAssignScreen window)
    {
        await Explain(window.ProfitRect, "HeroManagerDialogue5");
        Report(TutorialKey.ManagerProfitRead);
    }
}
