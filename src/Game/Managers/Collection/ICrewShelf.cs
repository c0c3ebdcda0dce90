using R3;

namespace Game;

/// <summary>The chests in the head of the crew's page, where more managers come from. Their feature registers it.</summary>
public interface ICrewShelf
{
    const float Width = 1232, Height = 310;

    /// <summary>How many chests wait there for nothing, now and whenever that changes.</summary>
    Observable<int> Gifts { get; }

    /// <summary>The chests stand on a bench, large, with their prices below, and not each in its compartment.</summary>
    bool StandsOnBench { set; }

    /// <summary>Called once, with the page.</summary>
    Node Build(Kit kit);
}
