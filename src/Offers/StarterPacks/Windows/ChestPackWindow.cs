namespace Offers;

/// <summary>The second pack of a player's life: luggage that was never picked up.</summary>
public sealed partial class ChestPackWindow : StarterPackWindow
{
    ChestPack _pack;

    public override string WindowType => "ChestStarterPackWindow";
    protected override StarterPack Pack => _pack;

    void Construct(ChestPack pack) => _pack = pack;

    protected override void OnOpened()
    {
        base.OnOpened();
        Roll();
    }

    protected override void ShowTimeLeft(TimeSpan left) => _timer.Text = "chest_pack_closes".Localized(left.TotalSeconds.FormatTimeHHMMSS());
}
