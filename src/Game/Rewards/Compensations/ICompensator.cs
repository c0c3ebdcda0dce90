namespace Game;

/// <summary>Makes good, once, what an update has taken from players. A feature registers its own with the level's services.</summary>
public interface ICompensator
{
    /// <summary>Looks early in each level whether something is owed.</summary>
    void Process() { }

    /// <summary>What is owed now, if anything. Asking changes nothing.</summary>
    Compensation? GetCompensation();
}

/// <summary>What the player is told and given. Texts are keys.</summary>
/// <param name="OnReceiveRewards">Changes what has to change, and notes that it is done.</param>
public sealed record Compensation(string Title, string Description, IReadOnlyList<Reward> Rewards, Action OnReceiveRewards)
{
    public string SubTitle { get; init; } = "";
}
