using System.Numerics;

namespace Game;

/// <summary>A shelf of the vending machine, with one upgrade in its coil.</summary>
sealed class Shelf(Tones light, Image back, Image ware) : Component
{
    public const float Height = 240;

    public KitButton Button { get; init; }
    public Label About { get; init; }

    /// <summary>Whether the player can buy the upgrade.</summary>
    public bool IsLit { set => back.Sprite = Surfaces.MachineShelf(light, value); }

    /// <summary>
    /// The thing drops past the other shelves into the flap. Those below move up at once, so that the thumb can stay where it is for the next one.
    /// </summary>
    public void Sell(Node before, Vector3 flap)
    {
        Button.Interactable = false;
        var (room, thing, from) = (Node.GetOrAdd<LayoutItem>(), ware.Node, ware.Transform.Position);
        before.Add(thing);
        thing.Transform.Position = from;
        new Sequence(thing).Unscaled()
            .Join(thing.MoveTo(flap, .42f).Ease(Ease.InQuad)).Join(thing.RotateLocalTo(Rotations.Euler(0, 0, 50), .42f))
            .OnComplete(thing.Destroy);
        new Sequence(Node).Unscaled()
            .Join(this.ScaleTo(new Vector3(1, 0, 1), .2f).Ease(Ease.InSine))
            .Join(Tween.Between(Height, 0, .24f, height => room.Height = height))
            .OnComplete(Node.Destroy);
    }
}

partial class Kit
{
    internal Shelf Shelf(Tones light, Node thing, string name, KitButton price, Label about)
    {
        var outline = Inking.Shaded(light.Bottom, .42f);
        var (back, ware) = (Surface().Fill(), Surface().Sized(200, 196).At(Corner.BottomLeft, 26, 28));
        about.Style = Letters.Outlined(36, outline) with { Font = Font.Bold, Align = TextAlign.Left, Wrap = true, LineHeight = .95f };
        ware.Alpha = 0;
        var shelf = Make(name, new Shelf(light, back, ware) { Button = price.Sized(290, 136).At(Corner.Right, -14, 12), About = about });
        shelf.Node.Add(new LayoutItem { Height = Game.Shelf.Height, Stretch = true });
        return shelf.With(back, Icon(Surfaces.Coil(isFront: false)).Sized(220, 190).At(Corner.BottomLeft, 14, 34), ware.With(thing),
            Icon(Surfaces.Coil(isFront: true)).Sized(220, 190).At(Corner.BottomLeft, 14, 30),
            Text(name, Letters.Outlined(52, outline) with { Align = TextAlign.Left }).Sized(520, 64).At(Corner.TopLeft, 262, -36),
            about.Sized(510, 80).At(Corner.TopLeft, 262, -100), price);
    }
}
