using R3;

namespace Game;

/// <summary>Knows how much the player can keep of some rewards. What finds no room is lost, so he is warned before he takes it.</summary>
public interface IRewardRoom
{
    /// <summary>There may be more room now, or less.</summary>
    Observable<Unit> Changed { get; }

    bool HasRoomFor(Reward reward);
}
