namespace Game.Tests;

public sealed class SettingsTests
{
    [Theory]
    [InlineData("", "", "TWILBRANKSFUDGY TWILBRANKSFUDGY twilbranksfudgy", 100, 0)]
    [InlineData("TWILBRANKSFUDGY;5;DEBT;-40", "", "TWILBRANKSFUDGY DEBT", 101, 0)]
    [InlineData("A;5;B", "", "A B", 0, 0)]
    [InlineData("A;5;B;many;C;7", "", "A B C", 5, 1)]
    [InlineData("A;5", "ME;A;20;ME;B;0;somebody;C;9", "A A A B B C", 26, 0)]
    [InlineData("", "ME;A;20;ME;A;30;ME;B;4", "A B", 20, 1)]
    public void A_promo_code_pays_once(string common, string personal, string typed, int gems, int errors)
    {
        using var player = new Newcomer();
        using var log = new ErrorLog();
        player.Serve((RemoteConfigNames.PromoCodeRewards, common), (RemoteConfigNames.PersonalPromos, personal.Replace("ME", $"{PrefsManager.UserId}")));
        Assert.Equal(errors, log.Errors.Count);
        var before = Gems(player);
        foreach (var code in typed.Split(' '))
        {
            player.Ui.ShowWindow<RedeemCodePopup>().Node.All<TextInput>().Single().Text = code;
            player.Game.Play(.1);
            player.Tap("REDEEM");
            // After a reload, a used code is still used, and gems that were flying have arrived.
            player.Reload();
        }
        Assert.Equal(gems, Gems(player) - before);
    }

    [Fact]
    public void A_code_is_found_once_and_waits_in_the_settings()
    {
        using var player = new Newcomer();
        var before = Gems(player);
        var codes = player.Get<PromoCodeController>();
        codes.TryReceivePromoCode("CACTUSNEEDSWATER", 0);
        Assert.Null(player.Open<PromoCodePopup>());
        codes.TryReceivePromoCode("CACTUSNEEDSWATER", 100);
        player.WaitFor<PromoCodePopup>();
        player.Close<PromoCodePopup>();
        codes.TryReceivePromoCode("CACTUSNEEDSWATER", 100);
        Assert.Null(player.Open<PromoCodePopup>());

        OpenTab(player, "INFO");
        player.Tap("ENTER");
        player.Tap("CLAIM");
        player.Game.Play(2);
        Assert.Equal(before + 30, Gems(player));
    }

    [Fact]
    public void Pages_and_support_are_reached_where_the_build_has_their_addresses()
    {
        using var player = new Newcomer();
        var host = player.Game.Runtime.Host;
        OpenTab(player, "SUPPORT");
        WriteAboutOtherThings(player);
        Assert.Empty(host.Opened);
        Assert.Contains($"Player ID: {PrefsManager.UserId}", host.Clipboard);

        player.Serve((RemoteConfigNames.ForumUrl, "https://forum.example"), (RemoteConfigNames.CompanyEmail, "help@highway.example"));
        var before = Gems(player);
        OpenTab(player, "INFO");
        player.Tap("OPEN");
        player.Tap("OPEN");
        player.Tap("SUPPORT");
        WriteAboutOtherThings(player);
        Assert.Equal(before + 25, Gems(player));
        Assert.Equal(["https://forum.example", "https://forum.example"], host.Opened.Take(2));
        Assert.StartsWith("mailto:help@highway.example?body=Paste%20your%20message%20here.%0A%0APlayer%20ID", host.Opened[2]);
    }

    static int Gems(Newcomer player) => player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;

    static void WriteAboutOtherThings(Newcomer player)
    {
        var subjects = player.Open<SettingsPopup>()!.Node.All<ScrollView>(includeInactive: false).Single();
        subjects.Offset = subjects.Range;
        player.Game.Play(.1);
        player.Tap("WRITE");
    }

    static void OpenTab(Newcomer player, string tab)
    {
        player.Tap(player.Ui.Canvas.Node.All<RoundButton>().Single(button => button.Icon == Icon.Gear));
        player.Tap(tab);
    }
}
