using R3;

namespace Game;

/// <summary>A remark on a part of the window of a business's managers. The window has the screen already, so nothing is queued.</summary>
public abstract class AssignWindowTutorial(BaseTutorialService tutorials, MUI ui, MLevelStats levelStats, StationType station, string endedKey)
    : BaseTutorial(endedKey)
{
    TutorialRun? _run;

    /// <summary>The managers of the business.</summary>
    protected IEnumerable<string> Crew => levelStats.Stats.GetStat(station).AssignedManagers;

    public override void Dispose()
    {
        base.Dispose();
        _run?.Dispose();
    }

    /// <summary>Calls back whenever the player has that window open, and when somebody else works there.</summary>
    protected void WatchWindow(Action<ManagersAssignScreen> onShown)
    {
        if (!levelStats.Stats.Stations.ContainsKey(station))
            return;
        Disposable.Add(ui.WindowLoaded.OfType<Window, ManagersAssignScreen>().Select(window => window.StateUpdated.Select(_ => window)).Switch()
            .Where(window => IsNotEnded && window.Model == station).Subscribe(onShown));
    }

    /// <summary>Explains a part of the window. Ends when the player has read it.</summary>
    protected async Task Explain(Rect part, string hint)
    {
        using var run = _run = tutorials.BeginRun();
        var guide = run.Guide(typeof(ManagersAssignScreen));
        await Wait.Seconds(.4, run.Token);
        await guide.Explain(part.Node, hint);
    }
}
