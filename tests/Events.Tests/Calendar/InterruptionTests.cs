namespace Events.Tests;

/// <summary>An event begins while the player taps UPGRADE, and its invitation has a button in the same place.</summary>
public sealed class InterruptionTests
{
    const string Kind = "Gold Rush";

    /// <param name="pause">Seconds between two taps, after the first minute.</param>
    [Theory]
    [InlineData(720, 1280, 4)]
    [InlineData(1280, 720, 4)]
    [InlineData(720, 1280, .5)]
    public void An_invitation_waits_for_a_break_and_takes_no_tap_that_was_meant_for_an_upgrade(int width, int height, double pause)
    {
        using var backend = new OwnBackend();
        using var player = backend.Open(Newcomer.SaveOn(2), new SmallFair(Kind));
        var hand = (Hand)player.Game.Runtime.Input.Source!;
        player.Game.Runtime.Screen.Resize(width, height);
        player.Business(0).Unlock();
        player.Begin(Kind);
        for (var second = 0; second < 60; second++)
            TapUpgrade(1);
        Assert.Null(Invitation());

        for (var tap = 0; tap < 500 && Invitation() is null; tap++)
            TapUpgrade(pause);
        var enter = Invitation()!.Node.All<KitButton>().Single(button => button.Look == Look.Green).Node;
        Tap(enter);
        Assert.NotNull(Invitation());
        player.Game.Play(1);
        Tap(enter);
        Assert.Null(Invitation());

        FairInvitation? Invitation() => player.Ui.Open<FairInvitation>();

        void TapUpgrade(double pause)
        {
            if (player.Ui.OpenedWindows is [.., not (GameScreen or UIBuildingUpgradeWindow) and var offer])
                offer.Close();
            if (player.Open<UIBuildingUpgradeWindow>() is null)
                player.Get<UIBuildingWindowProvider>().Show<UIBuildingUpgradeWindow>(player.Business(0));
            Tap(player.Open<UIBuildingUpgradeWindow>()!.BuyButton);
            for (var end = player.Game.Runtime.Clock.UnscaledTime + pause; player.Game.Runtime.Clock.UnscaledTime < end && Invitation() is null;)
                player.Game.Play(.1);
        }

        void Tap(Node node)
        {
            hand.Press(Hand.PlaceOf(node.Rect));
            player.Game.Runtime.Step();
            hand.Release();
            player.Game.Runtime.Step();
        }
    }
}
