namespace Offers;

/// <summary>The second pack of a player's life: luggage that was never picked up.</summary>
public sealed partial class ChestPackWindow : StarterPackWindow<ChestPack>
{
    public override string WindowType => "ChestStarterPackWindow";
    protected override string Closes => "chest_pack_closes";

    protected override void OnOpened()
    {
        base.OnOpened();
        Roll();
    }
}
