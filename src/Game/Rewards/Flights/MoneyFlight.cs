namespace Game;

/// <summary>Shows money on its way that the player has already.</summary>
public sealed class MoneyFlight(RewardAnimator animator, LevelPlan level)
{
    public void Play(Node from, RewardAnimationSpeed speed = RewardAnimationSpeed.Default) => Fly(from, RewardId.Money, level.Money.Coin, int.MaxValue, speed);

    /// <summary>The same for a currency that is counted in pieces.</summary>
    public void Play(Node from, RewardId currency, int amount) => Fly(from, currency, RewardLooks.Of(currency).FlyingIcon, amount, RewardAnimationSpeed.Default);

    void Fly(Node from, RewardId currency, Sprite icon, int most, RewardAnimationSpeed speed)
    {
        var style = FlyAnimationParams.Of(speed);
        if (animator.GetPanel(currency) is { } panel)
            animator.Fly(icon, Math.Min(most, style.MaxSendAmount), from, panel.Target, style, panel.Punch).Detach();
    }
}
