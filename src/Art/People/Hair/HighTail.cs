/*
 * A shell with a slanting front edge and a tail that leaves an accent tie at the back and swings
 * out to one side.
 */
namespace Art;

partial class Hair
{
    public static void HighTail(Sculptor on, PersonLook look)
    {
        var color = Strands(look);
        on.Shell(color, azimuth => Around(azimuth, .31f - .11f * HeadShape.Smooth(-.6f, .8f, azimuth)), .075f, (.02f, 14));
        on.Ball(look.Accent, new(0, .46f, -.5f), .1f);
        on.Strand(color,
            [new(.05f, .5f, -.55f), new(.34f, .52f, -.62f), new(.6f, .22f, -.56f), new(.64f, -.18f, -.46f), new(.56f, -.42f, -.4f)],
            [.11f, .17f, .18f, .13f, .03f], sides: 10);
        // The sweep stands out over the forehead, where a hat would sit.
        if (look.Hat is null)
            Sweep(on, color);
    }
}
