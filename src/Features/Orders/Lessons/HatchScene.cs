using System.Numerics;
using static Engine.Finish;

namespace Features;

/// <summary>The stage beside the first pump: a hatch that nobody has opened for forty years.</summary>
sealed class HatchScene : IDisposable
{
    const float X = .6f, Z = 8.2f, Leaf = .92f;

    static readonly Prop Frame = new("hatch", mesh =>
    {
        mesh.Box(new(0, -.04f, 0), new(2.3f, .12f, 2), 0x8A94A8, .04f).Box(new(0, .03f, 0), new(1.9f, .08f, 1.6f), Lamp(0x2A6A3A), .01f);
        for (var step = 0; step < 4; step++)
            mesh.Box(new(0, .1f, .55f - step * .36f), new(1.7f, .02f, .2f), Lamp(new Finish(Color.Hex(0x9CFF6A)).Shade(1 - step * .2f)), .005f);
    });

    static readonly Prop Door = new("hatch door", mesh =>
    {
        for (var board = 0; board < 4; board++)
            mesh.Box(new(Leaf / 2, .0f, -.6f + board * .4f), new(Leaf, .09f, .37f), new Finish(Color.Hex(0xA8683A)).Shade(.9f + board % 2 * .14f), .03f);
        foreach (var z in new[] { -.45f, .45f })
            mesh.Box(new(Leaf / 2, .08f, z), new(Leaf * .9f, .04f, .12f), Satin(0x4A5468), .01f);
        mesh.Ball(new(Leaf * .82f, .12f, 0), new(.07f, .05f, .07f), Satin(0xF0B03A));
    });

    readonly Node _stage = new("hatch scene"), _left = Door.Moving(), _right = Door.Moving(), _light = new("light"), _sparks = new("sparks") { Crackle() };
    readonly WorldSign _wish = WorldSign.Of(WorldObjectRenderType.CarPin, new Kit().Icon(OrderPapers.Crowbar, 130).Stirring(new Bob(0, 8, MathF.PI)).Node);
    readonly Site _site;
    readonly StationSounds _sounds;
    readonly Hero _hero = Hero.Make();

    public HatchScene(Node level, Site site, StationSounds sounds)
    {
        (_site, _sounds) = (site, sounds);
        level.Add(_stage);
        var hatch = Frame.Standing();
        hatch.Transform.LocalPosition = Middle;
        hatch.Add(_left, _right, _light);
        (_left.Transform.LocalPosition, _right.Transform.LocalPosition) = (new(-Leaf, .14f, 0), new(Leaf, .14f, 0));
        _light.Add(Fx.Glitter(new(1.6f, .4f, 1.3f)));
        _light.ActiveSelf = false;
        Target = new Node("target").Transform;
        _stage.Add(hatch, _hero.Node, Target.Node, _wish.Node, _sparks);
        _sparks.Transform.Position = Middle + Vector3.UnitY * .2f;
        Target.Position = Middle + new Vector3(0, 1.4f, 0);
        _wish.Place = Middle + new Vector3(0, 1.7f, 0);
        NeedsCrowbar = false;
        Open(0);
    }

    public Transform Target { get; }

    /// <summary>Where June's words appear.</summary>
    public Transform Speaker => _hero.DialoguePoint;

    /// <summary>A sign over the hatch says what it takes to open it. Until then, sparks fly out of it now and then.</summary>
    public bool NeedsCrowbar { set => _wish.Node.ActiveSelf = _sparks.ActiveSelf = value; }

    Vector3 Middle => _site.At(X, Z);
    Vector3 Shop => _site.At(-_site.ToRoad, -2.6f);
    Pose Beside => Pose.Facing(_site.At(X - 1.9f, Z + .7f), Middle);

    public async Task ShowSparks(CancellationToken token)
    {
        for (var i = 0; i < 3; i++)
        {
            Spark();
            await Wait.Seconds(.5, token);
        }
        await _hero.RunFromTo(Pose.Facing(Shop, Middle), Beside, token);
        _hero.Feel(Mood.Surprised);
    }

    public void ShowHero() => _hero.TeleportTo(Beside);

    /// <summary>June goes back into the shop.</summary>
    public async Task Leave(CancellationToken token)
    {
        await _hero.WalkTo(new(Shop, Pose.Facing(Middle, Shop).Rotation), token);
        await _hero.Vanish(token);
    }

    public async Task BreakOpen(CancellationToken token)
    {
        for (var blow = 0; blow < 3; blow++)
        {
            _hero.Act("Kick");
            await Wait.Seconds(.75, token);
            Fx.Play(_stage, Fx.Hit(), Middle + Vector3.UnitY * .3f);
            _sounds.Play(Effects.RockCracks, Middle);
            await Wait.Seconds(.45, token);
        }
        _hero.CharacterInfo.Rest();
        _sounds.Play(Effects.Door, Middle);
        Fx.Play(_stage, Fx.Dust(new(2, .3f, 1.8f), Color.Hex(0xB8A888)), Middle);
        _light.ActiveSelf = true;
        await Tween.Between(0, 1, .7f, Open, _stage).Ease(Ease.OutBounce).Wait(token);
        ShowOpen();
        await Wait.Seconds(.4, token);
    }

    public void ShowOpen()
    {
        _light.ActiveSelf = true;
        Open(1);
        _hero.CharacterInfo.Rest();
        _hero.Feel(Mood.Surprised);
    }

    public void Dispose()
    {
        if (_stage.Exists())
            _stage.Destroy();
    }

    /// <summary>The leaves turn about their outer edges.</summary>
    void Open(float share)
    {
        _left.Transform.LocalRotation = Rotations.Euler(0, 0, share * 125);
        _right.Transform.LocalRotation = Rotations.Yaw(180) * Rotations.Euler(0, 0, share * 125);
    }

    void Spark()
    {
        Fx.Play(_stage, Sparks(), Middle + Vector3.UnitY * .2f);
        _sounds.Play(Effects.Switch, Middle);
    }

    /// <summary>Blue, and up into the air: yellow ones can't be seen before the planks.</summary>
    static ParticleSystem Sparks() => new()
    {
        Sprite = Surfaces.Sparkle(0x28B4FF), Duration = .1f, Bursts = [new(0, 12)], Lifetime = (.35f, .7f), StartSpeed = (2.5f, 5.5f), StartSize = (.4f, 1.1f),
        SizeOverLife = Fx.Shrink, Spin = (-200, 200), Gravity = new(0, -9, 0), Shape = new(EmitterKind.Cone) { Radius = .8f, Angle = 60 },
    };

    /// <summary>The same sparks again and again, at uneven intervals.</summary>
    static ParticleSystem Crackle()
    {
        var sparks = Sparks();
        (sparks.Loop, sparks.Duration, sparks.Bursts) = (true, 8, [new(3, 12), new(3.4f, 12), new(6.1f, 12)]);
        return sparks;
    }
}
