namespace Game;

/// <summary>Knows which panel shows a currency now: there the player sees more of it arrive.</summary>
public sealed class BalanceUIController(MUI ui)
{
    readonly List<BalanceTarget> _shown = [];
    readonly List<VisitingPurse> _purses = [];

    /// <summary>The one in the window that was opened last, or none.</summary>
    public BalanceTarget? GetBalanceElement(RewardId currency) =>
        _shown.Where(element => element.Currency == currency && element.Node.GetInParents<GameScreen>() is not { IsHidden: true }).MaxBy(OrderOf);

    /// <summary>The same for a currency that is given now. In a window that hides all panels, one slides in for it.</summary>
    /// <inheritdoc cref="VisitingPurse.Bring"/>
    public BalanceTarget? BringBalanceElement(RewardId currency, Func<CurrencyPanel>? make = null)
    {
        var panel = GetBalanceElement(currency);
        // What has no counter flies to its feature's button, unless a page lies over that.
        if (make is null && !Kit.HasBalance(currency))
            return panel?.Node.GetInParents<Window>() is { } window && ui.IsHidden(window) ? null : panel;
        return _purses.Where(purse => OrderOf(purse) >= 0).MaxBy(OrderOf) is { } purse && (panel is null || OrderOf(purse) > OrderOf(panel) || panel.Node.IsIn(purse.Node)) ? purse.Bring(currency, make) : panel;
    }

    internal void Add(BalanceTarget element) => _shown.Add(element);
    internal void Remove(BalanceTarget element) => _shown.Remove(element);
    internal void Add(VisitingPurse purse) => _purses.Add(purse);
    internal void Remove(VisitingPurse purse) => _purses.Remove(purse);

    /// <summary>A window that is closing comes last: it will be gone before anything arrives.</summary>
    int OrderOf(Component part) => part.Node.GetInParents<Window>() is { IsClosing: false } window ? ui.OpenedWindows.ToList().IndexOf(window) : -1;
}
