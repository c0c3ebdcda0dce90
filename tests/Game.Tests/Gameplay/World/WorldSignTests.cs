namespace Game.Tests;

public class WorldSignTests
{
    [Theory]
    [InlineData("as ever", true)]
    [InlineData("hidden", false)]
    [InlineData("locked", false)]
    public void A_finger_meets_a_sign_in_the_world_before_the_ground_behind_it(string signs, bool isMet)
    {
        using var player = new Newcomer();
        var (button, clicks) = (player.Business(0).UI.Button!, 0);
        button.Clicked += () => clicks++;
        if (signs == "hidden")
            player.Get<WorldUIService>().DisableAllUI();
        if (signs == "locked")
            player.Get<RayCastService>().Lock();

        player.Tap(button.Node);

        Assert.Equal(isMet ? 1 : 0, clicks);
    }
}
