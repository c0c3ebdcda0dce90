namespace Game;

public sealed partial class GameBalanceConfig
{
    readonly LegendaryDropSettings _legendaryDrop = new();

    public LegendaryDropSettings LegendaryDrop => _legendaryDrop;
}
