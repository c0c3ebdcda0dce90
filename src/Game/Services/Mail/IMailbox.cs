namespace Game;

/// <summary>The way to the player's letters, for those who tell him that one has come.</summary>
public interface IMailbox
{
    /// <summary>What lies in each letter of a kind that he hasn't read, or has left something in.</summary>
    IReadOnlyList<IReadOnlyList<Reward>> NewsOf(string kind);

    Window Open();
}
