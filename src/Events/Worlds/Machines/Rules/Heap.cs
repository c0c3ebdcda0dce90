using System.Numerics;

namespace Events;

/// <summary>Something in the case, as seen from the front.</summary>
/// <param name="floor">The level of the machine at which the thing fell in. It says what the thing is worth.</param>
public sealed class HeapThing(SlotMachineItemType kind, int floor)
{
    public SlotMachineItemType Kind => kind;
    public int Floor => floor;

    /// <summary>Things lie in rows, one behind the other. 0 is in front.</summary>
    public int Row { get; internal set; }

    public float Radius { get; } = kind switch
    {
        SlotMachineItemType.Money => .38f,
        SlotMachineItemType.Gem => .36f,
        SlotMachineItemType.MoneyBig => .61f,
        SlotMachineItemType.GemBig => .67f,
        _ => .57f,
    };

    /// <summary>In metres from the middle of the floor.</summary>
    public Vector2 Place { get; internal set; }

    /// <summary>In radians.</summary>
    public float Roll { get; internal set; }

    internal Vector2 Before { get; set; }

    /// <summary>Whether the thing has touched another one, the floor or a wall in the last step.</summary>
    internal bool Touches { get; set; }
}

/// <summary>All that lies in the case. It falls, rolls and comes to rest.</summary>
public sealed class Heap
{
    const int Rows = 3;

    /// <summary>Square metres of things that a row holds well.</summary>
    const float Room = 18;

    /// <summary>Half the width of the case, in metres.</summary>
    public const float HalfWidth = 3.4f;

    const float Step = 1 / 120f, Gravity = 22, Air = .997f, Grip = .9f, Calm = .0012f;
    const int Rounds = 6;

    readonly List<HeapThing> _things = [];
    float _due;
    int _calmSteps;

    public IReadOnlyList<HeapThing> Things => _things;

    public void Clear() => _things.Clear();

    /// <summary>Lets things fall in from above, large ones first, so that small ones fill the gaps between them.</summary>
    public void Drop(IEnumerable<HeapThing> things)
    {
        var top = _things.Select(thing => thing.Place.Y).DefaultIfEmpty(0).Max() + 1.5f;
        var random = Runtime.Current.Random;
        foreach (var (i, thing) in things.OrderByDescending(thing => thing.Radius * random.Range(.6f, 1.4f)).Index())
        {
            thing.Place = thing.Before = new(random.Range(-HalfWidth + thing.Radius, HalfWidth - thing.Radius), top + i * .22f);
            (thing.Row, thing.Roll) = (FindRow(), random.Range(-.6f, .6f));
            _things.Add(thing);
        }
        _calmSteps = 0;
    }

    /// <summary>What lies nearest to a nose over the heap, the nearest first.</summary>
    /// <param name="x">Metres from the middle.</param>
    public IReadOnlyList<HeapThing> Nearest(float x, int count) => [.. _things.OrderBy(thing => Vector2.Distance(thing.Place, new(x, TopAt(x)))).Take(count)];

    /// <summary>How high the heap is there.</summary>
    public float TopAt(float x) =>
        _things.Where(thing => MathF.Abs(thing.Place.X - x) < thing.Radius + .3f).Select(thing => thing.Place.Y + thing.Radius).DefaultIfEmpty(0).Max();

    public void Remove(IEnumerable<HeapThing> things)
    {
        foreach (var thing in things)
            _things.Remove(thing);
        _calmSteps = 0;
    }

    public void Update(float seconds)
    {
        // After a long frame things go on falling where they were, rather than all the way at once.
        for (_due = Math.Min(_due + seconds, .05f); _due > 0; _due -= Step)
            if (_calmSteps < 60)
                Move();
    }

    /// <summary>Puts everything where it will lie once it has come to rest.</summary>
    public void Settle()
    {
        for (var step = 0; step < 1200 && _calmSteps < 60; step++)
            Move();
    }

    /// <summary>The row for the next thing. The front one is filled first, since the player judges by it; the others take what it can't hold.</summary>
    int FindRow()
    {
        float[] full = [.. Enumerable.Range(0, Rows).Select(row => _things.Where(thing => thing.Row == row).Sum(thing => MathF.PI * thing.Radius * thing.Radius))];
        return Array.FindIndex(full, area => area < Room) is >= 0 and var free ? free : Array.IndexOf(full, full.Min());
    }

    void Move()
    {
        foreach (var thing in _things)
        {
            var way = (thing.Place - thing.Before) * Air;
            thing.Before = thing.Place;
            thing.Place += way - new Vector2(0, Gravity * Step * Step);
        }
        for (var round = 0; round < Rounds; round++)
        {
            for (var i = 0; i < _things.Count; i++)
                for (var j = i + 1; j < _things.Count; j++)
                    Part(_things[i], _things[j]);
            foreach (var thing in _things)
                Hold(thing);
        }
        var farthest = 0f;
        foreach (var thing in _things)
        {
            var way = thing.Place - thing.Before;
            thing.Roll -= way.X / thing.Radius * .5f;
            farthest = MathF.Max(farthest, way.Length());
            // Things that touch rub against each other, or the heap would flow apart.
            if (thing.Touches)
                thing.Before = thing.Place - way * Grip;
            thing.Touches = false;
        }
        _calmSteps = farthest < Calm ? _calmSteps + 1 : 0;
    }

    /// <summary>Two things can't be in the same place.</summary>
    static void Part(HeapThing one, HeapThing other)
    {
        var (apart, needed) = (one.Place - other.Place, one.Radius + other.Radius);
        if (one.Row != other.Row || apart.LengthSquared() >= needed * needed)
            return;
        var distance = apart.Length();
        var push = (distance < .001f ? Vector2.UnitY : apart / distance) * (needed - distance);
        var share = other.Radius / needed;
        one.Place += push * share;
        other.Place -= push * (1 - share);
        one.Touches = other.Touches = true;
    }

    static void Hold(HeapThing thing)
    {
        // The walls lean in a little, or coins would stand on each other along them, up to the roof.
        const float lean = .1f, roof = 5;
        var side = HalfWidth - thing.Radius - lean * Math.Clamp(thing.Place.Y - thing.Radius, 0, roof);
        var (x, y) = (Math.Clamp(thing.Place.X, -side, side), Math.Max(thing.Place.Y, thing.Radius));
        thing.Touches |= thing.Place.Y < y;
        thing.Place = new(x, y);
    }
}
