using System.Net;
using LiveOps;
using static LiveOps.ExternalPaymentStatus;

namespace Backend.Tests;

public sealed class TillTests : IDisposable
{
    readonly World _world = new();
    readonly TestGame _game = new();

    public void Dispose() => _world.Dispose();

    [Fact]
    public void A_payment_is_offered_to_the_machine_that_made_it_and_stays_what_it_was()
    {
        var linked = _world.Start(_world.Link(_game)).Payments;
        var (own, stranger) = (_world.Start(_game).Payments, _world.Start(new("stranger")).Payments);
        var request = new StartPaymentRequestDto(Guid.NewGuid(), "gems_100", 99, TestCard.Slow);
        Assert.Equal(Pending, _world.Wait(own.StartAsync(request))!.Status);
        Assert.Equal(new(request.PaymentId, "gems_100", Pending), _world.Wait(own.StartAsync(request with { ProductId = "more", Card = TestCard.Good })));
        Assert.Equal(Pending, _world.Wait(own.CompleteAsync(request.PaymentId))!.Status);

        _world.Play(minutes: 1);
        Assert.Equal(Unknown, _world.Wait(stranger.CompleteAsync(request.PaymentId))!.Status);
        Assert.Equal([1, 0, 0], new[] { own, linked, stranger }.Select(api => _world.Wait(api.GetRestorableAsync())!.Length));
        Assert.Equal(Completed, _world.Wait(own.CompleteAsync(request.PaymentId))!.Status);
        Assert.Empty(_world.Wait(own.GetRestorableAsync())!);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Who_logs_out_while_his_money_is_on_its_way_gets_the_goods_once(bool playsOnHere)
    {
        var linked = _world.Link(_game);
        var client = _world.Start(_game);
        var payment = new StartPaymentRequestDto(Guid.NewGuid(), "gems_100", 99, TestCard.Slow);
        _world.Wait(client.Payments.StartAsync(payment));
        Assert.True(_world.Wait(client.Login.LeaveAsync(_game.Progress)));

        // Both machines played the same game when he paid, so both know of the payment.
        var (first, second) = playsOnHere ? (_game, linked) : (linked, _game);
        Assert.Equal(Pending, _world.Wait(_world.Start(first).Payments.GetStatusAsync(payment.PaymentId))!.Status);
        _world.Play(minutes: 1);
        var (getter, other) = (_world.Start(first).Payments, _world.Start(second).Payments);
        Assert.Equal((1, 0), (_world.Wait(getter.GetRestorableAsync())!.Length, _world.Wait(other.GetRestorableAsync())!.Length));
        Assert.Equal(
            (Unknown, Completed), (_world.Wait(other.GetStatusAsync(payment.PaymentId))!.Status, _world.Wait(getter.CompleteAsync(payment.PaymentId))!.Status));
    }

    [Fact]
    public void One_address_pays_so_often_an_hour()
    {
        _world.Network = (request, next) => next(request with { Caller = IPAddress.Loopback });
        var till = _world.Start(_game).Payments;
        Assert.Equal(300, Enumerable.Range(0, 301).Count(_ => _world.Wait(till.StartAsync(new(Guid.NewGuid(), "gems_100", 99, TestCard.Good)))!.Status == Paid));
    }
}
