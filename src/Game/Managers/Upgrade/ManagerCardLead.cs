namespace Game;

/// <summary>Where a button of a manager's window leads, which closes behind the player.</summary>
public sealed record ManagerCardLead(string Text, Action Go);

static class ManagerCardLeads
{
    public static ManagerCardLead? LeadTo(this IEnumerable<IManagerFinder> finders, ManagerCardConfig manager) =>
        finders.Select(finder => finder.LeadTo(manager)).FirstOrDefault(lead => lead is not null);

    /// <summary>The button is there if it leads anywhere.</summary>
    public static void LeadOn(this KitButton button, Window window, ManagerCardLead? lead)
    {
        button.Node.ActiveSelf = lead is not null;
        button.Text = lead?.Text ?? "";
        button.RemoveListeners();
        button.Clicked += () =>
        {
            window.CloseByFade();
            lead!.Go();
        };
    }
}
