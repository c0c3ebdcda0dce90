using R3;

namespace Game;

/// <summary>The way to the player's letters, for those who tell him that one has come.</summary>
public interface IMailbox
{
    /// <summary>Letters that he hasn't read, or in which something still lies.</summary>
    ReadOnlyReactiveProperty<int> News { get; }

    Window Open();
}
