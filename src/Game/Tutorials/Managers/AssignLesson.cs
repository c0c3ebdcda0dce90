namespace Game;

/// <summary>Leads the player to a business, and through putting a manager in charge of it.</summary>
public sealed class AssignLesson(MUI ui, MCamera camera, ICurrentLevel current, MLevelStats levelStats, SUnpackingV1 boxes)
{
    /// <summary>How far out the view stands, from 0 to 1.</summary>
    const float Zoom = .3f;

    /// <summary>The windows that a <see cref="Guide"/> leads through.</summary>
    public static Type[] Windows => [typeof(ManagersAssignScreen)];

    public bool IsAssigned(string manager, StationType station) =>
        levelStats.Stats.Stations.TryGetValue(station, out var stat) && stat.AssignedManagers.Contains(manager);

    /// <summary>Flies to a business. A new worker who still waits in a crate there is let out.</summary>
    public async Task ShowStation(StationType station, CancellationToken token)
    {
        boxes.GetBoxUI(station)?.ForceClick();
        await camera.CameraMover.AnimateToT(current.Level.GetSite(station)!.Center, Zoom, .7f);
        await Wait.Seconds(.3, token);
    }

    /// <summary>What has to be tapped next to put a manager in charge of a business. Null while the player is busy with something else.</summary>
    public Node? FindNextStep(string manager, StationType station) => ui.OpenedWindows switch
    {
        [GameScreen] => HandCollectionUI.Of(current.Level.BuildingOf(station)).Button.Node,
        [.., ManagersAssignScreen { IsClosing: false } crew] when crew.Model.Type == station => FindButton(crew, manager),
        _ => null,
    };

    static Node? FindButton(ManagersAssignScreen crew, string manager) =>
        crew.Cards.FirstOrDefault(row => row.Card.Config.ID == manager)?.AssignButton.Node;

    /// <param name="signHint">Said at the manager's sign over the business.</param>
    /// <param name="cardHint">Said at the manager's time card.</param>
    public async Task Assign(Guide guide, string manager, StationType station, string signHint, string cardHint)
    {
        var sign = HandCollectionUI.Of(current.Level.BuildingOf(station));
        var crew = ui.GetWindow<ManagersAssignScreen>();
        await guide.Lead(() => sign.Button.Node, () => crew.IsOpened.CurrentValue, signHint);
        await guide.Lead(() => FindButton(crew, manager), () => IsAssigned(manager, station), cardHint);
        await guide.LetLook(crew, 1.8);
        await guide.LeadOut(crew);
        await guide.Settle();
    }
}
