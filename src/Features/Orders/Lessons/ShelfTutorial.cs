using R3;

namespace Features;

/// <summary>When a shelf is full for the first time, an arrow shows where there is a larger one.</summary>
sealed class ShelfTutorial(BaseTutorialService tutorials, OrdersActivator activator, OrdersStorage storage, MUI ui, Signpost signpost)
    : ArrowLesson(OrdersKeys.OrdersWarehouseTutorialDone, tutorials, ui, signpost)
{
    protected override Node? Next => storage is { IsFull: true, UpgradePrice: not null } && Ui.OpenedWindows is [.., OrdersScreen { IsClosing: false } screen]
        && screen.LargerShelfButton.Node is { IsActive: true } button ? button : null;

    public override void Subscribe()
    {
        if (!activator.IsActive)
            return;
        base.Subscribe();
        Disposable.Add(Ui.WindowOpened.Where(window => window is ShelfUpgradePopup).Subscribe(_ => End()));
    }
}
