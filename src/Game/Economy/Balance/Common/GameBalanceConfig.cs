using Engine;

namespace Game;

/// <summary>The numbers that belong to no level. Each feature has a file with its part of the document.</summary>
public sealed partial class GameBalanceConfig : IVersionedConfig
{
    readonly int _version = 0;
    readonly bool _useForNewPlayersOnly = false;
    readonly bool _isTemporary = false;
    readonly int _hammerLevelUpAmount = 5;

    public int Version => _version;
    public bool UseForNewPlayersOnly => _useForNewPlayersOnly;
    public bool IsTemporary => _isTemporary;

    /// <summary>For finishing any level.</summary>
    public int LevelUpHammerAmount => _hammerLevelUpAmount;

    public void Check(BalanceReport report)
    {
        if (_version < 1)
            report.AddError("the game balance has no version");
        CheckManagers(report);
        CheckLoot(report);
    }

    /// <summary>Beyond its end a list goes on with its last number.</summary>
    static T At<T>(IReadOnlyList<T> list, int index) => list[Math.Clamp(index, 0, list.Count - 1)];
}
