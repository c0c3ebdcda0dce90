using System.Numerics;
using static System.MathF;

namespace Art;

/// <summary>The inside of a car without a roof, and the glass before it.</summary>
static class OpenTop
{
    extension(MeshBuilder mesh)
    {
        /// <summary>A tub, two benches and a wheel.</summary>
        public void Cockpit(float rear, float nose, float halfWidth, float rim, Finish leather, Finish piping)
        {
            float middle = -(rear + nose) / 2, length = nose - rear;
            mesh.Flat(Side.Lying(new(0, rim - .5f, middle), halfWidth * 2 + .1f, length + .1f), leather.Shade(.45f));
            foreach (var side in new[] { 1, -1 })
            {
                var x = side * halfWidth;
                Vector3 a = new(x, rim - .5f, -rear), b = new(x, rim - .5f, -nose), c = new(x, rim + .02f, -nose), d = new(x, rim + .02f, -rear);
                mesh.Quad(a, b, c, d, leather.Shade(.7f)).Quad(b, a, d, c, leather.Shade(.7f));
                if (mesh.CloseUp)
                    mesh.Tube([d, c], .035f, piping, sides: 8);
            }
            foreach (var ahead in new[] { rear + .28f, rear + 1.05f })
                if (mesh.CloseUp)
                {
                    for (var i = -3; i <= 3; i++)
                        mesh.Box(new(i * .19f, rim - .42f, -ahead), new(.186f, .56f, .2f), i % 2 == 0 ? leather : piping, .045f);
                    mesh.Box(new(0, rim - .42f, -ahead - .26f), new(halfWidth * 1.8f, .2f, .44f), leather, .08f);
                }
                else
                    mesh.Box(new(0, rim - .42f, -ahead), new(halfWidth * 1.7f, .56f, .2f), leather, top: piping);
            if (!mesh.CloseUp)
                return;
            mesh.Tube([new(-halfWidth, rim + .03f, -rear), new(halfWidth, rim + .03f, -rear)], .04f, piping, sides: 8)
                .Box(new(0, rim - .2f, -nose + .1f), new(halfWidth * 2, .2f, .22f), piping, .06f);
            using (mesh.At(-.36f, rim + .02f, -nose + .36f, pitch: -62))
                mesh.Tube([.. Enumerable.Range(0, 21).Select(i => new Vector3(Cos(i * Tau / 20), 0, Sin(i * Tau / 20)) * .19f)], .022f, piping, sides: 6)
                    .Tube([new(-.19f, 0, 0), new(.19f, 0, 0)], .014f, Trimmings.Chrome).Cylinder(new(0, -.3f, 0), .03f, .3f, Trimmings.Chrome);
        }

        /// <summary>Bent glass in a frame of chrome.</summary>
        public void Windscreen(float ahead, float halfWidth, float foot, float height, float lean)
        {
            var steps = mesh.Steps(12, 3, 1);
            Finish glass = Finish.Glass(0x8ED6F6), gleam = Finish.Satin(0xE6F8FF);
            using (mesh.Soft(60))
                for (var i = 0; i < steps; i++)
                {
                    float a = i / (float)steps, b = (i + 1f) / steps;
                    mesh.Quad(Point(a, 0), Point(a, 1), Point(b, 1), Point(b, 0), glass).Quad(Point(b, 0), Point(b, 1), Point(a, 1), Point(a, 0), glass);
                }
            var off = new Vector3(0, .01f, -.02f);
            if (mesh.CloseUp)
                mesh.Quad(Point(.2f, .1f) + off, Point(.34f, .92f) + off, Point(.42f, .92f) + off, Point(.3f, .1f) + off, gleam);
            mesh.Tube([.. Enumerable.Range(0, steps + 1).Select(i => Point(i / (float)steps, 1))], .026f, Trimmings.Chrome, sides: mesh.Steps(8, 3, 3));
            if (!mesh.CloseUp)
                return;
            mesh.Tube([.. Enumerable.Range(0, steps + 1).Select(i => Point(i / (float)steps, 0))], .026f, Trimmings.Chrome, sides: 8);
            foreach (var end in new[] { 0f, 1 })
                mesh.Tube([Point(end, 0), Point(end, 1)], .03f, Trimmings.Chrome, sides: 8);

            Vector3 Point(float across, float up)
            {
                var bend = Pow(Abs(across * 2 - 1), 2.4f) * .36f;
                return new((across * 2 - 1) * halfWidth * float.Lerp(1, .86f, up), foot + up * height, up * lean + bend - ahead);
            }
        }
    }
}
