namespace Game;

/// <summary>Knows what the player can pay in gems instead of money.</summary>
public interface IBuildingGemsPriceCalculator
{
    /// <summary>False where only money counts.</summary>
    bool TryCalculate(SafeDouble price, out int gems);
}
