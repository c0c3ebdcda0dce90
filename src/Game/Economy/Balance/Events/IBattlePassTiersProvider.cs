namespace Game;

/// <summary>Lets a feature put its own rewards into the battle pass of an event.</summary>
public interface IBattlePassTiersProvider
{
    /// <summary>Empty when the event keeps its own tiers.</summary>
    IReadOnlyList<LevelEventBattlePassTier> GetTiers(LevelEventType type, IReadOnlyList<LevelEventBattlePassTier> stock);
}
