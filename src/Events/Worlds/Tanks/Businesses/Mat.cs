namespace Events;

/// <summary>The ground of a business: soft, with a rim that one may drive over.</summary>
static class Mat
{
    /// <summary>Metres that the rim is wide, and how far it stands out.</summary>
    const float Rim = .5f, Out = .28f;

    public static void Edge(this Lot lot, Finish rim) => lot.Mesh.Loft(
        [Ring(0, Out, 1.2f), Ring(Lot.Floor + .06f, Out - .08f, 1.15f), Ring(Lot.Floor + .06f, -Rim, .8f), Ring(Lot.Floor, -Rim - .05f, .75f)], [rim], Caps.None);

    static System.Numerics.Vector3[] Ring(float height, float beyond, float corner) => Engine.Ring.Rectangle(
        height, -Lot.Width / 2 - beyond, Lot.Width / 2 + beyond, -Lot.Back - beyond, Lot.Front + beyond, corner);
}
