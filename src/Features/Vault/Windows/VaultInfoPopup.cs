namespace Features;

/// <summary>What cards are good for, in three sentences.</summary>
sealed class VaultInfoPopup : Window
{
    protected override Node Build(Kit kit) => kit.Popup("vault_title", HeaderLook.Teal,
        kit.Fact(Icon.DoubleProfit, "vault_info_luck"),
        kit.Fact(Icon.Bed, "vault_info_away"),
        kit.Fact(Icon.Hammer, "vault_info_hammers")).ClosedByBackdrop();
}

static partial class VaultParts
{
    /// <summary>A sentence beside its picture. The collection of cars is explained in the same way.</summary>
    public static Node Fact(this Kit kit, Sprite icon, string text) =>
        kit.Card(230, kit.Icon(icon, 150), kit.Text(text, Letters.Paragraph() with { Align = TextAlign.Left }).Sized(760, 200));
}
