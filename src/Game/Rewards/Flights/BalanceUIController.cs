namespace Game;

/// <summary>Knows which panel shows a currency now: there the player sees more of it arrive.</summary>
public sealed class BalanceUIController(MUI ui)
{
    readonly List<BalanceTarget> _shown = [];

    /// <summary>The one in the window that was opened last, or none.</summary>
    public BalanceTarget? GetBalanceElement(RewardId currency) =>
        _shown.Where(element => element.Currency == currency).MaxBy(element => ui.OpenedWindows.ToList().IndexOf(element.Node.GetInParents<Window>()!));

    internal void Add(BalanceTarget element) => _shown.Add(element);
    internal void Remove(BalanceTarget element) => _shown.Remove(element);
}
