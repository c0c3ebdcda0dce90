using System.Numerics;

namespace Events;

/// <summary>The light of the mine: a cool dusk, and warm lamps in all cells that were dug.</summary>
sealed class MineLight
{
    /// <summary>How many lamps are lit at a time, those nearest to the camera first.</summary>
    const int Most = 12;

    static readonly Lighting Dusk = Lighting.GoldenHour with
    {
        ToSun = new(-.5f, .5f, 1), Sun = new Vector3(.7f, .62f, 1) * .95f, Sky = new Vector3(.42f, .44f, 1) * .6f, Bounce = new Vector3(.5f, .3f, .6f) * .42f,
        Surfaces = new(1), Rim = 0, ContactShadows = false, HazeStart = 62, HazeEnd = 260, HazeAmount = .8f,
    };

    readonly List<MineLamp> _lamps = [];
    float _height;

    /// <summary>A lamp has changed.</summary>
    public bool IsChanged { get; set; }

    public MineLamp Add(Vector3 place, float reach, Vector3 tone)
    {
        var lamp = new MineLamp(this, place, reach, tone);
        _lamps.Add(lamp);
        IsChanged = true;
        return lamp;
    }

    public void Remove(MineLamp lamp) => IsChanged |= _lamps.Remove(lamp);

    /// <summary>Removes all lamps.</summary>
    public void Clear()
    {
        _lamps.Clear();
        foreach (var side in new[] { -1, 1 })
            Add(new(side * 5, 4.5f, -4), 12, new(1.1f, .5f, .16f));
        Add(new(0, 2.2f, 3), 4.5f, new(.9f, .55f, .25f));
    }

    /// <summary>The light for a height of the camera; null while nothing has changed.</summary>
    /// <param name="stage">The place of the mine in the world.</param>
    public Lighting? At(float height, Vector3 stage)
    {
        if (!IsChanged && height == _height)
            return null;
        (IsChanged, _height) = (false, height);
        return Dusk with
        {
            Lamps = [.. _lamps.Where(lamp => lamp.Power > 0).OrderBy(lamp => Math.Abs(lamp.Place.Y - height) - lamp.Reach).Take(Most).Select(lamp => lamp.Seen(stage))],
        };
    }
}
