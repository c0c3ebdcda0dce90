using System.Numerics;

namespace Features;

/// <summary>One of several cars from a chest. It flies out with its back to the player, and turns over.</summary>
sealed class CarCard(Node content, Node front, Node back, Image glow) : Component
{
    public const float Width = 392, Height = 430;

    static readonly Ease Flying = Ease.Bezier(.25, .8, .35, 1), Turning = Ease.Bezier(.3, 1.35, .5, 1), Out = Ease.Bezier(0, 0, .58, 1);

    public bool IsTurned
    {
        set => (front.ActiveSelf, back.ActiveSelf) = (value, !value);
    }

    public void Hide() => content.ActiveSelf = false;

    /// <summary>Flies out of a place in the world, up, and down to the card's own place.</summary>
    public Sequence Fly(Vector3 from, float rise, float seconds)
    {
        var start = Node.Transform.ToLocal(from) + new Vector3(0, 0, 0);
        var up = seconds * .64f;
        return new Sequence(content)
            .Call(0, () => (content.ActiveSelf, IsTurned) = (true, false))
            .Insert(0, content.MoveLocalTo(new(0, rise, 0), up).FromAtStart(start).Ease(Flying))
            .Insert(0, content.ScaleTo(1.06f, up).FromAtStart(new(.18f)).Ease(Flying))
            .Insert(0, content.TurnTo(new(0, 0, -4), up).FromAtStart(new(0, 0, 24)).Ease(Flying))
            .Insert(up, content.MoveLocalTo(Vector3.Zero, seconds - up).Ease(Flying))
            .Insert(up, content.ScaleTo(1, seconds - up).Ease(Flying))
            .Insert(up, content.TurnTo(default, seconds - up).Ease(Flying));
    }

    /// <summary>Half a turn, with a pop at its end.</summary>
    public Sequence Flip()
    {
        const float seconds = .5f;
        return new Sequence(content)
            .Insert(0, Tween.Between(0, 180, seconds, Turn, content).Ease(Turning))
            .Insert(0, glow.FadeTo(.9f, .3f))
            .Insert(seconds, content.ScaleTo(1.07f, .2f).Ease(Out))
            .Insert(seconds + .2f, content.ScaleTo(1, .26f).Ease(Out));
    }

    /// <summary>A canvas has no depth: what turns away gets narrow.</summary>
    void Turn(float degrees)
    {
        IsTurned = degrees >= 90;
        content.Transform.LocalScale = new(Math.Max(.02f, MathF.Abs(MathF.Cos(float.DegreesToRadians(degrees)))), 1, 1);
    }
}

static class CarCards
{
    public static CarCard CarCard(this Kit kit, CarLootEntry loot)
    {
        var (car, look) = (loot.Car, loot.Car.Rarity.Look);
        var glow = kit.Icon(Surfaces.Halo(look.Light), Features.CarCard.Width * 1.5f).At(Corner.Center);
        glow.Alpha = 0;
        var front = kit.Surface(Surfaces.Block(look.Tones, 44)).Fill().With(
            kit.Surface(Surfaces.Window(look, new(Features.CarCard.Width - 32, 300), 30)).Sized(Features.CarCard.Width - 32, 300).At(Corner.Top, 0, -16)
                .With(kit.Photo(car.Config.Photo, 330).At(Corner.Center)),
            kit.Text(car.Config.NameTerm, Letters.Outlined(46, look.Dark)).Sized(Features.CarCard.Width - 30, 70).At(Corner.Bottom, 0, 20));
        if (loot.IsNew)
            front.With(kit.NewMark(.6f));
        if (loot.Count > 1)
            front.With(kit.Tag($"x{loot.Count}", TagLook.Navy).At(Corner.TopLeft, 10, -10));
        var back = kit.Surface(Surfaces.Block(look.Tones, 44)).Fill().With(kit.Icon(Icon.Car, 190).At(Corner.Center));
        var content = Node.Ui("content").Sized(Features.CarCard.Width, Features.CarCard.Height).At(Corner.Center).With(front, back);
        return Make(car.Id, new CarCard(content, front.Node, back.Node, glow), Features.CarCard.Width, Features.CarCard.Height).With(glow, content);
    }
}
