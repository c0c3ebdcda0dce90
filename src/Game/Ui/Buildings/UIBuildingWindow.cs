namespace Game;

/// <summary>A window about one business. It is made anew for each opening, in the colours of its business.</summary>
public abstract class UIBuildingWindow : PoolableWindow
{
    public BuildingComponent Component { get; private set; }

    /// <summary>The button that takes money for the upgrade or the business.</summary>
    public Node BuyButton => Node.All<UnlockBuyButton>().First().Node;

    public override bool Temporary => true;

    protected Building Building => Component.Building;
    protected BuildingModel Model => Component.Business.Site.Model;
    protected string StationName => $"{Component.Station.Type}".Localized().InCapitals();

    void Construct(UIBuildingWindowProvider windows) =>
        Component = windows.Subject ?? throw new InvalidOperationException($"{GetType().Name} has no business to be about.");

    /// <summary>Too frequent for the event log, because players open these windows all the time.</summary>
    protected override void SendOpenedEvent() { }
}
