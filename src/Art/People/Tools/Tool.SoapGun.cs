using static Engine.Finish;

namespace Art;

partial class Tool
{
    /// <summary>Pump-action. It fires lavender.</summary>
    static Tool SoapGun() => new(mesh =>
    {
        Finish teal = Paint(0x18B4A8), deep = Paint(0x0E7C78), yellow = Paint(0xFFC62E), soap = Glass(0xFF7AC0), white = Satin(0xFFFFFF);
        using (mesh.At(pitch: -90))
            mesh.Lathe(default, [(.05f, -.3f), (.062f, -.26f), (.062f, .3f), (.05f, .34f), (.05f, .4f), (.095f, .47f), (.1f, .49f), (.06f, .49f)],
                [teal, teal, yellow, yellow, yellow, yellow, deep], 22, cap: deep);
        using (mesh.At(0, -.05f, -.14f, pitch: -90))
            mesh.Lathe(default, [(.066f, -.09f), (.078f, -.07f), (.066f, -.035f), (.078f, 0), (.066f, .035f), (.078f, .07f), (.066f, .09f)], [yellow], 18);
        mesh.Box(new(0, -.16f, .2f), new(.06f, .18f, .1f), deep, .025f)
            .Box(new(0, -.1f, .4f), new(.075f, .16f, .26f), teal, .035f)
            .Box(new(0, -.09f, .54f), new(.085f, .15f, .05f), Satin(0xFFD23F), .02f);
        // The bottle, as it stands beside every sink.
        mesh.Lathe(new(0, .055f, .04f), [(.05f, 0), (.1f, .035f), (.115f, .1f), (.11f, .22f), (.05f, .28f)], [soap], 22, depthScale: .85f)
            .Cylinder(new(0, .33f, .04f), .04f, .06f, white, sides: 14).Box(new(0, .39f, .02f), new(.05f, .035f, .13f), white, .015f)
            .Ball(new(0, .17f, -.055f), new(.055f, .055f, .01f), white, 2).Ball(new(0, .17f, .135f), new(.055f, .055f, .01f), white, 2);
    }, between: true);
}
