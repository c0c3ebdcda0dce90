using System.Numerics;
using Engine;
using R3;

namespace Game;

/// <summary>The investor as one sees him: he waits by the road between the first lots, and waves until he is tapped.</summary>
public sealed class InvestorFigure(SInvestor investor, ICurrentLevel current, Linker level)
{
    const float Curb = 4.5f, BeyondLot = 1.5f, WaveInterval = 5;
    static readonly Vector3 OverHat = new(0, 2.6f, 0);

    Node _figure;

    public void OnAwake()
    {
        var site = current.Level.Sites[0];
        var z = site.Center.Z + Lot.Front + BeyondLot;
        _figure = new Node("investor") { People.Make(Sterling.Look) };
        _figure.Transform.SetPose(new(current.Level.Map.Road.X(z) - site.ToRoad * Curb, 0, z), Rotations.Yaw(180 - site.ToRoad * 25));
        var clickable = new MouseClickableObject(RaycastPriority.Investor);
        clickable.PointerUpped += investor.Tap;
        _figure.Add(new Node("tap") { clickable, new BoxCollider { Center = new(0, 1.2f, 0), Size = new(2.4f, 3, 2.4f) } });
        var pin = new Kit().Pin(Icon.Money);
        pin.Clicked += investor.Tap;
        var sign = WorldSign.Of(WorldObjectRenderType.CarPin, pin);
        sign.Place = _figure.Transform.Position + OverHat;
        _figure.Add(sign.Node);
        _figure.ActiveSelf = false;
        current.Level.Node.Add(_figure);
        level.Own(investor.State.CombineLatest(investor.IsHidden, (state, isHidden) => state != InvestorState.Away && !isHidden).Subscribe(Show));
        Wave().Detach();
    }

    void Show(bool isHere)
    {
        if (_figure.ActiveSelf == isHere)
            return;
        _figure.ActiveSelf = isHere;
        Fx.Play(current.Level.Node, Fx.Dust(new(1.6f, .4f, 1.6f), Color.Hex(0xF2DCB8)), _figure.Transform.Position);
    }

    async Task Wave()
    {
        while (true)
        {
            await Wait.Seconds(WaveInterval, level.Token);
            if (_figure.ActiveSelf)
                _figure.All<Animator>().First().SetTrigger("Waving");
        }
    }
}
