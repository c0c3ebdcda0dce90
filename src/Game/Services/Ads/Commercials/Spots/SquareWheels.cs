using static Engine.Finish;

namespace Game;

/// <summary>A car hops along on square wheels until Marlo shows the latest model, which doesn't stay for long.</summary>
static class SquareWheels
{
    /// <summary>Half the side of a wheel, and the way from one axle to the other.</summary>
    const float Half = .44f, Axles = 2.42f;

    const float Lane = 4, Door = -2;

    public static void Play(Film film)
    {
        film.Sky = new(0x4FB4F4, 0xFFE3B0);
        film.Roadside(Land.Nevada, Lane);
        film.Place(Buildings.TireService, 0, -9);
        Hop(film);
        Show(film);
    }

    static void Hop(Film film)
    {
        var car = film.Place(Cars.Hatchback, 2, turn: 90);
        var wheel = new MeshBuilder { CloseUp = true }
            .Box(new(0, -Half, 0), new(2 * Half, 2 * Half, .3f), 0x2B2C33, .05f)
            .Box(new(0, -Half * .6f, 0), new(1.2f * Half, 1.2f * Half, .34f), Satin(0xF4F6FA), .03f)
            .Build("square wheel");
        (Node Node, float Ahead)[] wheels =
        [
            .. from ahead in new[] { -Axles / 2, Axles / 2 }
            from side in new[] { -1.02f, 1.02f }
            select (film.Place(wheel, z: Lane + side), ahead),
        ];
        film.Look(0, new(new(.4f, 2.9f, Lane), 6.4f, -8, 8));
        film.Say(.4, 1);
        film.During(0, 3.2f, t => Roll(-7.4f + 8.5f * t));
        for (var at = .6; at < 3; at += .33)
            film.Sound(at, Effects.Tick);
        film.Remove(3.2, [car, .. wheels.Select(wheel => wheel.Node)]);

        void Roll(float x)
        {
            float front = Height(x + Axles / 2), rear = Height(x - Axles / 2);
            car.Transform.LocalPosition = new(x, (front + rear) / 2 - .4f, Lane);
            car.Transform.LocalRotation =
                Rotations.Yaw(90) * Rotations.Euler(-float.RadiansToDegrees(MathF.Atan2(front - rear, Axles)), 0);
            foreach (var (node, ahead) in wheels)
            {
                node.Transform.LocalPosition = new(x + ahead, Height(x + ahead), node.Transform.LocalPosition.Z);
                node.Transform.LocalRotation = Rotations.Euler(0, 0, (x + ahead) / (2 * Half) * -90);
            }
        }
    }

    static void Show(Film film)
    {
        var marlo = film.Place(Cast.Marlo, Door - .72f, -1.2f, 172);
        var tire = film.Place(new MeshBuilder { CloseUp = true }.Wheel(.62f).Build("round wheel"), Door + .55f, -1.1f, 90, .62f + Lot.Floor);
        film.Look(3.2, new(new(Door, 1.4f, -1.2f), 2.45f, -4, 9));
        film.Say(3.3, 2);
        film.At(3.2, () => marlo.Do("PointigUp"));
        film.At(3.2, () => marlo.Feel(Mood.Grin));
        film.At(3.2, () => marlo.Speak(true));
        film.Say(4.5, 3);
        film.At(4.9, () => marlo.Speak(false));
        film.During(4.7, 3, t =>
        {
            var way = 7 * t * t;
            tire.Transform.LocalPosition = new(Door + .55f + way, .62f + Lot.Floor, -1.1f);
            tire.Transform.LocalRotation = Rotations.Euler(0, 0, float.RadiansToDegrees(-way / .62f)) * Rotations.Yaw(90);
        });
        film.At(5.5, () => marlo.Feel(Mood.Surprised));
        film.At(5.5, () => marlo.Do("Surprising1"));
        film.At(6.3, () => marlo.Run(90));
        film.At(6.3, marlo.Node.MoveLocalXTo(Door + 4, 1.6f).Ease(Ease.InQuad));
    }

    /// <summary>How high the middle of a square is that rolls along.</summary>
    static float Height(float way)
    {
        var (sine, cosine) = MathF.SinCos((way / (2 * Half) - MathF.Floor(way / (2 * Half))) * MathF.PI / 2);
        return Half * (sine + cosine);
    }

    /// <summary>Stands upright and rolls along Z.</summary>
    static MeshBuilder Wheel(this MeshBuilder mesh, float radius)
    {
        Finish rubber = 0x32333C;
        mesh.Axle(default, radius, .36f, rubber, 28, .07f);
        for (var i = 0; i < 22; i++)
            using (mesh.At(pitch: i * 360 / 22f))
                mesh.Box(new(0, radius - .02f, 0), new(.3f, .05f, .09f), 0x25262D, .01f);
        foreach (var side in new[] { -1, 1 })
            using (mesh.At(side * .18f, roll: -90 * side))
            {
                mesh.Lathe(default, [(radius * .62f, 0), (radius * .6f, .03f), (radius * .5f, .03f), (radius * .44f, .005f)],
                    [Satin(0xFFC62E)], 24, Caps.Top, cap: Satin(0xE8A81E));
                for (var i = 0; i < 5; i++)
                    using (mesh.At(turn: i * 72))
                        mesh.Box(new(0, 0, radius * -.28f), new(.1f, .04f, radius * .36f), Satin(0xFFD84A), .015f);
                mesh.Cylinder(default, radius * .17f, .06f, Satin(0xE8ECF2), sides: 12);
            }
        return mesh;
    }
}
