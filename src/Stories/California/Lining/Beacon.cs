using System.Numerics;
using static Engine.Finish;

namespace Stories;

/// <summary>A warning light for those who haven't heard the siren.</summary>
static class Beacon
{
    static readonly Prop Post = new("beacon", mesh => mesh.Cylinder(default, .09f, 2.9f, Satin(0x5A6684), sides: 10).Cylinder(new(0, 2.9f, 0), .24f, .14f, Satin(0x3A4258), sides: 16)),
        Lamp = new("lamp", mesh => mesh.Ball(default, new(.2f, .26f, .2f), Neon(0xFF2A1E), 3));

    public static Node Make()
    {
        var lamp = Lamp.Moving().At(0, 3.2f);
        _ = new Sequence().Link(lamp).Forever().Append(lamp.ScaleTo(1.5f, .35f).Ease(Ease.OutSine)).Append(lamp.ScaleTo(.7f, .35f).Ease(Ease.InSine));
        var beams = new Node("beams").At(0, 3.2f);
        foreach (var turn in (int[])[0, 180])
            beams.Add(Fx.Ray(Color.Hex(0xFF3A2A), .12f, 1.1f, 7, .75f).Turned(turn, 90));
        return new("beacon") { Post.Moving(), lamp, beams.Turning(Vector3.UnitY, 200) };
    }
}
