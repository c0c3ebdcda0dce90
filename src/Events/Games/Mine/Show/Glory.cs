using System.Numerics;

namespace Events;

/// <summary>Rays and light around something that was just found.</summary>
sealed class Glory(MineLight light) : Component
{
    readonly SpriteRenderer _rays = new() { Sprite = Surfaces.Rays(0xFFE9A0, 512, 14), Order = -1 };
    MineLamp? _lamp;

    /// <summary>The strength of the light, from 0 to 1.</summary>
    public float Power
    {
        set
        {
            _rays.Tint = Color.White.WithAlpha(Math.Clamp(value, 0, 1) * .8f);
            _lamp?.Power = Math.Clamp(value, 0, 1);
        }
    }

    /// <param name="size">The width of the thing, in metres.</param>
    public void Shine(Vector3 place, float size)
    {
        Transform.LocalPosition = place - new Vector3(0, 0, size * .6f);
        _rays.Size = new(size * 2.6f);
        _lamp ??= light.Add(place + new Vector3(-.5f, 1, 1) * size, size * 2.4f, new(3, 2.6f, 2));
        this.TurnTo(new(0, 0, 70), 4).From(default).Unscaled();
    }

    protected override void OnCreate() => Node.Add(_rays);

    protected override void OnDestroy()
    {
        if (_lamp is not null)
            light.Remove(_lamp);
    }
}
