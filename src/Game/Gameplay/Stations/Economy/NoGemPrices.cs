namespace Game;

/// <summary>In an event, only money buys businesses.</summary>
sealed class NoGemPrices : IBuildingGemsPriceCalculator
{
    public bool TryCalculate(SafeDouble price, out int gems)
    {
        gems = 0;
        return false;
    }
}
