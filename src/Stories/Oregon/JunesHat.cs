namespace Stories;

/// <summary>June's hat apart from June, for scenes in which it hops, or lies somewhere else.</summary>
static class JunesHat
{
    /// <summary>June without her hat, while it is somewhere else.</summary>
    public static readonly PersonLook BareHeaded = Cast.June with { Name = "June-bare-headed", Hat = null };

    static readonly Prop Worn = new("restless hat", mesh =>
    {
        using (mesh.At(y: Physique.HeadHeight * .49f, turn: 180, scale: Physique.HeadHeight))
            Build(mesh);
    })
    { IsCloseUp = true };

    public static void Build(MeshBuilder mesh) => Hat.Cowboy(new(mesh, Cast.June.Head, new TorsoShape(1, 1), fine: true), Cast.June);

    /// <summary>Gives June a hat that can hop on her head.</summary>
    public static Node Loosen(Hero june)
    {
        june.ChangeInto(BareHeaded);
        var hat = Worn.Moving();
        june.Node.Find(Physique.Head)!.Add(hat);
        return hat;
    }
}
