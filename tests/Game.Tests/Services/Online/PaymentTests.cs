using LiveOps;
using static Game.Tests.OwnBackend;

namespace Game.Tests;

/// <summary>Purchases of a game that has a backend.</summary>
public sealed class PaymentTests : IDisposable
{
    const string Payments = "IExternalPaymentService";

    readonly OwnBackend _backend = new();

    public void Dispose() => _backend.Dispose();

    [Theory]
    [InlineData(TestCard.Good, false, PurchaseResult.Bought, 1)]
    [InlineData(TestCard.Slow, false, PurchaseResult.Pending, 1)]
    [InlineData(TestCard.Empty, false, PurchaseResult.Refused, 0)]
    [InlineData(TestCard.Good, true, PurchaseResult.Pending, 1)]
    [InlineData(TestCard.Empty, true, PurchaseResult.Pending, 0)]
    public void Goods_follow_a_payment_at_the_backend_also_when_its_answers_are_lost(TestCard card, bool areAnswersLost, PurchaseResult result, int sold)
    {
        using var player = Open(_backend);
        var gems = Gems(player);
        _backend.LosesAnswer = path => areAnswersLost && path.Contains(Payments);
        Assert.Equal(result, Buy(player, card));
        Assert.Equal(result == PurchaseResult.Pending, player.Get<MIAPManager>().IsPurchaseInProgress(TestShop.Gems100));

        _backend.LosesAnswer = null;
        Play(player.Game, 90);
        Assert.Equal((sold, sold, sold), ((Gems(player) - gems) / TestShop.InProduct, Completed(_backend), _backend.Read("SELECT id FROM purchase").Count));
        Assert.False(player.Get<MIAPManager>().IsPurchaseInProgress(TestShop.Gems100));
    }

    [Fact]
    public void Nobody_is_asked_for_his_card_while_the_backend_is_away()
    {
        using var player = Open(_backend);
        _backend.IsAway = true;
        Assert.Equal(PurchaseResult.Unavailable, Buy(player, TestCard.Good));
    }

    /// <summary>The backend goes back to the same moment as the game. In one case, it goes back to before it heard that the goods were given.</summary>
    [Fact]
    public void Killed_at_any_moment_the_game_grants_a_payment_at_the_backend_once()
    {
        var save = new CrashingDisk();
        List<(IReadOnlyDictionary<string, object> Save, OwnBackend Backend)> moments = [];
        int gems;
        using (var player = Open(_backend, save))
        {
            gems = Gems(player);
            PrefsManager.ForceSave();
            save.Saved += Note;
            OwnBackend? forgetful = null;
            _backend.LosesAnswer = path =>
            {
                if (!path.Contains(Payments))
                    return false;
                forgetful ??= _backend.CopyFiles();
                Note();

                // Saves at this very moment, too.
                save.Save();
                return false;
            };
            Buy(player, TestCard.Good);
            Play(player.Game, 10);
            PrefsManager.ForceSave();
            save.Saved -= Note;
            moments.Add((save.States[^1], forgetful!));
        }

        foreach (var moment in moments)
        {
            using var backend = moment.Backend;
            var paid = backend.Read("SELECT id FROM payment").Count;
            using var player = Open(backend, new CrashingDisk(moment.Save));
            Play(player.Game, 20);
            Assert.Equal((gems + paid * TestShop.InProduct, paid, paid), (Gems(player), Completed(backend), backend.Read("SELECT id FROM purchase").Count));
        }
        Assert.InRange(moments.Count, 6, 30);

        void Note() => moments.Add((save.States[^1], _backend.CopyFiles()));
    }

    [Fact]
    public void A_purchase_at_the_store_counts_for_the_segments_though_the_backend_comes_only_after_a_restart()
    {
        _backend.IsAway = true;
        using var player = _backend.Open();
        Assert.Equal(PurchaseResult.Bought, Buy(player, TestCard.Good));
        _backend.IsAway = false;
        player.Game.Restart();
        player.Game.EnterLevel();
        var client = WaitForClient(player.Game);
        Play(player.Game, 10);
        Assert.Equal((1, "0.99"), (client.Segmentation.PaymentCount, _backend.Read("SELECT round(cost, 2) FROM purchase").Single()));
    }

    static Newcomer Open(OwnBackend backend, IKeyValueStore? save = null)
    {
        // Leaves out the extra gems for a first purchase.
        (save ??= new MemoryStore()).SetInt("PurchaseBonusesGiven", 2);
        var player = backend.Open(save, new RemoteServer { Values = { [RemoteConfigNames.ExternalPayments] = true } });
        PlayUntil(player.Game, () => player.Get<ExternalPaymentService>().CanStart);
        return player;
    }

    static PurchaseResult Buy(Newcomer player, TestCard card)
    {
        var purchase = player.Get<MIAPManager>().BuyProductAsync(TestShop.Gems100);
        player.Game.Play(.5);
        if (!purchase.IsCompleted)
            TestShop.Answer(card);
        PlayUntil(player.Game, () => purchase.IsCompleted);
        return purchase.Result;
    }

    static int Gems(Newcomer player) => player.Get<GameStats>().Get(RewardId.CurrencyGem).CurrentAmount;

    static int Completed(OwnBackend backend) => backend.Read("SELECT id FROM payment WHERE is_completed").Count;
}
