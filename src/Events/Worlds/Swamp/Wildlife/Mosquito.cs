using static Engine.Finish;

namespace Events;

/// <summary>Large, purple, and always thirsty. Its nose reaches down into the jar.</summary>
static class Mosquito
{
    static readonly Finish Dark = Satin(0x5A4A78), Stripe = Satin(0xE8E0F4);

    public static readonly Prop Body = new("mosquito", mesh =>
    {
        for (var i = 0; i < 6; i++)
            mesh.Ball(new(0, .7f - i * .1f, -1.1f - i * .42f), new(.7f - i * .06f, .62f - i * .05f, .4f), i % 2 == 0 ? Dark : Stripe, 2);
        mesh.Ball(new(0, .95f, -.35f), new(.8f, .78f, .8f), Dark, 3).Ball(new(0, 1.05f, .75f), new(.86f, .8f, .7f), Dark.Shade(1.15f), 3)
            .Tube([new(0, .8f, 1.3f), new(0, .2f, 1.5f), new(0, -1.6f, .7f)], .13f, Satin(0x39304A), .06f, 8);
        foreach (var side in new[] { -1, 1 })
        {
            mesh.Ball(new(side * .5f, 1.35f, 1.2f), new(.52f, .56f, .34f), 0xFFFFFF, 3).Ball(new(side * .42f, 1.25f, 1.5f), new(.24f, .28f, .12f), 0x1B2545, 2)
                .Ball(new(side * .42f - .08f, 1.36f, 1.6f), new(.08f), Lamp(0xFFFFFF), 1)
                .Tube([new(side * .3f, 1.8f, .9f), new(side * .6f, 2.4f, 1.1f), new(side * 1.1f, 2.6f, 1.3f)], .05f, Dark, .02f, 5);
            for (var leg = 0; leg < 3; leg++)
                mesh.Tube([new(side * .5f, .6f, .2f - leg * .5f), new(side * 1.7f, 1.3f, .5f - leg * .8f), new(side * 2.1f, -.25f, .6f - leg * .95f)], .08f, Dark, .05f, 5);
        }
    }) { IsLively = true };

    static readonly Prop Wing = new("wing", mesh => mesh.Slab(-.62f, .62f, -3.1f, -.1f, 0, .07f, .6f, Satin(0xD8F4F0), .02f));

    /// <summary>A mosquito that drinks.</summary>
    public static Node Busy() => Winged(Drink, roll: 0).Scaled(1.4f);

    /// <summary>A mosquito that looks around for something to drink.</summary>
    public static Node Hungry() => Winged(time => new(default, Rotations.Euler(3 + MathF.Sin(time * 1.3f) * 3, MathF.Sin(time * .7f) * 6)), roll: 55).Scaled(1.4f);

    /// <param name="roll">Degrees by which the wings are turned towards the viewer.</param>
    static Node Winged(Func<float, Pose> doing, float roll)
    {
        var body = Body.Moving();
        foreach (var side in new[] { -1, 1 })
        {
            var wing = Wing.Moving().Doing(time => new(default, Rotations.Euler(MathF.Sin(time * 31) * 9, 0, side * roll)));
            body.Add(new Node("shoulder") { wing }.At(side * .4f, 1.55f, -.5f).Turned(side * 62, 8));
        }
        return new("mosquito") { body.Doing(doing) };
    }

    static Pose Drink(float time)
    {
        var thirst = MathF.Max(0, -MathF.Sin(time * 1.7f));
        return new(new(0, thirst * -.25f, 0), Rotations.Euler(14 - thirst * 12, 0));
    }
}
