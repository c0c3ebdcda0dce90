/*
 * Hangs a white label with two coloured bars from a thread beside the head; the bars are moved
 * .012 forward so that they show on its front.
 */
namespace Art;

partial class Extra
{
    /// <summary>The label of a foam head: one size fits all.</summary>
    public static void SizeTag(Sculptor on, PersonLook look)
    {
        on.Strand(0xFFFFFF, [new(-.62f, -.36f, .42f), new(-.7f, -.46f, .5f)], [.012f, .012f]);
        using (on.Mesh.At(-.72f, -.5f, .52f, turn: -24, roll: 12))
            on.Mesh.Box(new(0, -.2f, 0), new(.24f, .2f, .02f), 0xFFFFFF, .01f)
                .Box(new(0, -.09f, .012f), new(.16f, .03f, .01f), 0xE8392F, 0)
                .Box(new(0, -.15f, .012f), new(.12f, .025f, .01f), 0x2E3244, 0);
    }
}
