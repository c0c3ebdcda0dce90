namespace Game;

/// <summary>Knows which panel shows a currency now: there the player sees more of it arrive.</summary>
public sealed class BalanceUIController(MUI ui)
{
    readonly List<BalanceIncomeElement> _shown = [];

    /// <summary>The one in the window that was opened last, or none.</summary>
    public BalanceIncomeElement? GetBalanceElement(RewardId currency) =>
        _shown.Where(element => element.Currency == currency).MaxBy(element => ui.OpenedWindows.ToList().IndexOf(element.Node.GetInParents<Window>()!));

    internal void Add(BalanceIncomeElement element) => _shown.Add(element);
    internal void Remove(BalanceIncomeElement element) => _shown.Remove(element);
}
