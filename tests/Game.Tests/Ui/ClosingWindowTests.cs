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

    [Fact]
    public void A_tip_stays_behind_with_what_it_explains()
    {
        using var player = new Newcomer();
        var gear = player.Ui.GetWindow<GameScreen>().SettingsButton;
        player.Get<TipController>().ShowTip("missing_gems", gear.Rect);
        player.Game.Play(.5);
        Assert.NotEmpty(player.Tip);

        player.Tap(gear.Node);
        player.Game.Play(.1);
        Assert.Empty(player.Ui.Overlay.All<SpammedTip>(includeInactive: false));

        player.Game.Play(1);
        var settings = player.Open<SettingsPopup>()!;
        player.Get<TipController>().ShowTip("missing_gems", settings.Node.All<Button>().First().Rect);
        player.Game.Play(.5);
        Assert.NotEmpty(player.Tip);
        settings.CloseByFade();
        player.Game.Play(.1);
        Assert.Empty(player.Ui.Overlay.All<SpammedTip>(includeInactive: false));
    }

    [Fact]
    public void A_tip_can_be_read_by_who_taps_on()
    {
        using var player = new Newcomer();
        var gear = player.Ui.GetWindow<GameScreen>().SettingsButton;
        for (var tap = 0; tap < 5; tap++)
        {
            player.Get<TipController>().ShowTip($"You're ${tap} short", gear.Rect);
            player.Game.Play(.15);
        }
        var tip = player.Ui.Overlay.All<SpammedTip>(includeInactive: false).Single();
        Assert.Equal((1, "You're $4 short"), (tip.Node.Require<Group>().Alpha, tip.Node.All<Label>().Single().Text));
    }

    /// <summary>It may still fade out, lie behind a page, or show something else.</summary>
    [Fact]
    public void A_window_for_which_the_player_asks_opens_before_his_eyes()
    {
        using var player = new Newcomer();
        var chests = player.Get<ChestInfoPresenter>();
        foreach (var type in new[] { LootBoxType.common, LootBoxType.rare })
        {
            chests.ShowPopup(type);
            player.Game.Play(1);
            Assert.Equal(type, player.Open<ManagerChestInfoScreen>()!.Model.Chest.LootBoxData.LootBoxType);
        }

        player.Open<ManagerChestInfoScreen>()!.CloseByFade();
        chests.ShowPopup(LootBoxType.rare);
        player.Game.Play(1);
        Assert.NotNull(player.Open<ManagerChestInfoScreen>());

        player.Ui.GetWindow<LevelUpgradeScreen>().ContinueOpen();
        chests.ShowPopup(LootBoxType.rare);
        player.Game.Play(1);
        Assert.IsType<ManagerChestInfoScreen>(player.Ui.OpenedWindows[^1]);
    }
}
