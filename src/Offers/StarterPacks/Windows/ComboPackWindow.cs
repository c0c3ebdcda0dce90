namespace Offers;

/// <summary>The first offer of a player's life: a combo meal. All that is on the tray is in the pack, and nothing else.</summary>
public sealed partial class ComboPackWindow : StarterPackWindow
{
    ComboPack _pack;

    public override string WindowType => "StarterPackWindow";
    protected override StarterPack Pack => _pack;

    void Construct(ComboPack pack) => _pack = pack;

    protected override void OnOpened()
    {
        base.OnOpened();
        Serve();
    }

    protected override void ShowTimeLeft(TimeSpan left) => _timer.Text = "starter_pack_closes".Localized(left.TotalSeconds.FormatTimeHHMMSS());
}
