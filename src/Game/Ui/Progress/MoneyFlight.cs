using Engine;

namespace Game;

/// <summary>Shows money on its way that the player has already.</summary>
public sealed class MoneyFlight(RewardAnimator animator)
{
    public void Play(Node from, RewardAnimationSpeed speed = RewardAnimationSpeed.Default)
    {
        var style = FlyAnimationParams.Of(speed);
        if (animator.GetPanel(RewardId.Money) is { } panel)
            animator.Fly(Icon.Coin, style.MaxSendAmount, from, panel.Target, style, panel.Punch).Detach();
    }
}
