using System.Numerics;

namespace Events;

/// <summary>One of the mine's lights, which can be out, or carried.</summary>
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

    /// <summary>From 0 to 1.</summary>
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
