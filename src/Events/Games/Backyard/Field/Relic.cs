namespace Events;

/// <summary>A kind of thing that lies in Victor's garden. A chest opens when the player has found all things that it asks for.</summary>
/// <param name="Reward">What the player gets for it.</param>
/// <param name="Size">Its width and depth in cells, before it is turned.</param>
/// <param name="Picture">The picture for small finds. Golden things have a model instead.</param>
public sealed record Relic(RewardId Reward, Cell Size, Sprite? Picture = null)
{
    public static readonly Relic SmallKey = new(RewardId.DiggingDetailSmallKey, new(1, 1));
    public static readonly Relic Key = new(RewardId.DiggingDetailMidKey, new(2, 1));
    public static readonly Relic GreatKey = new(RewardId.DiggingDetailLongKey, new(3, 1));
    public static readonly Relic Medal = new(RewardId.DiggingDetailRound, new(2, 2));

    public static readonly IReadOnlyList<Relic> Golden = [SmallKey, Key, GreatKey, Medal];
}
