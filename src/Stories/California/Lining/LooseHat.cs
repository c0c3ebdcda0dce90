namespace Stories;

/// <summary>June's hat in both of Lily's hands.</summary>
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
