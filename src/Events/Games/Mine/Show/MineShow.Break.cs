using System.Numerics;

namespace Events;

// How a block bursts, and becomes a room.
partial class MineShow
{
    /// <summary>Seconds in which a block swells before it bursts, and for which its reward is shown.</summary>
    const float Swell = .2f, Looked = 1.1f;

    public Task BreakAsync(Cell block, CancellationToken token = default)
    {
        Skip();
        return Act(Burst(new(), block), token);
    }

    public Task DrillAsync(Cell block, CancellationToken token = default)
    {
        Skip();
        var motion = Walk(new(), block).Call(() =>
        {
            Turn(block, drills: true);
            _stage.Canary.Worry();
        });
        for (var blow = 0; blow < 8; blow++)
        {
            var done = blow / 7f;
            motion.Call(() => Crack(block, done)).Interval(.13);
        }
        return Act(Burst(motion.Insert(motion.Duration - 1.04, Quake(.11f, 1.1f)), block), token);
    }

    Sequence Burst(Sequence motion, Cell block)
    {
        motion.Call(_stage.Canary.Worry);
        if (_stage.Block(block) is { } stone)
            motion.Append(stone.ScaleTo(1.12f, Swell).Ease(Ease.OutQuad));
        else
            motion.Interval(Swell);
        Node? prize = null;
        var place = Field.Middle(block);
        motion.Call(() =>
        {
            prize = Free(block);
            Scatter(block, place);
            HideCrack();
            _stage.Open(block);
            Opened?.Invoke(block);
            _stage.Miner.Move = MinerMoves.Cheer;
            Play(Effects.RockBreaks);
            if (prize is not null)
                Play(Effects.Find);
        }).Join(Quake(.07f, .35f));
        if (block == Field.Last)
            Present(motion, () => prize, new(0, Home, 6), 3);
        else if (Field[block].Prize is not null)
            Present(motion, () => prize, place + new Vector3(0, .05f, 3.2f), 1.5f);
        else
            motion.Interval(1);
        return motion.Call(() => _stage.Miner.Move = MinerMoves.Rest);
    }

    /// <summary>Takes the visible reward out of a block.</summary>
    Node? Free(Cell block)
    {
        var prize = block == Field.Last ? _stage.Lunch : _stage.Block(block)?.Find("prize");
        prize?.SetParent(_stage.Scene);
        return prize;
    }

    /// <summary>Moves the reward towards the player, turns it once, and lets it vanish.</summary>
    void Present(Sequence motion, Func<Node?> prize, Vector3 place, float growth)
    {
        Vector3 from = default, size = default;
        var start = Quaternion.Identity;
        var glory = new Glory(_stage.Light);
        var rays = new Node("glory") { glory };
        motion.Call(() =>
        {
            _stage.Scene.Add(rays);
            glory.Shine(place, growth * 1.3f);
        });
        motion.Append(Tween.Between(0, 1, .6f, share =>
        {
            glory.Power = share;
            if (prize() is not { } shown)
                return;
            if (size == default)
                (from, size, start) = (shown.Transform.LocalPosition, shown.Transform.LocalScale, shown.Transform.LocalRotation);
            shown.Transform.LocalPosition = Vector3.Lerp(from, place, share);
            shown.Transform.LocalScale = size * (1 + share * (growth - 1));
            // Pictures don't turn, since they have no back.
            shown.Transform.LocalRotation = start * Rotations.Yaw(shown.TryGet<SpriteRenderer>(out var _) ? 0 : 360 * share);
        }, Node).Ease(Ease.OutBack)).Call(() => Spray(_sparks, place + new Vector3(0, .4f, 0), 12)).Interval(Looked).Append(Tween.Between(1, 0, .2f, share =>
        {
            glory.Power = share;
            if (prize() is { } shown)
                shown.Transform.LocalScale = size * growth * Math.Max(share, .001f);
        }, Node).Ease(Ease.InBack)).Call(() =>
        {
            prize()?.Destroy();
            rays.Destroy();
        });
    }

    /// <summary>Throws broken stone around, and gold into the cart.</summary>
    void Scatter(Cell block, Vector3 place)
    {
        var kind = Field[block].Kind;
        Spray(_dust, place + new Vector3(0, 0, .5f), 26);
        Spray(_sparks, place + new Vector3(0, 0, .5f), 20);
        for (var i = 0; i < 11; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            Vector3 from = place + new Vector3(cos * .5f, sin * .5f, .3f), way = new(cos * 2.6f, 1 + sin * 1.6f, 2.2f + i % 3);
            _stage.Scene.Toss(Lump.Debris(kind, i), from, from + way + new Vector3(0, -6, 0), 1.2f, .75f + i % 4 * .08f, spin: 500);
        }
        var gold = kind == BlockKind.Gold ? 10 : 4;
        var cart = _stage.Cart;
        var heap = cart.Transform.LocalPosition + MineCart.Heap;
        for (var i = 0; i < gold; i++)
            _stage.Scene.Toss(Lump.Loose(i), place + new Vector3(MathF.Sin(i * 2.4f) * .5f, MathF.Cos(i * 2.4f) * .4f, .5f), heap, 1.6f, .7f, .18f + i * .07f, 360, cart.Jolt);
    }
}
