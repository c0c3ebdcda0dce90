using System.Numerics;

namespace Events;

/// <summary>What a lamp leaves on wet stones: a pool at its foot, and a streak that reaches towards whoever looks.</summary>
static class Lamplight
{
    /// <param name="toStreet">1 where the street lies to the right.</param>
    public static Node[] At(float x, float z, int toStreet) => [Lying(new(9, 9), x, z, .28f), Lying(new(1.5f, 6.5f), x + toStreet * 1.7f, z - 2.6f, .37f)];

    static Node Lying(Vector2 size, float x, float z, float strength) => SoftLight.Of("light", size, Color.Hex(0xFFC070, strength), shines: true).At(x, .1f, z);
}
