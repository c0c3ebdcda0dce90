using Engine;

namespace Game;

/// <summary>Shows money on its way that the player has already.</summary>
public sealed class MoneyFlight(RewardAnimator animator)
{
    const int Coins = 8;

    public void Play(Node from)
    {
        if (animator.GetPanel(RewardId.Money) is { } panel)
            animator.Fly(Icon.Coin, Coins, from, panel.Target, FlyAnimationParams.Of(RewardAnimationSpeed.Default), panel.Punch).Detach();
    }
}
