namespace Game;

/// <summary>Cards and bourbon side by side: what the player has of what a level takes.</summary>
public sealed class ManagerNeedsRow(ManagerNeedsRow.Need duplicates, ManagerNeedsRow.Need currency) : Component
{
    public void Show(ManagerUpgradeCost cost)
    {
        duplicates.Show(cost.Duplicates);
        currency.Show(cost.Currency);
    }

    public sealed record Need(Image Picture, Label Caption, Label Amounts, Image Done)
    {
        public void Show(ManagerNeed need)
        {
            Picture.Sprite = ManagersVisualConfig.GetResourceTypeSprite(need.Type);
            Caption.SetText(need.Type.GetNeedName());
            Amounts.Text = Letters.Verdict($"{need.Held:N0}", need.IsEnough) + $"<size=80%> / {need.Needed:N0}</size>";
            Done.Node.ActiveSelf = need.IsEnough;
        }
    }
}

static class ManagerNeedAmount
{
    /// <summary>As a price.</summary>
    public static void Show(this Amount price, ManagerNeed need) =>
        (price.Icon, price.Text) = (ManagersVisualConfig.GetResourceTypeSprite(need.Type), $"{need.Needed:N0}");
}

partial class Kit
{
    public ManagerNeedsRow ManagerNeedsRow()
    {
        var row = Row();
        var needs = new ManagerNeedsRow(Need(), Need());
        row.Node.Add(needs);
        return needs;

        ManagerNeedsRow.Need Need()
        {
            var need = new ManagerNeedsRow.Need(Icon(Art.Icon.Cards, 114), Hint(""), Value("", Letters.Value(55, Letters.LightBrown)), DoneMark(66));
            row.With(Card(156, need.Picture, Column(0, need.Caption, need.Amounts).Aligned(Corner.Left).Grow(), need.Done));
            return need;
        }
    }
}
