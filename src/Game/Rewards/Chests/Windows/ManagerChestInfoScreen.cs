namespace Game;

/// <summary>Shows what a chest may hold to a player who only wants to know.</summary>
public sealed class ManagerChestInfoScreen : BaseChestScreen
{
    KitButton _ok;

    protected override Node Build(Kit kit) => Frame(kit, "whats_inside", _ok = kit.Button(Look.Green, "got_it")).ClosedByBackdrop();

    protected override void OnAwakeInner() => _ok.Clicked += CloseClicked;
}
