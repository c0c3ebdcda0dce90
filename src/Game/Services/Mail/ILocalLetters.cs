namespace Game;

/// <summary>The mailbox, for those who write to the player.</summary>
public interface ILocalLetters
{
    /// <summary>True when the letter is taken and saved. The mailbox holds one for each reason at most.</summary>
    bool TryAdd(LocalLetter letter);
}
