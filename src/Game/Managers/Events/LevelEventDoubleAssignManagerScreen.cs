using Engine;

namespace Game;

/// <param name="Title">The event's name, by its key.</param>
public sealed record LevelEventDoubleAssignManagerScreenModel(string Title, ManagerCardConfig Profit, ManagerCardConfig Speed);

/// <summary>The two managers who work at all stations of an event, side by side: one for profit, one for speed.</summary>
public sealed class LevelEventDoubleAssignManagerScreen : ModeledWindow<LevelEventDoubleAssignManagerScreenModel>
{
    Popup _popup;
    ManagerUpgradeVisit _visit;

    public override string WindowType => "LevelEventDoubleManagersAssignScreen";
    public override QueuedEventType Queue => QueuedEventType.ManagersAssignScreen;
    public override bool Temporary => true;

    public LevelEventManagerBlock ProfitBlock { get; private set; }
    public LevelEventManagerBlock SpeedBlock { get; private set; }

    void Construct(ManagerUpgradeVisit visit) => _visit = visit;

    protected override Node Build(Kit kit) => _popup = kit.Popup("", HeaderLook.Purple,
        kit.Paragraph("event_managers_text"),
        kit.Row(Kit.WideGap, ProfitBlock = kit.LevelEventManagerBlock(), SpeedBlock = kit.LevelEventManagerBlock()).Aligned(Corner.Top)).ClosedByBackdrop();

    protected override void OnOpened()
    {
        base.OnOpened();
        _popup.Title.SetText(Model.Title);
        ProfitBlock.Initialize(Model.Profit);
        SpeedBlock.Initialize(Model.Speed);
    }

    protected override void OnClosed() => _visit.End();
}
