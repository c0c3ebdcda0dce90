namespace Offers;

/// <summary>Somebody beside the freeway who isn't going that way.</summary>
static class Hitchhiker
{
    static readonly PersonLook Look = new("hitchhiker")
    {
        Skin = 0x5CC83A, Head = new(1.08f, .15f), Extras = [Extra.Antennae, Extra.BlackEyes], Outfit = Outfit.Overalls, Top = 0xA266F0, Accent = 0xFFD84A, Pants = 0x5E2CB4,
    };

    public static Node Wait(Kit kit)
    {
        var sign = kit.Surface(Surfaces.Panel(new(0xE8B070, 0xC8884A), 10, width: 5)).Sized(300, 190).At(Corner.BottomRight, 130, 50).With(kit.Text("freeway_up", Letters.Value(130, 0x3A1E10)).Fill());
        sign.Transform.LocalRotation = Rotations.Euler(0, 0, -8);
        return Node.Ui("hitchhiker").Sized(560, 600).With(kit.Person(Look, "PointigUp").At(Corner.Bottom), sign.Node);
    }
}
