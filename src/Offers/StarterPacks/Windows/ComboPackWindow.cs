namespace Offers;

/// <summary>The first offer of a player's life: a combo meal. All that is on the tray is in the pack, and nothing else.</summary>
public sealed partial class ComboPackWindow : StarterPackWindow<ComboPack>
{
    public override string WindowType => "StarterPackWindow";
    protected override string Closes => "starter_pack_closes";

    protected override void OnOpened()
    {
        base.OnOpened();
        Serve();
    }
}
