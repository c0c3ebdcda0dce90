using Engine;

namespace Game;

/// <summary>The chests in the head of the crew's page, where more managers come from. Their feature registers it.</summary>
public interface ICrewShelf
{
    const float Width = 1232, Height = 310;

    /// <summary>Called once, with the page.</summary>
    Node Build(Kit kit);
}
