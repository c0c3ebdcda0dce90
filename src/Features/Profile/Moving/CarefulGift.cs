namespace Features;

/// <summary>A player who writes down his spare key gets a frame for it, and Rusty's face: that man knows what it is to look for something.</summary>
sealed class CarefulGift(Wardrobe wardrobe, RewardPresenter show)
{
    static readonly Reward[] Gifts = [new(RewardId.FrameGameService, RewardType.Frame, 1), new(RewardId.AvatarGameService, RewardType.Avatar, 1)];

    public bool IsGiven => wardrobe.Frames.Has("game_service");

    /// <summary>Pays only once, however many keys the player is given.</summary>
    public Task Give() => IsGiven ? Task.CompletedTask : show.Show("spare_key_title", Gifts);
}

/// <summary>Without a backend that keeps the game there are no spare keys, and so no prizes for them.</summary>
sealed class CarefulPrizes(LiveOpsService online) : IProfilePrizes
{
    public IEnumerable<(RewardId Prize, string Hint)> Prizes => online.IsHosted
        ? from prize in new[] { RewardId.FrameGameService, RewardId.AvatarGameService } select (prize, "booth_careful_hint".Localized())
        : [];
}
