namespace Game;

/// <summary>What the state of a level has to know of the level itself.</summary>
public interface ILevelFacts
{
    /// <summary>Tells this level from all others, in saves too.</summary>
    string UniqueID { get; }

    /// <summary>In build order.</summary>
    IReadOnlyList<StationId> Stations { get; }
    SafeDouble StartMoney { get; }
    int MaxBuildingsLevel { get; }

    /// <summary>What an investor pays at least.</summary>
    SafeDouble LeastInvestment { get; }

    /// <summary>What the level sells besides its stations. Saves know an upgrade by its place in this list.</summary>
    IReadOnlyList<LevelUpgradeInfo> Upgrades { get; }
}
