using System.Numerics;

namespace Stories;

/// <summary>The face and the words of somebody who comments on the board: June at first, then whoever was tapped.</summary>
sealed class Speaker(Image face, Label words, Label next, Node lens) : Component
{
    internal const float Inside = 52;

    Portraits _portraits;

    void Construct(Portraits portraits) => _portraits = portraits;

    /// <summary>Says where the next clue will be found. Empty: there is none left.</summary>
    public string Next
    {
        set
        {
            next.Text = value;
            lens.ActiveSelf = value.Length > 0;
            words.Fill(new(Inside, 20, 26, value.Length > 0 ? 84 : 24));
        }
    }

    /// <param name="line">The key of the line.</param>
    public void Say(PersonLook who, string line, params object[] values)
    {
        face.Sprite = _portraits.Of(who);
        words.SetText(line, values);
        face.Transform.KillTweens();
        _ = face.ScaleTo(1, .5f).From(new Vector3(.86f)).Ease(Ease.OutElastic).Unscaled().Link(face.Node);
    }
}

static class SpeakerParts
{
    public const float Height = 236;

    public static Speaker Speaker(this Kit kit, float width)
    {
        const float ring = 9, inside = Stories.Speaker.Inside;
        var face = Picture(Surfaces.Halo(0xFFFFFF), Height * 1.08f, Height * 1.08f).At(Corner.Bottom, 0, -10);
        face.Rect.Pivot = Corner.Bottom;
        var window = Make("window", new Mask { Shape = Surfaces.RoundWindow }).Fill(new(ring)).With(face);
        var (words, next) = (kit.Text("", Letters.Paragraph(50) with { Align = TextAlign.Left, SmallestSize = 30 }), kit.Value("", Letters.Caption(41) with { Align = TextAlign.Left }));
        var lens = kit.Icon(Icon.Search, 64).At(Corner.BottomLeft, inside - 8, 24);
        var bubble = kit.Surface(Surfaces.Bubble(48)).Sized(width - Height + 4, 206).At(Corner.Right)
            .With(words, lens, next.Sized(width - Height - inside - 100, 60).At(Corner.BottomLeft, inside + 66, 26));
        return Make("speaker", new Speaker(face, words, next, lens.Node), width, Height)
            .With(bubble, Picture(Surfaces.Disc(Tones.Sky, Height, ring), Height, Height).At(Corner.Left).With(window));
    }
}
