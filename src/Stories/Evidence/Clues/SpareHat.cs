/*
 * Sets a hat at one and a half times its size and puts a price tag in front of it; the tag's box
 * and its print share one placement, so they tilt together.
 */
namespace Stories;

partial class Clues
{
    /// <summary>One of the 900 copies of June's hat.</summary>
    public static readonly Trinket SpareHat = new("spare hat", (mesh, decals) =>
    {
        using (mesh.At(0, -.55f, 0, scale: 1.5f))
            mesh.Hat(0xF4E0B8);
        using (mesh.At(.86f, -.42f, 1.14f, roll: -10))
        {
            mesh.Box(new(0, -.3f, -.05f), new(1.06f, .62f, .06f), 0xFFFFFF, .03f);
            decals.Paint(mesh, Side.Upright(new(0, -.26f, .02f), .98f, .54f), canvas =>
            {
                canvas.Fill(Shape.Box(0, 0, 98, 54), 0xFFE04A, 0xFFB020);
                canvas.Text("$9.99", 49, 39, 32, 0xC01E34);
            }, fine: 3);
        }
    }, -12, 12);
}
