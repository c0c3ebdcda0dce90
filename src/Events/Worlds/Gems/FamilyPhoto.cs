namespace Events;

/// <summary>A family of stones has its picture taken. They are good at holding still, all but one.</summary>
static class FamilyPhoto
{
    static readonly Finish Wood = 0xC98A4B;

    static readonly Prop Cousin = new("cousin", mesh => mesh.Jewel(.5f, Jewels.Colors[3], 8));

    public static readonly Prop Bench = new("family photo", mesh =>
    {
        for (var row = 0; row < 3; row++)
        {
            mesh.Box(new(0, 0, -row * 1.1f), new(5.4f, .35f + row * .65f, 1), Wood.Shade(1 + row * .06f));
            for (var i = 0; i < 4 - row % 2; i++)
                using (mesh.At(i * 1.3f - 1.95f + row % 2 * .65f, .95f + row * .65f, -row * 1.1f, i * 70 + row * 20))
                    mesh.Jewel(.5f + row * .05f, Jewels.Colors[0], 8);
        }
        mesh.Panel(Side.Lying(new(0, .02f, 3.4f), 1.6f, 1), 0x6A58A0, .4f);
    })
    {
        Life = () =>
        [
            Habit.Of(Miners.Hungry(4), "TakePhoto", 6).At(0, 0, 3.4f),
            // The cousin has come for the sandwiches, and hops to be seen.
            Cousin.Moving().At(3.6f, .55f, .2f).Doing(time => new(new(0, MathF.Abs(MathF.Sin(time * 3.2f)) * 1.1f, 0), Rotations.Yaw(time * 60))),
            new ParticleSystem
            {
                Sprite = Surfaces.Sparkle(0xFFFFFF), Duration = 6, Bursts = [new(1, 1)], Lifetime = .3f, StartSpeed = 0, StartSize = 4,
                SizeOverLife = Fx.Swell, Loop = true,
            }.Always().At(0, 1.7f, 2.7f),
        ],
    };
}
