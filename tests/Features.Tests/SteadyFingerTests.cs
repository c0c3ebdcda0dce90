using Gallery;

namespace Features.Tests;

/// <summary>In these places, a player who taps on must not lose gems. The gallery's <c>taps</c> checks the same in all windows.</summary>
public sealed class SteadyFingerTests
{
    [Theory, InlineData("VaultScreen"), InlineData("orders-brewing"), InlineData("OrdersScreen"), InlineData("recipes")]
    public void Whoever_taps_on_in_one_place_pays_nothing_that_he_did_not_begin_with(string name)
    {
        var window = Exhibit.All().OfType<WindowExhibit>().Single(exhibit => exhibit.Name == name);
        Assert.Empty(SteadyFinger.Play(window, seconds: 20, onlyPrices: name == "VaultScreen"));
    }
}
