namespace Events;

/// <summary>The ground of houses that the player can't run.</summary>
static class PavedLot
{
    const int Stripes = 12;

    /// <summary>Lays the ground, with a warning along its southern edge, in case somebody comes by with a mountain.</summary>
    public static void Pave(MeshBuilder mesh, float width, float depth, Finish warning)
    {
        mesh.Slab(-width / 2, width / 2, -depth / 2, depth / 2, -.05f, .2f, .9f, 0xFBEFD8)
            .Slab(-width / 2 + .3f, width / 2 - .3f, -depth / 2 + .3f, depth / 2 - .3f, .1f, .06f, .7f, 0xC8B4DC, .005f, smoothing: 170);
        var (step, front) = ((width - 1.4f) / Stripes, depth / 2 - .5f);
        for (var i = 0; i < Stripes; i++)
        {
            var x = i * step - width / 2 + .7f;
            mesh.Quad(new(x, .175f, front), new(x + step / 2, .175f, front), new(x + step / 2 + .3f, .175f, front - .5f), new(x + .3f, .175f, front - .5f), warning);
        }
    }
}
