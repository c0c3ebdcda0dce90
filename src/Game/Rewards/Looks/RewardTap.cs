namespace Game;

/// <summary>A reward that is part of a picture. A tap tells what it is, and what the player gets in its place if he has it already.</summary>
/// <param name="shown">Asked at each tap.</param>
public class RewardTap(Func<Reward> shown) : Button
{
    public RewardTap(Reward reward) : this(() => reward) { }

    public Reward Reward => shown();

    void Construct(IEnumerable<IRewardVisualSource> sources, TipController tips, RewardService rewards) =>
        Clicked += () => tips.Tell(rewards.Replace(Reward) ?? Reward, sources, Rect);
}

public static class RewardsTold
{
    /// <summary>Whatever shows a reward says what it is when it is tapped.</summary>
    public static T Telling<T>(this T part, Reward reward) where T : IPlaced => part.Telling(() => reward);

    /// <param name="reward">Asked at each tap.</param>
    public static T Telling<T>(this T part, Func<Reward> reward) where T : IPlaced
    {
        var node = part.Transform.Node;
        if (node.Get<Graphic>() is { } picture)
            picture.TakesTaps = true;
        else
            node.Add(new Image { Color = Color.Clear });
        node.Add(new RewardTap(reward));
        return part;
    }
}
