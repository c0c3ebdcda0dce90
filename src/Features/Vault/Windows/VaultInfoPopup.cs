namespace Features;

/// <summary>What cards are good for, in three sentences.</summary>
sealed class VaultInfoPopup : Window
{
    protected override Node Build(Kit kit) => kit.Popup("vault_title", HeaderLook.Teal,
        AutoparkInfoPopup.Fact(kit, Icon.DoubleProfit, "vault_info_luck"),
        AutoparkInfoPopup.Fact(kit, Icon.Bed, "vault_info_away"),
        AutoparkInfoPopup.Fact(kit, Icon.Hammer, "vault_info_hammers")).ClosedByBackdrop();
}
