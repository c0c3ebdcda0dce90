using System.Numerics;

namespace Events;

/// <summary>The camera of the mine, which moves up and down before it.</summary>
sealed class MineCamera(ModelView view)
{
    const float Distance = 45.8f;

    /// <summary>How many metres are seen at least: across, and from top to bottom in a portrait and in a landscape window.</summary>
    const float Across = 10, Upright = 17.8f, Lying = 12.5f;

    /// <summary>The upper end of the picture in its highest position, and how much the lower bar covers, in metres.</summary>
    const float Top = 3.8f, Covered = 1.6f;

    float _high = Upright, _low;
    bool _lies;

    /// <summary>The height of the picture's middle.</summary>
    public float Height { get; set; }

    /// <summary>How far the picture shakes, in metres.</summary>
    public float Shake { get; set; }

    /// <summary>Canvas units of a metre.</summary>
    public float Metre { get; private set; } = 132;

    public float Highest => Top - _high / 2;
    public float Lowest => Math.Min(Highest, _low - (_lies ? .3f : Covered) + _high / 2);

    public float Within(float height) => Math.Clamp(height, Lowest, Highest);

    public void Fit(Vector2 room, MineField field, bool lies)
    {
        _lies = lies;
        Metre = Math.Min(room.X / Math.Max(Across, field.Width()), room.Y / (lies ? Lying : Upright));
        _high = room.Y / Metre;
        _low = -field.Rows * MineGrid.Size - MineGrid.LastHeight;
        view.Open(room / Metre, Distance);
    }

    public void Look(double time)
    {
        var (x, y) = (MathF.Sin((float)time * 71), MathF.Sin((float)time * 93));
        view.Middle = new(x * Shake, Height + y * Shake, 0);
    }
}
