namespace Features;

/// <summary>What cars are good for, in three sentences.</summary>
sealed class AutoparkInfoPopup : Window
{
    protected override Node Build(Kit kit) => kit.Popup("autopark_title", HeaderLook.Purple,
        kit.Fact(Icon.Road, "autopark_info_road"), kit.Fact(AutoparkIcons.Parts, "autopark_info_parts"), kit.Fact(AutoparkIcons.Copies, "autopark_info_copies")).ClosedByBackdrop();
}
