namespace Features;

/// <summary>Gives faces and frames, and shows them where they are a reward.</summary>
sealed class WardrobeRewards(Wardrobe wardrobe, Portraits portraits, IEnumerable<IRewardLog> logs) : IRewardProvider, IRewardVisualSource
{
    public bool Gives(Reward reward) => FrameOf(reward) is not null || FaceOf(reward) is not null;

    public void ApplyImmediate(Reward reward, float multiplier, string? sourceType)
    {
        if (FrameOf(reward) is { } frame)
            Give(wardrobe.Frames, "frame", frame.Id);
        else if (FaceOf(reward) is { } face)
            Give(wardrobe.Faces, "avatar", face.Id);

        void Give(Belongings belongings, string type, string id)
        {
            belongings.Add(id);
            logs.Note(reward, sourceType, type, 1, id, belongings.Amount);
        }
    }

    public RewardLook? GetLook(Reward reward) =>
        FrameOf(reward) is { } frame ? new(frame.Whole, frame.Name) { Rarity = RarityLook.Epic, Single = "reward_frame" }
        : FaceOf(reward) is { } face ? new(portraits.Of(face.Look), "reward_face") { Rarity = face.Colors, Single = "reward_face" }
        : null;

    internal static ProfileFrame? FrameOf(Reward reward) => reward.Type == RewardType.Frame ? ProfileFrames.All.FirstOrDefault(frame => frame.Reward == reward.ID) : null;
    internal static Avatar? FaceOf(Reward reward) => reward.Type == RewardType.Avatar ? Avatars.All.FirstOrDefault(face => face.Reward == reward.ID) : null;
}

/// <summary>What the player has already is no present: lists don't show it.</summary>
sealed class OwnedThings(Lazy<Wardrobe> wardrobe) : IRewardInterceptor
{
    public Reward? Replace(Reward reward) =>
        WardrobeRewards.FrameOf(reward) is { } frame && wardrobe.Value.Frames.Has(frame.Id) || WardrobeRewards.FaceOf(reward) is { } face && wardrobe.Value.Faces.Has(face.Id) ? null : reward;
}
