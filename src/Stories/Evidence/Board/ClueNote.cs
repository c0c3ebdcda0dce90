using System.Numerics;

namespace Stories;

/// <summary>A clue's place on the board: empty, or a photograph with what it still pays.</summary>
sealed class ClueNote(Node gap, Node print, Image pin, Image rope, Node done, GemTag gems) : Component
{
    public Button Button { get; init; }

    /// <summary>The rope from the note's pin to the person whom the clue is about.</summary>
    public Image Rope => rope;

    /// <summary>Shows the note as it is now, without any movement.</summary>
    /// <param name="gemsLeft">Gems that the player can take for the clue.</param>
    public void Show(bool isFound, int gemsLeft)
    {
        (gap.ActiveSelf, print.ActiveSelf, rope.Fill) = (!isFound, isFound, isFound ? 1 : 0);
        print.Transform.LocalScale = Vector3.One;
        pin.Found(isFound);
        ShowPay(isFound, gemsLeft);
    }

    /// <summary>The photograph drops onto the board, its pin turns green, and its rope shoots over to the person whom it is about.</summary>
    public async Task Reveal(int gemsLeft, MAudio audio, CancellationToken token)
    {
        print.ActiveSelf = true;
        print.Transform.LocalScale = new(1.7f);
        audio.Play(Effects.Card);
        await print.ScaleTo(1, .28f).Ease(Ease.InCubic).Unscaled().Wait(token);
        gap.ActiveSelf = false;
        pin.Found(true);
        _ = pin.PunchScale(.4f, .35f, 3).Unscaled().Link(Node);
        audio.Play(Effects.Tick);
        await Tween.Between(0, 1, .3f, share => rope.Fill = share, rope).Ease(Ease.InCubic).Unscaled().Wait(token);
        ShowPay(isFound: true, gemsLeft);
    }

    /// <summary>The note trembles, as it was touched.</summary>
    public void Stir()
    {
        print.Transform.KillTweens();
        _ = print.ScaleTo(1, .6f).From(new Vector3(.94f)).Ease(Ease.OutElastic).Unscaled().Link(Node);
    }

    void ShowPay(bool isFound, int gemsLeft)
    {
        done.ActiveSelf = isFound && gemsLeft == 0;
        gems.Amount = isFound ? gemsLeft : 0;
    }
}

/// <summary>Shows how many gems wait for the player.</summary>
sealed class GemTag(Label label) : Component
{
    public int Amount
    {
        set
        {
            label.Text = $"{value}";
            Node.ActiveSelf = value > 0;
        }
    }
}

static partial class BoardParts
{
    /// <summary>The course of a rope: how far it goes, to the left if negative, and how much lower it ends.</summary>
    public readonly record struct RopeWay(float Width, float Drop)
    {
        public Sprite Draw(float width) => Papers.Rope(width, Width > 0 ? Drop : -Drop, endsLeft: Width < 0);
    }

    /// <summary>Draws the rope anew when it gets longer, so that it never looks stretched.</summary>
    sealed class LongRope(Image rope, RopeWay way) : Component
    {
        float _drawn = Math.Abs(way.Width);

        protected override void OnRectSizeChanged()
        {
            if (Math.Abs(Rect.Width / _drawn - 1) > .1f)
                rope.Sprite = way.Draw(_drawn = Rect.Width);
        }
    }

    /// <param name="turn">How crooked the note hangs, in degrees.</param>
    public static ClueNote ClueNote(this Kit kit, Clue clue, int number, float turn, RopeWay way)
    {
        const float width = Papers.NoteWidth, height = Papers.NoteHeight, pinSize = 82;
        var shade = kit.Surface(Papers.Shade).Sized(width, height).At(Corner.Center);
        shade.Node.Add(new LampShade());
        var print = Node.Ui("print").Fill().With(shade, kit.Photograph(clue, width, height, 62).Fill());
        var (gap, hung) = (kit.Surface(Papers.Gap).Fill().Node, Node.Ui("hung").Fill());
        hung.Rect.LocalRotation = Rotations.Euler(0, 0, -turn);
        var rope = Picture(way.Draw(Math.Abs(way.Width)), Math.Abs(way.Width), Math.Abs(way.Drop) + 90);
        rope.Node.Add(new LongRope(rope, way));
        rope.FillFrom = way.Width > 0 ? FillFrom.Left : FillFrom.Right;
        rope.At(Corner.Top, way.Width > 0 ? Corner.TopLeft : Corner.TopRight, 0, Math.Max(0, -way.Drop) - 8);
        var pin = kit.NumberPin(number, pinSize).At(Corner.Top, Corner.Center, 0, -8);
        var done = kit.Icon(Icon.Done, 80).At(way.Width > 0 ? Corner.TopLeft : Corner.TopRight, Corner.Center, way.Width > 0 ? 4 : -4, -40);
        // The gems cover neither the rope nor the caption. They can be tapped, too, and the light of the lesson takes them in.
        const float beside = 48, above = 40;
        var gems = kit.GemTag().At(Corner.Center);
        var pay = Node.Ui("pay").Sized(0, 0).At(way.Width > 0 ? Corner.TopLeft : Corner.TopRight, Corner.Center, way.Width > 0 ? beside + 17 : -beside - 17, -above - 4).With(gems);
        pay.Transform.LocalScale = new(.8f);
        var tap = kit.TapArea().Fill(way.Width > 0 ? new(-beside, -above, 0, 0) : new(0, -above, -beside, 0)).With(pay);
        return Make(clue.Name, new ClueNote(gap, print, pin, rope, done.Node, gems) { Button = tap }, width, height)
            .With(hung.With(gap, print), rope, pin, done, tap);
    }

    public static GemTag GemTag(this Kit kit)
    {
        var label = kit.Value("", Letters.Outlined(50, 0x14602A)).Fill(new(58, 0, 24, 0));
        var tag = Make("gems", new GemTag(label), 166, 82);
        return tag.With(kit.Surface(Surfaces.Aura(0x9CF05C, 46)).Fill(), kit.Surface(Surfaces.Panel(Tones.Green, 40, width: 6)).Fill(),
            kit.Icon(Icon.Gem, 88).At(Corner.Left, Corner.Center, 20, 2), label, kit.Badge("!", 46)).Stirring(new Bounce(.1f, .1f, .9f));
    }
}
