namespace Game;

/// <summary>Knows more of its own rewards than their kind: a manager's face, what may be in a chest.</summary>
public interface IRewardVisualSource
{
    RewardLook? GetLook(Reward reward) => null;

    /// <summary>The player wants to know more. False when it is somebody else's reward.</summary>
    bool TryShowPreview(Reward reward) => false;
}
