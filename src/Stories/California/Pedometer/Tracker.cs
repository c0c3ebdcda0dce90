using static Engine.Finish;

namespace Stories;

/// <summary>Lily's pedometer, held by a good deal of yellow tape. It blinks, because it is working.</summary>
static class Tracker
{
    static readonly Prop Device = new("pedometer", mesh =>
    {
        foreach (var roll in (int[])[-38, 38])
            using (mesh.At(roll: roll))
                mesh.Box(new(0, -.11f, -.02f), new(1.24f, .22f, .04f), Satin(0xFFC62E), .01f);
        mesh.Box(new(0, -.24f, .04f), new(.68f, .48f, .16f), Satin(0xFF3E94), .08f).Box(new(0, -.1f, .125f), new(.48f, .24f, .02f), Lamp(0xC8F0A8), .03f);
    });

    static readonly Prop Light = new("lamp", mesh => mesh.Ball(default, new(.13f), Neon(0xFF2A1E), 3));

    public static Node Make()
    {
        var light = Light.Moving().At(0, .34f, .08f);
        _ = new Sequence().Link(light).Forever().Append(light.ScaleTo(1.5f, .12f)).Interval(.25f).Append(light.ScaleTo(.4f, .12f)).Interval(.25f);
        return new Node("tracker") { Device.Moving(), light }.Scaled(1.25f);
    }
}
