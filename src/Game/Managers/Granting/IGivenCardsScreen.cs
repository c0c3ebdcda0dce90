namespace Game;

/// <summary>What one reward gave of one manager.</summary>
/// <param name="IsNew">The player didn't have him before.</param>
public sealed record ManagerCardGivenAdditionalData(ManagerCard Card, int Amount, bool IsNew);

/// <summary>Shows cards that came without a chest.</summary>
public interface IGivenCardsScreen
{
    /// <summary>Ends when the player has closed it.</summary>
    Task Show(IReadOnlyList<ManagerCardGivenAdditionalData> cards, CancellationToken token);
}
