using System.Numerics;

namespace Events;

/// <summary>Crayons on the way out of the slalom, on the left and on the right by turns. Tanks weave between them.</summary>
static class SlalomCourse
{
    /// <summary>Metres from the middle of the lot towards the road to the first crayon, from there to the next, and from the middle of the track to each.</summary>
    const float First = -6.6f, Pitch = 2.7f, Aside = 1.25f;

    const int Crayons = 4;

    /// <summary>Metres by which a tank swings out, and on which it begins and ends to do so.</summary>
    const float Swing = .85f, Ease = 2;

    /// <param name="site">The lot to which the track belongs.</param>
    public static Node Of(Site site)
    {
        var (place, crayons) = (site.At(0, site.Exit, 0), new Prop("slalom course", mesh =>
        {
            for (var i = 0; i < Crayons; i++)
                mesh.Crayon((First + i * Pitch) * site.ToRoad, (i % 2 * 2 - 1) * Aside, Toy.All[i + 2], 2.7f, .34f, i * 5 % 7 - 3);
        }).Standing());
        crayons.Add(new Weaving(site));
        return crayons.At(place.X, place.Y, place.Z);
    }

    sealed class Weaving(Site site) : Component
    {
        Infos _infos;

        public void Construct(Infos infos) => _infos = infos;

        protected override void OnLateUpdate()
        {
            var cars = _infos.All<TrafficCar>();
            for (var i = 0; i < cars.Count; i++)
                if (cars[i].Station == site.Plot.Business && cars[i].CurrentRoadType is TrafficRoadType.ToActivity)
                    Weave(cars[i].Stunts.Transform, (cars[i].MovableTransform.Position - Transform.Position) * site.ToRoad);
        }

        /// <param name="way">Where the tank is, from the middle of the lot towards the road.</param>
        void Weave(Transform body, Vector3 way)
        {
            var (from, to) = (First - Ease, First + (Crayons - 1) * Pitch + Ease);
            if (MathF.Abs(way.Z) > 1 || way.X < from || way.X > to)
                return;
            var (share, turn) = (Math.Clamp(Math.Min(way.X - from, to - way.X) / Ease, 0, 1) * Swing, (way.X - First) / Pitch * MathF.PI);
            body.LocalPosition = new(MathF.Cos(turn) * share, 0, 0);
            body.LocalRotation = Rotations.Yaw(float.RadiansToDegrees(MathF.Atan(MathF.Sin(turn) * share * MathF.PI / Pitch)) * .7f);
        }
    }
}
