using System.Numerics;

namespace Events;

/// <summary>A light in the mine, which can be switched and moved.</summary>
sealed class MineLamp(MineLight light, Vector3 place, float reach, Vector3 tone)
{
    public float Reach => reach;

    public Vector3 Place
    {
        get;
        set
        {
            light.IsChanged |= field != value;
            field = value;
        }
    } = place;

    /// <summary>The brightness, from 0 to 1.</summary>
    public float Power
    {
        get;
        set
        {
            light.IsChanged |= field != value;
            field = value;
        }
    } = 1;

    public NearLamp Seen(Vector3 stage) => new(stage + Place, reach, tone * Power);
}
