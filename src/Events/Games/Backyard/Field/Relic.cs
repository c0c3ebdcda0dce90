namespace Events;

/// <summary>What lies in Victor's garden. A chest opens for whoever has found all that it asks for.</summary>
/// <param name="Reward">What is given to who finds it.</param>
/// <param name="Size">In cells, as it lies when it isn't turned.</param>
/// <param name="Picture">For small finds of any kind. The golden ones have a model.</param>
public sealed record Relic(RewardId Reward, Cell Size, Sprite? Picture = null)
{
    public static readonly Relic SmallKey = new(RewardId.DiggingDetailSmallKey, new(1, 1));
    public static readonly Relic Key = new(RewardId.DiggingDetailMidKey, new(2, 1));
    public static readonly Relic GreatKey = new(RewardId.DiggingDetailLongKey, new(3, 1));
    public static readonly Relic Medal = new(RewardId.DiggingDetailRound, new(2, 2));

    public static readonly IReadOnlyList<Relic> Golden = [SmallKey, Key, GreatKey, Medal];
}
