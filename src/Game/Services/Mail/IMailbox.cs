namespace Game;

/// <summary>The way to the player's letters, for those who tell him that one has come.</summary>
public interface IMailbox
{
    /// <summary>How many letters of a kind he hasn't read, or has left something in.</summary>
    int CountNews(string kind);

    Window Open();
}
