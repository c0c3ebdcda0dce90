namespace Game;

/// <summary>The manager's place in the window of his business: who he is, what he brings, and the way to change him.</summary>
sealed class StationManagerRow(StationId station, Label name, Label facts, KitButton change) : Component
{
    StationCrews _crews;
    ManagersScreenPresenter _presenter;

    void Construct(StationCrews crews, ManagersScreenPresenter presenter) => (_crews, _presenter) = (crews, presenter);

    protected override void OnCreate()
    {
        Node.ActiveSelf = _crews.IsRevealed;
        var crew = _crews.Of(station);
        name.SetText(crew.Main?.Config.ID ?? "manager_nobody");
        facts.SetText(
            crew.Main is null && !crew.IsAutomated ? "manager_nobody_facts" : "manager_facts", crew.Multiplier.Times(),
            Letters.Verdict((crew.IsAutomated ? "auto_on" : "auto_off").Localized(), crew.IsAutomated));
        change.Text = crew.Main is null ? "manager_assign" : "manager_change_short";
        change.Look = crew.Main is null && _crews.HasAvailableManagers(station) ? Look.Orange : Look.Blue;
        foreach (var button in Node.All<Button>())
            button.Clicked += Leave;
    }

    void Leave()
    {
        Node.GetInParents<Window>()!.CloseByFade();
        _presenter.DisplayAssignWindow(station);
    }
}

partial class Kit
{
    public Node StationManagerRow(StationId station)
    {
        var (name, facts, change) = (Text("", Letters.Value(51)), Hint(""), Button(Look.Blue, "manager_assign").Sized(260, 112));
        var row = Card(169, StationManagerFace(station), Space(8), Column(2, name, facts).Aligned(Corner.Left).Grow(), change);
        row.Node.Add(new StationManagerRow(station, name, facts, change));
        return row;
    }
}
