namespace Game;

/// <summary>A chest that the player was given. There is no way past it but to open it.</summary>
public sealed class ManagerChestOpenScreen : BaseChestScreen
{
    public KitButton OpenButton { get; private set; }

    protected override Node Build(Kit kit)
    {
        var popup = Frame(kit, "chest_for_you", OpenButton = kit.Button(Look.Green, "chest_open").Large().Inviting());
        popup.CloseButton.Node.ActiveSelf = false;
        OpenButton.Clicked += Accept;
        return popup;
    }

    /// <summary>The back key opens it, too.</summary>
    internal override void GoBack() => Confirm();
}
