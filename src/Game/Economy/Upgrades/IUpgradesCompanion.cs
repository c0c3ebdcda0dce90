namespace Game;

/// <summary>A feature's part above the level's upgrades, which gains something from every purchase. The feature registers it, and shows and hides it.</summary>
public interface IUpgradesCompanion
{
    /// <summary>Called once, when the screen is built.</summary>
    Node Build(Kit kit);

    /// <summary>A small sign for every upgrade; null while there is none to show.</summary>
    Node? BuildTag(Kit kit);

    void OnBought(Node button);
}
