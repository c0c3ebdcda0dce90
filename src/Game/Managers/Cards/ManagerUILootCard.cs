namespace Game;

/// <summary>A card that the player has just got: how many of it, and whether it is his first.</summary>
public sealed class ManagerUILootCard : ManagerUIFoundCard
{
    Label _amount;
    Node _new;

    public void Initialize(ManagerCard card, int amount, bool isNew)
    {
        Initialize(card);
        _amount.Text = $"<size=81%>x</size>{amount}";
        _new.ActiveSelf = isNew;
    }

    protected override Node Decorate(Kit kit, Node face)
    {
        Interactable = false;
        _amount = kit.Value("", Letters.Outlined(72) with { Align = TextAlign.Right }).Sized(170, 90).At(Corner.Right, -24, -22);
        _new = kit.NewMark(.55f).At(Corner.Top, Corner.Center, 0, 4).Stirring(new Wobble(Interval: .8f));
        return base.Decorate(kit, face).With(_amount, _new);
    }
}
