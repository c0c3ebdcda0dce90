namespace Game;

/// <summary>The glowing ground on which the player gets something: beams that turn, and confetti.</summary>
public sealed class RewardStage : Component
{
    const float TurnTime = 90;

    internal Node Beams { get; init; }
    internal ParticleSystem Confetti { get; init; }
    internal Image Ground { get; init; }
    internal Image NewGround { get; init; }

    /// <summary>Its light has the colour of what is shown.</summary>
    public RarityLook Look { set => Ground.Sprite = Surfaces.Stage(value); }

    /// <summary>Changes its <see cref="Look"/> softly.</summary>
    public Tween GlowLike(RarityLook rarity, float duration) => NewGround.FadeTo(1, duration).FromAtStart(0).Ease(Ease.Linear)
        .OnStart(() => NewGround.Sprite = Surfaces.Stage(rarity))
        .OnComplete(() => (Look, NewGround.Alpha) = (rarity, 0));

    protected override void OnRectSizeChanged() =>
        (Confetti.Shape, Confetti.Rate) = (new(EmitterKind.Box) { Scale = new(Rect.Width, 10, 1) }, Rect.Width / 150);

    protected override void OnEnable()
    {
        OnRectSizeChanged();
        // The confetti is to look as if it had been falling for a while. That can be simulated only once it has started.
        Tween.After(0, () => Confetti.Simulate(8)).For(this).Unscaled();
        Tween.Between(0, 360, TurnTime, degrees => Beams.Transform.LocalRotation = Rotations.Euler(0, 0, degrees), this).Ease(Ease.Linear).Forever().Unscaled();
    }

    protected override void OnDisable() => Runtime.Current.Tweens.Kill(this);
}

partial class Kit
{
    public RewardStage RewardStage()
    {
        var beams = Picture(Surfaces.Rays(0xFFFFFF, 1100, 18), 3600, 3600).At(Corner.Center, 0, 60);
        beams.Alpha = .2f;
        var confetti = Make("confetti", Confetti()).At(Corner.Top, 0, 60);
        var (ground, newGround) = (Ground(), Ground());
        newGround.Alpha = 0;
        return Make("stage", new RewardStage { Beams = beams, Confetti = confetti, Ground = ground, NewGround = newGround })
            .Fill().With(ground, newGround, beams, confetti);

        static Image Ground() => Picture(Surfaces.Stage(RarityLook.Legendary), 100, 100).Fill();
    }

    /// <summary>Breathes at the foot of a stage that waits for a tap.</summary>
    public Label TapHint()
    {
        var hint = Text("tap_to_continue", Letters.OnStage(64)).Sized(1100, 90).At(Corner.Bottom, 0, 90);
        hint.Node.Add(new Pulse(hint, .75f, 1.3f));
        return hint;
    }

    /// <summary>Falls gently from above the screen.</summary>
    static ParticleSystem Confetti() => new()
    {
        Sprite = Surfaces.Scrap(), Loop = true, Duration = 5, Lifetime = (7, 10), StartSpeed = (0, 20), StartSize = (22, 34), StartHeight = (12, 20),
        Palette = Ambience.PartyColors, StartAngle = (0, 360), Spin = (-160, 160), Gravity = new(0, -90, 0), Drag = .35f,
    };
}
