namespace Game;

/// <summary>Something that the player owns and that may have a car served in a moment.</summary>
public interface IServiceRush
{
    /// <summary>Asked as each service begins.</summary>
    ServiceRush Roll(WaystallStation station);
}

/// <summary>Which services are done in a moment.</summary>
public enum ServiceRush
{
    None,
    This,

    /// <summary>This service, and all others that go on at the same time.</summary>
    All,
}
