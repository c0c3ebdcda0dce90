namespace LiveOps;

/// <summary>Offers or events that belong together.</summary>
public interface IFilterContainerGroup
{
    string Id { get; }
    int IdHash { get; }
}
