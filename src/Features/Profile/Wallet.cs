using System.Numerics;

namespace Features;

/// <summary>
/// An open wallet that fills the screen. Its halves lie one above the other, or side by side in a wide window; what is in them grows
/// with the room.
/// </summary>
sealed class Wallet : WindowFrame
{
    /// <summary>The width that contents are made for, and the height of the upper half.</summary>
    public const float Width = 1320, UpperHeight = 1085;

    /// <summary>Half a card, and how much of it stays in a pocket.</summary>
    const float CardHalf = 390, InPocket = 44;

    readonly (Image Leather, Node Content) _upper, _lower;
    readonly Group _whole;
    readonly Node _card;
    readonly Image _pocket = new Kit().Surface();
    float _lowerHeight = float.MaxValue;

    /// <param name="card">Slides out of the upper half.</param>
    public Wallet(Group whole, Node card, (Image Leather, Node Content) upper, (Image, Node) lower)
    {
        (_whole, _card, _upper, _lower) = (whole, card, upper, lower);
        upper.Content.Add(_pocket);
    }

    /// <summary>Contents that are lower than their half of the wallet stand in its middle.</summary>
    public float LowerHeight
    {
        set
        {
            _lowerHeight = value;
            OnRectSizeChanged();
        }
    }

    /// <summary>The halves lie side by side.</summary>
    public bool IsWide => Rect.Width > 1.9f * Width;

    public uint Color
    {
        get;
        set
        {
            field = value;
            OnRectSizeChanged();
        }
    } = Leather.Brown;

    internal override void Rest()
    {
        Runtime.Current.Tweens.Kill(this);
        (_whole.Alpha, _whole.Transform.LocalScale, _card.Rect.AnchoredPosition) = (1, Vector3.One, CardRest);
    }

    /// <summary>The wallet lands before the player, and the card slips a little out of its pocket.</summary>
    internal override Tween Open()
    {
        Rest();
        return new Sequence(this).Unscaled()
            .Join(_whole.FadeTo(1, .14f).From(0))
            .Join(_whole.Node.ScaleTo(1, .3f).From(new Vector3(1.14f)).Ease(Ease.OutCubic))
            .Insert(.16f, _card.SlideYTo(CardRest.Y, .45f).From(CardRest.Y - 90).Ease(Ease.OutBack));
    }

    internal override Tween Close()
    {
        Rest();
        return _whole.FadeTo(0, .16f).Unscaled();
    }

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        var (width, height) = (Rect.Width, Rect.Height);
        _pocket.Node.ActiveSelf = IsWide;
        if (IsWide)
        {
            Lay(_upper, new(0, 0, width / 2, 0), Corner.Right, float.MaxValue);
            Lay(_lower, new(width / 2, 0, 0, 0), Corner.Left, _lowerHeight);
            var depth = _upper.Content.Rect.Height / 2 + CardRest.Y - CardHalf + InPocket - 60;
            _pocket.Sized(Width - 96, depth).At(Corner.Bottom, 0, 60);
            _pocket.Sprite = Leather.Pocket(Color, _pocket.Rect.Size);
        }
        else
        {
            Lay(_upper, new(0, 0, 0, height - UpperHeight), Corner.Bottom, float.MaxValue);
            Lay(_lower, new(0, UpperHeight, 0, 0), Corner.Top, float.MaxValue);
        }
    }

    /// <summary>Where the card lies: a little above the middle, so that the title has its room.</summary>
    static Vector2 CardRest => new(0, -38);

    void Lay((Image Leather, Node Content) half, Edges place, Vector2 fold, float needed)
    {
        half.Leather.Fill(place);
        var size = half.Leather.Rect.Size;
        half.Leather.Sprite = Leather.Half(Color, size, fold);
        var scale = IsWide ? size.X / Width : 1;
        half.Content.Sized(Width, Math.Min(needed, size.Y / scale)).At(Corner.Center);
        half.Content.Transform.LocalScale = new(scale);
    }
}
