using Engine;

namespace Game;

/// <summary>Stands above the level's upgrades, and gets something out of each that is bought. Its feature registers it, and shows and hides it.</summary>
public interface IUpgradesCompanion
{
    /// <summary>Called once, with the screen.</summary>
    Node Build(Kit kit);

    /// <summary>The small sign on every upgrade, while there is to be one.</summary>
    Node? BuildTag(Kit kit);

    void OnBought(Node button);
}
