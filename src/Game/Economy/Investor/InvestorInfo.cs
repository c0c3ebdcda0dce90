using System.Numerics;

namespace Game;

/// <summary>Somebody who stands by the road in front of a lot, and waves from time to time until the player taps him.</summary>
public sealed class InvestorInfo : Component
{
    const float WaveInterval = 5, Tiny = .2f;
    static readonly Vector3 OverHat = new(0, 2.6f, 0);

    Node _person;
    MAudio _audio;
    bool _isShown;

    /// <summary>The player has tapped the investor or the sign over his head.</summary>
    public event Action? Clicked;

    /// <summary>The sign with what the investor has brought. It can be tapped.</summary>
    public Button Pin { get; private init; }

    /// <summary>Everything over the investor's head.</summary>
    public WorldSign Sign { get; private init; }

    void Construct(MAudio audio) => _audio = audio;

    /// <summary>Creates an investor who isn't seen yet.</summary>
    public static InvestorInfo Create(Level level, Site site, PersonLook look, Sprite gift)
    {
        var pin = new Kit().Pin(gift).Stirring(new Bob(0, 6, MathF.PI));
        var investor = new InvestorInfo { _person = People.Make(look), Pin = pin, Sign = WorldSign.Of(WorldObjectRenderType.CarPin, pin) };
        var clickable = new MouseClickableObject(RaycastPriority.Investor);
        var node = new Node("investor")
        {
            investor, investor._person, investor.Sign.Node,
            new Node("tap") { clickable, new BoxCollider { Center = new(0, 1.2f, 0), Size = new(2.4f, 3, 2.4f) } },
        };
        var (place, turn) = level.Map.Anchors.Investor(site);
        node.Transform.SetPose(place, turn);
        investor.Sign.Place = node.Transform.Position + OverHat;
        clickable.PointerUpped += investor.Click;
        pin.Clicked += investor.Click;
        node.ActiveSelf = false;
        level.Node.Add(node);
        return investor;
    }

    /// <summary>Lets the investor appear or disappear in a cloud of dust. False when there is nothing to change.</summary>
    public bool Show(bool isShown)
    {
        if (_isShown == isShown)
            return false;
        Node.ActiveSelf = true;
        Sign.Node.ActiveSelf = _isShown = isShown;
        _person.Transform.KillTweens();
        if (isShown)
            _person.ScaleTo(1, .4f).From(new(Tiny)).Ease(Ease.OutBackBy(5)).Delay(.08);
        else
            _person.ScaleTo(Tiny, .27f).Ease(Ease.OutSine).Delay(.07).OnComplete(() => Node.ActiveSelf = false);
        Fx.Play(Node.Parent!, Fx.Dust(new(1.6f, .4f, 1.6f), Color.Hex(0xF2DCB8)), Transform.Position);
        return true;
    }

    protected override void OnEnable() => StartRoutine(Wave());

    /// <summary>The investor waves back, even when he has nothing to give at the moment.</summary>
    void Click()
    {
        _audio.PlaySound(AudioEvent.ClickUI);
        Greet();
        Clicked?.Invoke();
    }

    void Greet() => _person.All<Animator>().First().SetTrigger("Waving");

    IEnumerator<Until> Wave()
    {
        while (true)
        {
            yield return Until.Seconds(WaveInterval);
            Greet();
        }
    }
}
