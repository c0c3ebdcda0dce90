using System.Numerics;

namespace Offers;

partial class VipWindow
{
    static readonly (Limousine Look, RarityLook Glass)[] Garage =
    [
        (new(2, 0xF4F6FC, 0xA8B2CC, 0xC8D2E6), RarityLook.Common),
        (new(4, 0x6A34C8, 0x43208E, 0xE8A02A), RarityLook.Rare),
        (new(7, 0xD88418, 0xA85808, 0xFFF0C0), RarityLook.Epic),
    ];

    /// <summary>The longest limousine.</summary>
    internal static Limousine Golden => Garage[^1].Look;

    VipCar[] _cars;
    Node _guest, _waiting;
    Label _title, _joke;

    protected override Node Build(Kit kit)
    {
        _cars = [.. Garage.Zip(_vip.Tiers, (car, perks) => (car, perks)).Select((tier, i) => VipCar.Build(
            kit, i + 1, tier.car.Look, tier.car.Glass, tier.perks, (perk, pane) => _tips.ShowTip(perk.Explain(tier.perks, _collection), pane)))];
        var kerb = VipCarpet.Kerbs[0];
        _waiting = Node.Ui("waiting");
        _waiting.Add(new LyingScene(() => Press.Wait(kit)));
        _title = kit.Text("vip_title", Letters.Outlined(196, 0x5A0818) with { Color = Color.Hex(0xFFF6C0), LowerColor = Color.Hex(0xFFB42A) }).Sized(630, 224);
        _joke = kit.Text("vip_joke", Letters.Outlined(50, 0x5A0818)).Sized(1000, 64);
        var poster = kit.Poster(new("", "", 0x5A0818), VipCarpet.Picture,
            [
                _guest = Node.Ui("guest").Fill().With(
                    kit.Shade(330, 50, .7f).At(Corner.TopLeft, Corner.Center, 1100, -(kerb + 4)), Guest(kit).At(Corner.TopRight, 14, -(kerb + 12 - 640))),
                _waiting,
                // From the last to the first, so that a car's light falls on the carpet above it, and not on the price there.
                .. _cars.Reverse().Select(car => car.Node), kit.Effect(Ambience.Twinkles(new(1200, 300))).At(Corner.Top, 0, -1900).Free(), _title, _joke,
            ]);
        poster.Arrange = Arrange;
        return poster.Node;
    }

    /// <summary>
    /// In a window that lies, the first two cars stand side by side, and the title hangs over the shorter one. The longest still doesn't fit in,
    /// and photographers wait beside it.
    /// </summary>
    void Arrange(PageShape shape)
    {
        const float aside = Poster.Width / 2 + 20;
        var step = VipCarpet.Kerbs[1] - VipCarpet.Kerbs[0];
        foreach (var (part, x, y) in new[] { (_guest, -aside, 0f), (_cars[0].Node, -aside, 0), (_cars[1].Node, aside, step), (_cars[2].Node, shape.Size.X / 2 - Poster.Width / 2 - 60, step) })
            if (shape.Lies)
                part.Sized(Poster.Width, Poster.Height).At(Corner.Top, x, y);
            else
                part.Fill();
        _waiting.ActiveSelf = shape.Lies;
        _waiting.At(Corner.Top, shape.Size.X / 2 - Poster.Width - 80, -VipCarpet.Kerbs[1]);
        var middle = shape.Lies ? -aside - 60 : -150;
        _title.At(Corner.Top, middle, -60);
        _joke.At(Corner.Top, middle, -282);
        // In a window that lies, the guest stands where the first price is otherwise.
        _cars[0].Price.At(Corner.TopRight, shape.Lies ? -430 : -44, -(VipCarpet.Kerbs[0] + 10));
        _cars[2].Price.At(Corner.TopRight, -44, -(VipCarpet.Kerbs[2] + (shape.Lies ? -8 : 10)));
        _cars[2].Car.All<ModelView>().Single().Open(shape.Lies ? 2 * Poster.Width : Poster.Width);
    }

    internal static Mesh VelvetRope => Stages.Model("velvet rope", mesh =>
    {
        Finish gold = Finish.Paint(0xE8921E), velvet = Finish.Satin(0xB81E3A);
        foreach (var x in new[] { -.62f, .62f })
            mesh.Cylinder(new(x, 0, .35f), .13f, .05f, gold, sides: 24, bevel: .02f).Cylinder(new(x, .04f, .35f), .035f, .6f, gold, sides: 14).Ball(new(x, .68f, .35f), new(.075f), gold);
        mesh.Tube([.. Enumerable.Range(0, 15).Select(i => new Vector3(-.6f + i * 1.2f / 14, .56f - MathF.Sin(i * MathF.PI / 14) * .22f, .35f))], .045f, velvet, sides: 12);
    });

    /// <summary>Goldie behind the rope, who is used to it.</summary>
    static ModelView Guest(Kit kit)
    {
        var look = ManagerLooks.All["manager_legendary_2"];
        var person = People.MakeCloseUp(look);
        person.Transform.LocalRotation = Rotations.Yaw(198);
        person.Require<FaceEmotionController>().SetEmotionImmediate(look.Mood.Id);
        return kit.Stage(new("guest") { person, VelvetRope.Placed() }, 470, 640, new(0, 1, 0), 1.56f, 3, 0, 10, VipCar.Flashbulbs).Posing(person, "HandWavingShort");
    }
}
