using System.Numerics;

namespace Gallery;

/// <summary>Cars, businesses and chests on a plain ground.</summary>
sealed class Models : IExhibits
{
    public IEnumerable<Exhibit> List()
    {
        foreach (var (car, paint) in Cars.All.Zip([.. CarPaint.All, .. CarPaint.All]))
            yield return new("cars", Label(car.Name), game =>
                Display(game, 5, new MeshRenderer { Mesh = car.Mesh(paint), Material = SignPainter.Material, Tint = paint.Body }, turn: 150));
        foreach (var building in Buildings.All)
            foreach (var look in Enum.GetValues<BuildingLook>())
                yield return new("buildings", Label($"{building.Name}-{look}"), game => Display(game, 19, building.Alone(look)));
        foreach (var chest in ChestModel.All)
            yield return new("chests", Label(chest.Name), game =>
                Display(game, 6, new MeshRenderer { Mesh = chest.Open, Material = SignPainter.Material }));
    }

    static string Label(string name) => name.Replace(' ', '-').ToLowerInvariant();

    /// <summary>Shows a thing of about the given width from the front and above.</summary>
    static void Display(Runtime game, float width, MeshRenderer thing, float turn = 0)
    {
        thing.Moves = true;
        var middle = thing.Mesh!.Bounds.Center;
        var camera = new Node("camera")
        {
            new Camera
            {
                Lens = new(24, 1, 300), Lighting = Lighting.Display, Backdrop = Backdrop.Color, BackdropColor = Color.Hex(0xF9C98F),
            },
        };
        var distance = width / .4f / MathF.Min(1, game.Screen.Size.X / game.Screen.Size.Y);
        camera.Transform.SetPose(
            middle + Vector3.Normalize(new(.5f, .75f, 1)) * distance, Rotations.Look(-new Vector3(.5f, .75f, 1)));
        game.Scenes.Active.Add(camera);
        var node = new Node("thing") { thing };
        node.Transform.LocalRotation = Rotations.Yaw(turn);
        game.Scenes.Active.Add(node);
    }
}
