using System.Numerics;

namespace Game;

/// <summary>What a car leaves behind off the road: dust in the air, and the tracks of its rear wheels.</summary>
sealed class SandTrails
{
    /// <summary>Just over the sand that covers a driveway.</summary>
    const float Height = .1f;

    static readonly Color Dust = Color.Hex(0xF3DDB8), Rut = Color.Hex(0x8A5A32);

    readonly ParticleSystem _dust = Fx.Trail(Dust);
    readonly List<Trail> _ruts = [];

    public SandTrails(Node car, CarWheelSet wheels)
    {
        var (rear, halfTrack) = (-wheels.Axles[^1].Ahead, wheels.Axles[^1].HalfTrack);
        Add(_dust, new(0, .25f, rear + .3f));
        foreach (var side in new[] { -1, 1 })
        {
            _ruts.Add(new()
            {
                Time = 3, Lies = true, Emits = false, Width = (.36f, .3f), Colors = new((0, Rut.WithAlpha(.75f)), (1, Rut.WithAlpha(0))),
            });
            Add(_ruts[^1], new(side * (halfTrack - .1f), Height, rear));
        }

        void Add(Component part, Vector3 place)
        {
            var node = new Node("sand") { part };
            node.Transform.LocalPosition = place;
            car.Add(node);
        }
    }

    public void Play()
    {
        _dust.Play();
        foreach (var rut in _ruts)
            rut.Emits = true;
    }

    /// <summary>What is there fades by itself.</summary>
    public void Stop()
    {
        _dust.Stop();
        foreach (var rut in _ruts)
            rut.Emits = false;
    }
}
