using LiveOps;
using static Game.RewardId;

namespace Offers.Tests;

public class StarterPackTests
{
    /// <summary>The player knows the shop, and has finished a level.</summary>
    static MemoryStore Save => Newcomer.SaveOn(1);

    [Fact]
    public void It_opens_once_on_the_fourth_day_and_the_next_one_after_a_day_without()
    {
        using var player = new Customer().Open(Save);
        for (var day = 2; day <= 3; day++)
            Assert.Null(ComeBack<ComboPackWindow>(player, 24));
        Assert.NotNull(ComeBack<ComboPackWindow>(player, 24));
        var button = player.Get<MUI>().GetWindow<GameScreen>().Node.All<RoundButton>().Single(button => button.Node.ActiveSelf && button.Node.Get<Group>() is { Alpha: 0 });
        player.Close<ComboPackWindow>();
        player.Game.Play(3);
        Assert.Equal(1, button.Node.Get<Group>()!.Alpha);
        Assert.Null(ComeBack<ComboPackWindow>(player, 6));
        Assert.True(player.Get<ComboPack>().IsOnSale);

        Assert.Null(ComeBack<ChestPackWindow>(player, 24));
        Assert.NotNull(ComeBack<ChestPackWindow>(player, 24));
        Assert.Equal((true, true), (player.Get<ComboPack>().Expired, player.Get<ChestPack>().IsOnSale));
    }

    [Fact]
    public void Its_window_comes_with_a_later_visit_if_the_first_had_no_room()
    {
        using var player = new Newcomer(Save);
        player.Serve(("store_is_open", false));
        Assert.Null(ComeBack<ComboPackWindow>(player, 96));
        player.Serve(("store_is_open", true));
        Assert.True(player.Get<ComboPack>().IsOnSale);
        Assert.NotNull(ComeBack<ComboPackWindow>(player, 2));
    }

    /// <summary>On fast levels, there is no room for its window. Its button stays for a second day then, with a clock.</summary>
    [Theory]
    [InlineData(20, 0)]
    [InlineData(30, 18)]
    public void The_player_has_a_day_from_his_first_look_at_it(double hours, double clock)
    {
        using var player = new Newcomer(Save);
        var pack = player.Get<ComboPack>();
        pack.Begin();
        player.Pass(TimeSpan.FromHours(hours));
        var before = pack.Countdown;
        player.Ui.ShowWindowByFade<ComboPackWindow>();
        player.WaitFor<ComboPackWindow>();
        Assert.Equal((clock, 24), (Math.Round(before.TotalHours), Math.Round(pack.Left.TotalHours)));
    }

    [Theory]
    [InlineData(null, 0, 0)]
    [InlineData(TestCard.Empty, 0, 0)]
    [InlineData(TestCard.Good, 400, 30)]
    [InlineData(TestCard.Slow, 400, 30)]
    public void What_is_on_the_tray_comes_once_and_with_it_the_change_for_a_first_purchase(TestCard? card, int gems, int hammers)
    {
        var (customer, save) = (new Customer(), Save);
        using (var player = customer.Open(save))
        {
            player.Get<ComboPack>().Begin();
            player.Ui.ShowWindowByFade<ComboPackWindow>();
            var (price, isTaught) = (player.WaitFor<ComboPackWindow>().Price, false);
            player.Get<QueuedEventsController>().AddEvent(new(Urgency.Lesson, async _ => isTaught = true) { IsReady = () => player.Get<Attention>().IsOnRoad });
            Customer.Buy(player, price, card);
            if (card == TestCard.Good)
            {
                player.OpenChests();
                player.Tap(player.WaitFor<PurchaseBonusPopup>().ClaimButton);
                // The next thing to come would cover it.
                Assert.False(isTaught, "A lesson has begun between two things that the player has bought.");
                player.Game.Play(3);
                Assert.Equal(gems, Customer.Get(player, CurrencyGem));
            }
        }
        // The payment is only confirmed long after the offer's end.
        using (var player = customer.Open(save))
        {
            player.Pass(TimeSpan.FromDays(2));
            player.Game.Play(5);
            player.Reload();
            Assert.Equal((gems, hammers, false), (Customer.Get(player, CurrencyGem), Customer.Get(player, CurrencyHammer), player.Get<ComboPack>().IsOnSale));
            Assert.Equal(gems > 0 ? 1 : 0, player.Get<PurchaseBonusService>().Given);
        }
    }

    [Fact]
    public void Killed_at_any_moment_the_game_gives_pack_and_change_once()
    {
        CrashingDisk save = new(), account = new();
        save.SetInt(PrefKeys.LevelNumber, 1);
        List<(CrashingDisk Save, CrashingDisk Account)> moments = [];
        using (var player = new Customer(account).Open(save))
        {
            player.Get<ComboPack>().Begin();
            // Each game's clock begins at the same time. This one goes back, so that the payment isn't in its future.
            player.Pass(TimeSpan.FromHours(-1));
            PrefsManager.ForceSave();
            save.Saved += Note;
            account.Saved += Note;
            player.Ui.ShowWindowByFade<ComboPackWindow>();
            Customer.Buy(player, player.WaitFor<ComboPackWindow>().Price);
            player.OpenChests();
            player.Tap(player.WaitFor<PurchaseBonusPopup>().ClaimButton);
            player.Game.Play(4);
            PrefsManager.ForceSave();
            save.Saved -= Note;
        }
        var isPaid = false;
        foreach (var moment in moments)
        {
            using var player = new Customer(moment.Account).Open(moment.Save);
            isPaid |= moment.Account.GetString("Receipts").Contains("_productId");
            Assert.Equal(isPaid ? (400, 30) : (0, 0), (Customer.Get(player, CurrencyGem), Customer.Get(player, CurrencyHammer)));
        }
        Assert.InRange(moments.Count, 4, 60);

        void Note() => moments.Add((new(save.States.LastOrDefault()), new(account.States.LastOrDefault())));
    }

    /// <summary>Each time, the mine has a few words for the player. They leave room for a window.</summary>
    static T? ComeBack<T>(Newcomer player, double hours) where T : Window
    {
        player.GoAway(hours);
        player.Get<QueuedEventsController>().AddEvent(new(Urgency.Reminder, _ => Task.CompletedTask));
        player.Game.Play(8);
        foreach (var popup in player.Ui.OpenedWindows.OfType<OfflineIncomePopup>().ToArray())
            popup.Close();
        player.Game.Play(3);
        return player.Open<T>();
    }
}
