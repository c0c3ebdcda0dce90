namespace Features;

/// <summary>What cars are good for, in three sentences.</summary>
sealed class AutoparkInfoPopup : Window
{
    protected override Node Build(Kit kit) => kit.Popup("autopark_title", HeaderLook.Purple,
        Fact(kit, Icon.Road, "autopark_info_road"), Fact(kit, AutoparkIcons.Parts, "autopark_info_parts"), Fact(kit, AutoparkIcons.Copies, "autopark_info_copies")).ClosedByBackdrop();

    /// <summary>A sentence beside its picture.</summary>
    public static Node Fact(Kit kit, Sprite icon, string text) =>
        kit.Card(230, kit.Icon(icon, 150), kit.Text(text, Letters.Paragraph() with { Align = TextAlign.Left }).Sized(760, 200));
}
