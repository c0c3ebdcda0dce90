using System.Numerics;
using LiveOps;

namespace Offers;

/// <summary>The piggy bank itself. Its heap grows with its gems, and when it can be bought it can't sit still.</summary>
public sealed class PiggyBankIcon(MeshRenderer bank, Node heap, Node body, Node lights) : Component
{
    static readonly Vector3 Squashed = new(1.1f, .9f, 1);

    Tween? _impatience;

    public void UpdateView(PiggyStateDetail piggy)
    {
        bank.Mesh = PiggySkin.Of(piggy.Bundle).Mesh;
        heap.ActiveSelf = piggy.Gems > 0;
        heap.Transform.LocalScale = new(.55f + .55f * piggy.Payout / piggy.Bundle.MaxGems);
        lights.ActiveSelf = piggy.CanBuy;
        if (!piggy.CanBuy)
        {
            _impatience?.Kill();
            body.Transform.LocalScale = Vector3.One;
        }
        else if (_impatience is not { IsActive: true })
            _impatience = new Sequence().Unscaled().Link(Node)
                .Append(body.ScaleTo(Squashed, .3f).From(Vector3.One).Ease(Ease.OutSine))
                .Append(body.ScaleTo(1, 2).Ease(Ease.OutElastic))
                .Interval(1).Forever();
    }

    /// <summary>The piggy bank hops when a gem has landed in it.</summary>
    public void DoBankAnimation()
    {
        Transform.KillTweens();
        this.ScaleTo(1, .7f).From(Squashed).Ease(Ease.OutElastic).Unscaled();
    }
}

static partial class PiggyParts
{
    public static PiggyBankIcon PiggyBank(this Kit kit, float size)
    {
        var bank = new MeshRenderer();
        var heap = new Node("gems") { new MeshRenderer { Mesh = PiggyModel.Heap } };
        heap.Transform.LocalPosition = PiggyModel.Trunk;
        var view = Make("pig", new ModelView(new("piggy bank") { bank, heap })
        {
            Yaw = -34, Pitch = 15, Middle = new(0, 2.05f, .3f), Width = 6.7f, Lighting = ChestModel.Light,
        }, size, size);
        var lights = kit.Effect(Ambience.Twinkles(new(size * .9f)));
        return Make("piggy bank", new PiggyBankIcon(bank, heap, view, lights), size, size).With(view, lights);
    }
}
