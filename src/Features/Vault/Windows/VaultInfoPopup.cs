namespace Features;

/// <summary>What cards are good for, in three sentences.</summary>
sealed class VaultInfoPopup : Window
{
    protected override Node Build(Kit kit) => kit.Popup("vault_title", HeaderLook.Teal,
        kit.Tip(Icon.DoubleProfit, "vault_info_luck"), kit.Tip(Icon.Bed, "vault_info_away"), kit.Tip(Icon.Hammer, "vault_info_hammers")).ClosedByBackdrop();
}
