using System.Numerics;

namespace Stories;

/// <summary>A clue's place on the model: a number, a question mark if it comes next, or its photograph. The latest is the largest.</summary>
sealed class MapPoint(Node photo, Image disc, Label number, Node glow, Node done, GemTag gems) : Component
{
    const float Latest = 1.34f;

    static readonly Sprite Coming = Surfaces.Disc(new(0x93A0C0, 0x5F6D92), 92, 7), Next = Surfaces.Disc(new(0xFFD84A, 0xFF9416), 92, 7);

    int _pay;

    public Button Button { get; init; }

    /// <param name="found">Clues that the player has.</param>
    public void Show(int step, int found, int gemsLeft)
    {
        var (isFound, isNext) = (step < found, step == found);
        (photo.ActiveSelf, disc.Node.ActiveSelf, glow.ActiveSelf) = (isFound, !isFound, isNext);
        (disc.Sprite, number.Text) = (isNext ? Next : Coming, isNext ? "?" : $"{step + 1}");
        done.ActiveSelf = isFound && gemsLeft == 0;
        gems.Amount = _pay = isFound ? gemsLeft : 0;
        Button.Rect.Width = MapParts.TapWidth + (_pay > 0 ? MapParts.TagWidth : 0);
        var scale = step == found - 1 ? Latest : 1;
        photo.Transform.LocalScale = new(scale);
        Button.Rect.Height = MapParts.Foot + MapParts.PhotoHeight * scale;
    }

    /// <summary>The photograph pops up, and then what it pays.</summary>
    public Tween Enter()
    {
        gems.Amount = 0;
        return photo.ScaleTo(photo.Transform.LocalScale, .32f).From(Vector3.Zero).Ease(Ease.OutBack).Unscaled().OnComplete(() => gems.Amount = _pay);
    }

    public void Stir() => _ = this.PunchRotation(new(0, 0, 8), .5f, 4).Unscaled().Link(Node);
}

static class MapParts
{
    /// <summary>What can be tapped of a photograph, and what its gems add to that. Where there are none, the next photograph may be.</summary>
    public const float TapWidth = 150, TagWidth = 138;

    /// <summary>How far the pin's tip can be missed, and how high the photograph stands above it.</summary>
    public const float Foot = 50, PhotoHeight = 199;

    /// <summary>The tip of the pin is at the point's own position.</summary>
    public static MapPoint MapPoint(this Kit kit, Clue clue)
    {
        const float width = 142;
        var (done, gems) = (kit.Icon(Icon.Done, 52).At(Corner.TopRight, Corner.Center, -4, -4), kit.GemTag().At(Corner.BottomLeft, Corner.Left, 137, 200));
        var photo = Picture(MapPapers.PhotoPin, width, PhotoHeight)
            .With(kit.Surface(Surfaces.Card(clue.Ground, 0xD8CCB8, 7)).Sized(122, 122).At(Corner.Top, 0, -10)
                .With(kit.Photo(clue.Thing, 116).At(Corner.Center)), done);
        photo.At(Corner.Center, Corner.Bottom);
        gems.Rect.LocalScale = new(.86f);
        var number = kit.Value("", Letters.Outlined(50, 0x33406A)).Fill(new(4, 0, 4, 2));
        var (disc, glow, tap) = (kit.Surface().Sized(92, 92).At(Corner.Center).With(number),
            kit.Surface(Surfaces.Aura(0xFFF3A0, 50)).Sized(100, 100).At(Corner.Center), kit.TapArea().Sized(TapWidth, Foot + PhotoHeight).At(Corner.Center, Corner.BottomLeft, -TapWidth / 2, -Foot).With(gems));
        return Make(clue.Name, new MapPoint(photo.Node, disc, number, glow.Node, done.Node, gems) { Button = tap }, 10, 10).With(glow, disc, photo, tap);
    }
}
