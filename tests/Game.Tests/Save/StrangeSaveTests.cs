namespace Game.Tests;

/// <summary>A game that moves in from another machine may have been tampered with there. No value that can be read keeps the game from starting.</summary>
public sealed class StrangeSaveTests
{
    [Theory]
    [InlineData("Visits", """{"_lastSeen":-1}""")]
    [InlineData("FuelOrdersCollectionSave", """{"Recipes":[{"RecipeId":"Common_2","FragmentCounts":[2147483647,1]}]}""")]
    [InlineData("SOC_OffersInventory", """{"List":[{"_t":0,"_a":2147483647},{"_t":1,"_a":1}]}""")]
    [InlineData("BoostersSave", """{"List":[{"EndTime":"01/30/2030 13:01:02 PM +00","SecondsLeft":1e300}]}""")]
    public void The_game_starts(string key, string value)
    {
        var save = Newcomer.SaveOn(12);
        save.SetString(key, value);

        using var player = new Newcomer(save);

        Assert.Equal(12, player.Get<GameStats>().LevelNumber);
    }
}
