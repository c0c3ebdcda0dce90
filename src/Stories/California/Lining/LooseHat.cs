namespace Stories;

/// <summary>June's, in both hands of somebody who can add up.</summary>
static class LooseHat
{
    public static Mesh Mesh => field ??= Build();

    static Mesh Build()
    {
        var mesh = new MeshBuilder { CloseUp = true };
        using (mesh.At(0, -.12f, -.16f, turn: 180, scale: .44f))
            Hat.Cowboy(new(mesh, Cast.June.Head, new TorsoShape(1, 1), fine: true), Cast.June);
        return mesh.Build("loose hat");
    }
}
