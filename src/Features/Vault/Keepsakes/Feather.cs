using System.Numerics;
using static System.MathF;
using static Engine.Finish;

namespace Features;

partial class Keepsakes
{
    public static readonly Trinket Feather = new("phoenix-feather", mesh =>
    {
        Finish[] tones = [Lamp(0xFFE25A), Lamp(0xFFB02E), Lamp(0xFF7A1E), Lamp(0xF2441E), Lamp(0xD8204A)];
        Vector3 Spine(float t) => new(Sin(t * 1.5f) * .42f - .25f, -1.45f + t * 2.9f, -.1f + .25f * t * t);
        const int barbs = 17;
        for (var i = 0; i < barbs; i++)
            foreach (var side in Sides)
            {
                var t = .2f + .74f * i / (barbs - 1);
                var reach = .78f * Pow(Sin(PI * Math.Clamp((t - .12f) / .92f, 0, 1)), .7f);
                Vector3 root = Spine(t), tip = root + new Vector3(side * reach, .62f + .1f * (i % 2), .05f),
                    mid = Vector3.Lerp(root, tip, .55f) + new Vector3(side * .08f, -.1f, .04f);
                var tone = tones[Math.Min(4, i * 5 / barbs)];
                mesh.Tube([root, mid, tip], .115f, tone, .012f, 7);
            }
        mesh.Tube([.. Enumerable.Range(0, 15).Select(i => Spine(i / 14f))], .065f, Lamp(0xFFF6C0), .02f, 8);
        using (mesh.At(Spine(.86f).X, Spine(.86f).Y + .22f, .16f))
        {
            mesh.Ball(default, new(.3f, .38f, .08f), Lamp(0xFFD83A), 3).Ball(new(0, 0, .04f), new(.19f, .26f, .08f), Lamp(0xE0245A), 3)
                .Ball(new(0, .02f, .08f), new(.09f, .13f, .07f), Lamp(0x7AE8FF), 3);
        }
    }, 0, 0, -24);
}
