using System.Numerics;

namespace Art;

partial record Outfit
{
    /// <summary>A checked shirt, and braces in the accent colour.</summary>
    public static readonly Outfit Flannel = new("flannel", (on, look) =>
    {
        if (on.IsFine)
        {
            Finish dark = look.Top.Shade(.62f), darkest = look.Top.Shade(.34f);
            for (var up = .1f; up < .9f; up += .2f)
                on.Band(dark, up, up + .075f, .006f);
            for (var i = -2; i <= 2; i++)
            {
                on.Patch(dark, i * .135f - .026f, i * .135f + .026f, .03f, .9f, .009f);
                for (var up = .1f; up < .9f; up += .2f)
                    on.Patch(darkest, i * .135f - .026f, i * .135f + .026f, up, up + .075f, .013f);
            }
        }
        foreach (var side in Physique.Sides)
        {
            on.Patch(look.Accent, side * .225f - .034f, side * .225f + .034f, 0, .95f, .034f);
            Button(on, side * .225f, .05f, Gold, .034f, .05f);
        }
        Collar(on, look.Top.Shade(1.15f));
    }) { LongSleeves = true, Checked = true };

    /// <summary>The same pattern around an arm that hangs down from its joint.</summary>
    internal static void Checks(Sculptor on, Finish color, float length, float radius, float endRadius)
    {
        if (!on.IsFine)
            return;
        Finish dark = color.Shade(.62f), darkest = color.Shade(.34f);
        for (var i = 0; i < 2; i++)
        {
            float top = -length * (.16f + i * .5f), bottom = top - .055f;
            on.Mesh.Lathe(default, [(At(bottom) + .005f, bottom), (At(top) + .005f, top)], [dark], 18, Caps.None);
            for (var strip = 0; strip < 6; strip++)
                Strip(strip, bottom, top, .009f, darkest);
        }
        for (var strip = 0; strip < 6; strip++)
            Strip(strip, -length, 0, .003f, dark);

        float At(float y) => float.Lerp(radius, endRadius, -y / length);

        void Strip(int number, float bottom, float top, float lift, Finish finish)
        {
            const float half = .17f;
            var angle = number * MathF.Tau / 6 + .3f;
            on.Mesh.Quad(Point(angle + half, bottom), Point(angle - half, bottom), Point(angle - half, top), Point(angle + half, top), finish);

            Vector3 Point(float around, float y)
            {
                var (sin, cos) = MathF.SinCos(around);
                return new Vector3(cos, 0, sin) * (At(y) + lift + .004f) + new Vector3(0, y, 0);
            }
        }
    }
}
