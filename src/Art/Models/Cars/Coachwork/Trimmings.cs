using System.Numerics;
using static System.MathF;

namespace Art;

/// <summary>What is screwed onto a body. Much of it is too small to be seen on the road, and left off there.</summary>
static class Trimmings
{
    public static readonly Finish Chrome = Finish.Polished(0xF4F7FC), DarkChrome = Finish.Polished(0x9AA6B8), Black = 0x17181E;
    static readonly int[] Sides = [1, -1];

    extension(MeshBuilder mesh)
    {
        /// <summary>What one sees beneath a car.</summary>
        public void Belly(float rear, float nose, float halfWidth) =>
            mesh.Box(new(0, .24f, -(rear + nose) / 2), new(halfWidth * 2, .5f, nose - rear - .4f), Black, .04f);

        /// <summary>A round lamp in a ring of chrome that looks ahead.</summary>
        public void HeadLamp(Vector3 at, float radius, float turn = 0)
        {
            using var place = mesh.At(at.X, at.Y, at.Z, turn);
            // Lathes stand upright: laid down, their top looks ahead.
            using var laid = mesh.At(pitch: 90);
            if (!mesh.CloseUp)
            {
                mesh.Lathe(default, [(radius * 1.2f, -.1f), (radius, .07f)], [Chrome], mesh.Steps(0, 8, 6), Caps.Top, cap: Finish.Lamp(0xFFF6D0));
                return;
            }
            mesh.Lathe(default, [(radius * 1.02f, -.14f), (radius * 1.24f, 0), (radius * 1.24f, .05f), (radius * 1.1f, .085f), (radius * .94f, .03f)], [Chrome], 28, Caps.None)
                .Lathe(default, [(radius * .96f, .03f), (radius * .84f, .05f), (radius * .62f, .07f), (radius * .3f, .085f), (radius * .05f, .09f)],
                    [Finish.Lamp(0xE8C98A), Finish.Lamp(0xFFE9B8), Finish.Lamp(0xFFF6D0), Finish.Lamp(0xFFFFFF)], 28, Caps.Top, smoothing: 0);
        }

        /// <summary>A round red lamp that looks back.</summary>
        public void TailLamp(Vector3 at, float radius)
        {
            using (mesh.At(at.X, at.Y, at.Z, pitch: -90))
                mesh.Lathe(default, [(radius * 1.25f, -.08f), (radius * 1.25f, .04f), (radius, .06f), (radius * .6f, .1f)], [Chrome, Chrome, Finish.Lamp(0xF0281E)],
                    mesh.Steps(22, 6, 5), Caps.Top, cap: Finish.Lamp(0xFF6A4E));
        }

        /// <summary>Bars of chrome in a dark mouth.</summary>
        public void Grille(float ahead, float middle, float width, float height, int bars)
        {
            mesh.Box(new(0, middle - height / 2, .02f - ahead), new(width, height, .12f), mesh.CloseUp ? Black : DarkChrome, .08f);
            if (!mesh.CloseUp)
                return;
            for (var i = 0; i < bars; i++)
                mesh.Box(new(0, middle - height / 2 + (i + .3f) * height / bars, -ahead - .04f), new(width * .97f, height / bars * .38f, .05f), Chrome, .012f);
            for (var i = -3; i <= 3; i++)
                mesh.Box(new(i * width / 7.4f, middle - height / 2 + .01f, -ahead - .055f), new(.035f, height - .02f, .05f), Chrome, .012f);
        }

        /// <summary>A bar of chrome that bends round the corners, with two bullets.</summary>
        /// <param name="end">1 in front, -1 behind.</param>
        public void Bumper(float ahead, float height, float halfWidth, int end)
        {
            if (!mesh.CloseUp)
            {
                mesh.Box(new(0, height - .08f, -end * (ahead - .02f)), new(halfWidth * 1.9f, .16f, .14f), Chrome);
                return;
            }
            const int steps = 16;
            var points = new Vector3[steps + 1];
            for (var i = 0; i <= steps; i++)
            {
                var across = i * 2f / steps - 1;
                points[i] = new(across * (halfWidth + .05f), height, -end * (ahead - Pow(Abs(across), 5) * .4f));
            }
            mesh.Tube(points, .085f, Chrome, sides: 12);
            foreach (var side in Sides)
                using (mesh.At(side * halfWidth * .46f, height, -end * ahead, pitch: 90 * end))
                    mesh.Lathe(default, [(.1f, -.05f), (.12f, .06f), (.1f, .14f), (.03f, .2f)], [Chrome], 14);
        }

        /// <summary>Roof, pillars and glass of a closed car.</summary>
        /// <param name="windows">At the sides, as shares from the rear.</param>
        public void Cabin(float belt, float roof, float halfWidth, (float Rear, float Nose) foot, (float Rear, float Nose) top, float lean, Finish body, Finish cover,
            params ReadOnlySpan<(float From, float To)> windows)
        {
            var shape = new CarShape
            {
                HalfWidth = halfWidth, Length = (foot.Rear, foot.Nose), Belt = belt, Roof = roof, Cabin = foot, Top = top, WheelRadius = 0, Axles = default, Lean = lean,
            };
            new CarParts(mesh, shape, body, cover).Cabin(cover, windows);
        }

        /// <summary>A ball of rubber on a stalk, a plume, a mast: anything thin that ends in something thick.</summary>
        public void Knob(Vector3 foot, Vector3 top, float thickness, Finish stalk, float size, Finish knob)
        {
            mesh.Tube([foot, top], thickness, stalk, sides: mesh.Steps(10, 3, 3));
            mesh.Egg(top, new(size), knob);
        }
    }

    extension(Shell shell)
    {
        /// <summary>The lips of the wheel arches.</summary>
        public void Lips(MeshBuilder mesh, Finish lip, float radius = .024f)
        {
            foreach (var arch in shell.Arches)
                shell.Trim(mesh, lip, radius, t => (arch.Ahead + arch.Radius * .995f * Cos(t * PI), 0), 20);
        }

        /// <summary>Gaps and a handle. Where two colours meet along the car, the gap takes both.</summary>
        public void Door(MeshBuilder mesh, float from, float to, Finish lower, Finish? upper = null, Curve? seam = null)
        {
            if (!mesh.CloseUp)
                return;
            float Seam(float ahead) => seam?.At(ahead) ?? Shell.Widest;
            foreach (var ahead in new[] { from, to })
            {
                shell.Patch(mesh, lower.Shade(.62f), ahead - .011f, ahead + .011f, _ => .12f, Seam, 1, 8, .004f);
                shell.Patch(mesh, (upper ?? lower).Shade(.62f), ahead - .011f, ahead + .011f, Seam, _ => Shell.FenderTop, 1, 8, .004f);
            }
            shell.Trim(mesh, Chrome, .022f, t => (from + .1f + t * .2f, 2.35f), 4, .03f);
        }
    }
}
