using System.Numerics;

namespace Offers;

/// <summary>A tier on its carpet: the limousine with its perks, and what it costs.</summary>
sealed class VipCar : Component
{
    const float Scale = 197, Height = 520, Away = 1500;

    /// <summary>
    /// The longest car is so long that it goes on arriving for a minute: how far it still has to go when the others stand, and the seconds for
    /// that.
    /// </summary>
    const float StillToCome = 70, Minute = 60;

    internal Node Car { get; init; }
    internal Node Owned { get; init; }
    internal bool IsStillArriving { get; init; }

    public PurchaseButton Price { get; internal init; }

    /// <summary>Rolls up to the carpet, from the right.</summary>
    public void Arrive(float delay)
    {
        Runtime.Current.Tweens.Kill(this);
        Car.Rect.AnchoredPosition = Car.Rect.AnchoredPosition with { X = Away };
        var rolling = new Sequence(this).Unscaled().Insert(delay, Car.SlideXTo(IsStillArriving ? StillToCome : 0, .9f).Ease(Ease.OutCubic));
        if (IsStillArriving)
            rolling.Append(Car.SlideXTo(0, Minute).Ease(Ease.OutSine));
    }

    public void DriveOff()
    {
        Runtime.Current.Tweens.Kill(this);
        new Sequence(this).Unscaled().Append(Car.SlideXTo(-Away, 1.1f).Ease(Ease.InCubic));
    }

    /// <param name="tier">From 1.</param>
    public static VipCar Build(Kit kit, int tier, Limousine look, RarityLook glass, IReadOnlyDictionary<BigBossPerkKind, float> perks, Action<VipPerk, Rect> explain)
    {
        var isStillArriving = look.Length * Scale > Poster.Width;
        var (kerb, width) = (VipCarpet.Kerbs[tier - 1], look.Length * Scale);
        var view = kit.Stage(look.Mesh.Placed(), Poster.Width, Height,
            new(Poster.Width / Scale / 2 - .24f, Height / Scale / 2 - .1f, .85f), Poster.Width / Scale, 6, 0, 5, Flashbulbs);
        var car = Node.Ui("car").Sized(Poster.Width, Height).At(Corner.Top, 0, -(kerb + 26 - Height));
        if (isStillArriving)
            car.With(Picture(Surfaces.Halo(0xFFC93A), 1700, 800).At(Corner.Center, 60, 0));
        car.With(kit.Shade(width * 1.05f, 70).At(Corner.BottomLeft, Corner.Center, width / 2 + 40, 12), view.Fill());

        foreach (var (i, perk) in VipPerk.All.Index())
            if (perks.ContainsKey(perk.Kind))
            {
                var place = view.Seen(new(Limousine.Nose + (i + .5f) * Limousine.Pane, 1.64f, .86f));
                car.With(Pane(kit, perk, perks, glass, explain).At(Corner.Center, place.X, place.Y));
            }

        var price = kit.PurchaseButton(Look.Green).Sized(400, 150).At(Corner.TopRight, -44, -(kerb + 10));
        var owned = kit.Icon(Icon.Done, 150).At(Corner.TopRight, -160, -(kerb + 10));
        var row = Make($"tier {tier}", new VipCar { Car = car, Price = price, Owned = owned.Node, IsStillArriving = isStillArriving }).Fill();
        return row.With(car,
            kit.Text($"vip_tier_{tier}", Letters.Title(78, 0x5A0818) with { Align = TextAlign.Left }).Sized(780, 100).At(Corner.TopLeft, 54, -(kerb + 42)), price, owned);
    }

    static Node Pane(Kit kit, VipPerk perk, IReadOnlyDictionary<BigBossPerkKind, float> perks, RarityLook glass, Action<VipPerk, Rect> explain)
    {
        var tap = kit.TapArea().Fill();
        tap.Clicked += () => explain(perk, tap.Rect);
        var pane = Node.Ui("pane").Sized(170, 172).With(kit.Surface(Surfaces.Glow(glass, new(170, 172), 24)).Fill(), tap);
        return perk.HasNumber
            ? pane.With(kit.Icon(perk.Icon, 126).At(Corner.Top, 0, 10), kit.Value($"x{perks[perk.Kind]}", Letters.Outlined(60, 0x2C1258)).Sized(180, 70).At(Corner.Bottom))
            : pane.With(kit.Icon(perk.Icon, 140));
    }

    public static Lighting Flashbulbs => Lighting.Display with
    {
        ToSun = new(-.35f, .8f, 1), Sun = new Vector3(1, .92f, .8f) * 2.7f, Sky = new Vector3(.9f, .66f, .8f) * .9f, Bounce = new Vector3(1, .4f, .36f) * .7f,
        Surfaces = new(.92f), Rim = .9f,
    };
}
