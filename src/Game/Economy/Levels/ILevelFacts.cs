namespace Game;

/// <summary>What the state of a level needs from the level's plan and balance.</summary>
public interface ILevelFacts
{
    /// <summary>The level's own name, which saves use, too.</summary>
    string UniqueID { get; }

    /// <summary>The level's stations in build order.</summary>
    IReadOnlyList<StationId> Stations { get; }
    SafeDouble StartMoney { get; }
    int MaxBuildingsLevel { get; }

    /// <summary>The least that the investor pays.</summary>
    SafeDouble LeastInvestment { get; }

    /// <summary>What the level sells besides its stations. Saves know an upgrade by its place in this list.</summary>
    IReadOnlyList<LevelUpgradeInfo> Upgrades { get; }
}
