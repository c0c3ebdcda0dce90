using System.Numerics;

namespace Features;

/// <summary>The furnace behind a window, as wide as it has to be.</summary>
/// <param name="fire">Where the card is born, from the middle of the window.</param>
sealed class Hearth(ModelView view, Func<Vector2> fire) : Component
{
    const float Metres = 7.2f, ScreenWidth = 1320;

    /// <summary>Metres from the ground to the card.</summary>
    const float Card = 2.5f;

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        var unit = Metres / ScreenWidth;
        (view.Width, view.Middle) = (unit * Rect.Width, new(-fire().X * unit, Card - fire().Y * unit, 0));
    }
}

static partial class VaultParts
{
    public static Hearth Hearth(this Kit kit, Func<Vector2> fire)
    {
        var (mesh, decals) = (new MeshBuilder { CloseUp = true }, new Decals());
        Furnace.Build(mesh, decals, width: 42);
        var model = new Node("furnace") { new MeshRenderer { Mesh = mesh.Build("furnace"), Material = decals.Material }, decals };
        var view = Make("fire", new ModelView(model) { Pitch = 5, FieldOfView = 15, Lighting = Furnace.Light, Detail = 1 }).Fill();
        return Make("hearth", new Hearth(view, fire)).Fill().With(view);
    }
}
