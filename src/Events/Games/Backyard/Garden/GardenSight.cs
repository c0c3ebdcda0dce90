using System.Numerics;

namespace Events;

/// <summary>The camera of the garden: above the bed at last, and behind the hedge on arrival.</summary>
/// <param name="views">The pictures that share this camera, so that things can pass from one to the other.</param>
sealed class GardenSight(params IReadOnlyList<ModelView> views)
{
    /// <summary>Canvas units of a metre in the middle of the picture, and the distance to there in metres.</summary>
    public const float Metre = 251.6f, Distance = 12.15f;

    /// <summary>The bed's front edge, which is kept above the page's foot, and its front corner, which has to be seen.</summary>
    static readonly Vector3 BedFront = new(0, 0, FlowerBed.Size / 2 + .26f), BedCorner = BedFront with { X = BedFront.Z };

    static readonly (Vector3 Eye, float Pitch) Rest = (new(0, 6.075f, 9.47f), 30), Hidden = (new(0, .95f, 11.6f), -3);

    Vector2 _size = new(1320, 2347);
    float _near = 1, _lift;

    /// <summary>How much smaller the garden is shown, so that the bed fits into a narrow picture.</summary>
    public float Shrunk { get; private set; } = 1;

    /// <summary>The way of the camera: 0 is behind the hedge, 1 above the bed.</summary>
    public float Arrived
    {
        get;
        set
        {
            field = value;
            Look();
        }
    } = 1;

    /// <param name="size">The size of the picture, in canvas units.</param>
    /// <param name="foot">How much of its lower edge the page's foot covers, in canvas units.</param>
    /// <param name="near">How much larger things are than in a portrait window.</param>
    public void Fit(Vector2 size, float foot, float near)
    {
        (_size, _near, _lift, Shrunk) = (size, near, 0, 1);
        var arrived = Arrived;
        // Each change moves the bed's edges in the picture, so this takes a few steps.
        for (var step = 0; step < 5; step++)
        {
            Arrived = 1;
            Shrunk *= Math.Min(1, size.X / 2 / Seen(BedCorner).X);
            _near = near * Shrunk;
            Arrived = 1;
            _lift += (Seen(BedFront).Y + size.Y / 2 - foot) / (Metre * _near);
        }
        Arrived = arrived;
    }

    /// <summary>Where a point of the garden is seen, in units from the middle of the picture.</summary>
    public Vector2 Seen(Vector3 point) => views[0].Seen(point);

    /// <summary>The point of the garden that is seen at a place, as far away as the middle of the picture.</summary>
    public Vector3 Behind(Vector2 seen) => views[0].Middle + Vector3.Transform(new(seen / (Metre * _near), 0), Rotations.Euler(views[0].Pitch, 0));

    void Look()
    {
        // The camera first rises, and then looks down.
        var (rise, bow) = (Ease.OutSine.At(Arrived), Ease.InOutSine.At(Arrived));
        var pitch = float.Lerp(Hidden.Pitch, Rest.Pitch, bow);
        var eye = new Vector3(0, float.Lerp(Hidden.Eye.Y, Rest.Eye.Y, rise), float.Lerp(Hidden.Eye.Z, Rest.Eye.Z, bow));
        var rotation = Rotations.Euler(pitch, 0);
        foreach (var view in views)
        {
            view.Open(_size / (Metre * _near), Distance);
            (view.Pitch, view.Middle) = (pitch, eye + Vector3.Transform(new(0, _lift * bow, -Distance), rotation));
        }
    }
}
