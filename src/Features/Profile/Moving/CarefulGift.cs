namespace Features;

/// <summary>Whoever keeps his game safe gets a frame for it, and Rusty's face: he knows what it is to look for something.</summary>
sealed class CarefulGift(Wardrobe wardrobe, RewardPresenter show)
{
    static readonly Reward[] Gifts = [new(RewardId.FrameGameService, RewardType.Frame, 1), new(RewardId.AvatarGameService, RewardType.Avatar, 1)];

    public bool IsGiven => wardrobe.Frames.Has("game_service");

    /// <summary>Once. Further keys are only keys.</summary>
    public Task Give() => IsGiven ? Task.CompletedTask : show.Show("spare_key_title", Gifts);
}

/// <summary>Where nobody else keeps the game, there is no key to it.</summary>
sealed class CarefulPrizes(LiveOpsService online) : IProfilePrizes
{
    public IEnumerable<(RewardId Prize, string Hint)> Prizes => online.IsHosted
        ? from prize in new[] { RewardId.FrameGameService, RewardId.AvatarGameService } select (prize, "booth_careful_hint".Localized())
        : [];
}
