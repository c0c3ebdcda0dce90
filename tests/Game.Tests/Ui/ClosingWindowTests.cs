namespace Game.Tests;

public sealed class ClosingWindowTests
{
    [Fact]
    public void A_window_that_fades_away_is_in_nobodys_way()
    {
        using var player = new Newcomer();
        var popup = player.Ui.ShowWindow<AlertPopup>();
        player.Game.Play(1);
        popup.CloseByFade();

        player.Tap(player.Ui.GetWindow<GameScreen>().SettingsButton.Node);
        Assert.NotNull(player.Open<SettingsPopup>());
    }
}
