using System.Numerics;
using static System.MathF;

namespace Events;

/// <summary>A card that hovers over the felt, and moves a little by itself.</summary>
sealed class PlayingCard : Component
{
    public static readonly Vector2 Size = new(376, 528);

    readonly Kit _kit = new();
    readonly Node _air = Node.Ui("air").Fill(), _face = Node.Ui("face").Fill();
    readonly Image _back, _glow;
    readonly int _number;

    internal PlayingCard(Kit kit, int number)
    {
        _number = number;
        _back = kit.Surface(CardSurfaces.Back).Fill();
        _glow = kit.Surface(Surfaces.Aura(0xFFF3A0, 60)).Fill(new(-16));
        _glow.Alpha = 0;
        Shade = kit.Surface(Surfaces.Halo(0x02180E)).Sized(470, 190).At(Corner.Center);
        Shade.Alpha = 0;
        Tap = kit.TapArea().Fill();
        Tap.Interactable = false;
        IsOpen = false;
    }

    /// <summary>The card's shadow on the felt. All shadows are below all cards.</summary>
    public Image Shade { get; }

    /// <summary>Picks the card while it lies face down. On an open card, a tap tells what it is.</summary>
    public Button Tap { get; }

    /// <summary>The light around the card.</summary>
    public IFadable Glow => _glow;

    /// <summary>How much the card moves by itself, from 0 to 1.</summary>
    public float Breath { get; set; }

    /// <summary>The card's place, counted from the left.</summary>
    public int Place { get; set; }

    public CardPrize Prize
    {
        get;
        set
        {
            field = value;
            var paper = _kit.Surface(CardSurfaces.Face(value.Look, value.IsBomb)).Fill();
            _face.Holding(value.Reward is { } reward ? paper.Telling(reward) : paper.Explaining(value.Line),
                _kit.Icon(value.Picture, 256).At(Corner.Center, 0, 40),
                _kit.Text(value.Text, Letters.Outlined(92, value.Look.Dark)).Sized(320, 110).At(Corner.Bottom, 0, 34));
        }
    } = CardPrize.Bomb;

    public bool IsOpen
    {
        get;
        set => (field, _face.ActiveSelf, _back.Node.ActiveSelf, Tap.Node.ActiveSelf) = (value, value, !value, !value);
    }

    /// <summary>Turns the card over.</summary>
    public Sequence Turn(bool open, float seconds = .34f) => new Sequence()
        .Append(_air.ScaleTo(new Vector3(0, 1.08f, 1), seconds * .45f).Ease(Ease.InSine))
        .Call(() => IsOpen = open)
        .Append(_air.ScaleTo(1, seconds * .55f).Ease(Ease.OutBackBy(1.4)));

    public Tween<float> BreatheTo(float breath, float seconds = .3f) => Tween.To(this, () => Breath, value => Breath = value, breath, seconds);

    // A card that is dealt during a dialogue is created after it, and has turned over by then.
    protected override void OnCreate() => Node.Add(_air.With(_glow, _back, _face), Tap.Node);

    protected override void OnUpdate()
    {
        var time = Clock.SwayTime() + _number * 1.9f;
        _air.Transform.LocalPosition = new(0, Breath * 13 * Sin(time * 1.7f), 0);
        _air.Transform.LocalRotation = Rotations.Euler(0, 0, Breath * 1.5f * Sin(time * 1.1f));
    }

    protected override void OnLateUpdate()
    {
        var size = Transform.LocalScale.Y;
        Shade.Rect.AnchoredPosition = Rect.AnchoredPosition - new Vector2(0, 290 * size);
        Shade.Transform.LocalScale = new(size);
        Shade.Alpha = .75f * Math.Clamp(size, 0, 1);
    }

    protected override void OnDisable() => Shade.Alpha = 0;
}

static partial class CardParts
{
    public static PlayingCard PlayingCard(this Kit kit, int number) => Make("card", new PlayingCard(kit, number), Events.PlayingCard.Size.X, Events.PlayingCard.Size.Y);
}
