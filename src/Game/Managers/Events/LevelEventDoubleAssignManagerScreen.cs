namespace Game;

/// <param name="Title">The event's name, by its key.</param>
public sealed record LevelEventDoubleAssignManagerScreenModel(string Title, ManagerCardConfig Profit, ManagerCardConfig Speed);

/// <summary>The two managers who work at all stations of an event, side by side: one for profit, one for speed.</summary>
public sealed partial class LevelEventDoubleAssignManagerScreen : ModeledWindow<LevelEventDoubleAssignManagerScreenModel>
{
    ManagerUpgradeVisit _visit;
    MManagersInventory _inventory;

    public override string WindowType => "LevelEventDoubleManagersAssignScreen";
    public override QueuedEventType Queue { get; } = new(Urgency.Page);
    public override bool Temporary => true;
    public override bool IsFullScreen => true;

    public LevelEventManagerBlock ProfitBlock { get; private set; }
    public LevelEventManagerBlock SpeedBlock { get; private set; }

    void Construct(ManagerUpgradeVisit visit, MManagersInventory inventory) => (_visit, _inventory) = (visit, inventory);

    protected override void OnOpened()
    {
        base.OnOpened();
        _title.SetText(Model.Title);
        ProfitBlock.Initialize(Model.Profit);
        SpeedBlock.Initialize(Model.Speed);
        _windows.Paint(Color.Hex(0x7A4AE0));
        foreach (var (window, manager) in new[] { Model.Profit, Model.Speed }.Index())
        {
            _windows.Notices[window].Interactable = false;
            if (_inventory.GetManagerCard(manager.ID) is null)
                _windows.Notices[window].Lock("manager_not_found".Localized());
            else
            {
                _windows.Notices[window].Clear();
                _windows.Show(window, manager.Look, animate: false);
            }
        }
    }

    protected override void OnClosed() => _visit.End();
}
