namespace Art;

/// <summary>People and cars that are part of a model. They keep still, so they cost no more than a bush.</summary>
static class Bystanders
{
    /// <param name="who">The person's number in the crowd.</param>
    /// <param name="turn">At 180 the person looks south, at the player.</param>
    public static MeshBuilder Person(this MeshBuilder mesh, int who, Clip doing, float x, float z, float turn = 180, float y = 0) =>
        mesh.Person(Crowd.Drivers[who], doing, x, z, turn, y);

    public static MeshBuilder Person(this MeshBuilder mesh, PersonLook look, Clip doing, float x, float z, float turn = 180, float y = 0)
    {
        var figure = new Node(look.Name) { new Figure(look, fine: false).Build() };
        doing.Freeze(figure, doing == Move.Cheer ? doing.Length * .34f : doing.Length / 2);
        using (mesh.At(x, y, z, turn, Physique.Scale))
            return mesh.Copy(figure);
    }

    /// <param name="turn">At 0 the car looks north.</param>
    public static MeshBuilder Parked(this MeshBuilder mesh, CarModel car, Finish paint, float x, float z, float turn, float y = 0)
    {
        using (mesh.At(x, y, z, turn))
            car.Build(mesh, paint, 0xFFFFFF);
        return mesh;
    }
}
