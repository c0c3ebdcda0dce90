namespace Features;

partial class Keepsakes
{
    public static readonly Trinket MuscleCar = new("muscle-car", mesh =>
    {
        using (mesh.At(turn: 212))
            Cars.MuscleCar.Build(mesh, 0xE8392F, 0xFFFFFF);
    }, 0, 17);
}
