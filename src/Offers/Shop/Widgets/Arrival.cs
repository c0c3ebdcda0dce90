using System.Numerics;

namespace Offers;

/// <summary>Marks what hops when it comes into view.</summary>
sealed class Ware : Component;

/// <summary>Marks what swings.</summary>
sealed class Sign : Component;

/// <summary>Greets whoever scrolls to a department: its sign swings once, and its wares hop in order.</summary>
sealed class Arrival(ScrollView page, IShopSection section) : Component
{
    bool _isSeen, _isReported, _isReached;

    protected override void OnEnable() => _isSeen = _isReported = _isReached = false;

    protected override void OnUpdate()
    {
        // What is news has a badge on its button. The rest of the shelf may still be hidden.
        if (!_isReached && page.IsVisible(Rect) && Node.All<Badge>().All(badge => page.IsWhole(badge.Node.Parent!.Rect)))
        {
            _isReached = true;
            section.OnSeen();
        }
        if (_isSeen == page.IsVisible(Rect))
            return;
        _isSeen = !_isSeen;
        if (!_isSeen)
            return;
        var delay = .1;
        foreach (var sign in Node.All<Sign>())
            Swing(sign, delay);
        foreach (var ware in Node.All<Ware>())
            Hop(ware, delay += .06);
        if (_isReported)
            return;
        _isReported = true;
        foreach (var offer in Node.All<PurchaseButton>())
            offer.PingShopView();
    }

    static void Swing(Component sign, double delay)
    {
        sign.Transform.KillTweens();
        new Sequence(sign.Transform).Unscaled().Delay(delay)
            .Append(Tween.Between(0, 1, .9f, time =>
                sign.Transform.LocalRotation = Rotations.Euler(0, 0, 5 * MathF.Sin(time * MathF.Tau * 1.5f) * (1 - time))));
    }

    static void Hop(Component ware, double delay)
    {
        ware.Transform.KillTweens();
        new Sequence(ware.Transform).Unscaled().Delay(delay)
            .Append(ware.ScaleTo(new Vector3(1.06f, .9f, 1), .09f).From(Vector3.One).Ease(Ease.OutQuad))
            .Append(ware.ScaleTo(1, .45f).Ease(Ease.OutElastic));
    }
}
