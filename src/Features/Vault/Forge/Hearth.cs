using System.Numerics;

namespace Features;

/// <summary>The furnace behind a window, as wide as it has to be.</summary>
sealed class Hearth(ModelView view) : Component
{
    const float Metres = 7.2f, ScreenWidth = 1320;

    protected override void OnEnable() => OnRectSizeChanged();
    protected override void OnRectSizeChanged() => view.Width = Metres * Rect.Width / ScreenWidth;
}

static partial class VaultParts
{
    public static Hearth Hearth(this Kit kit)
    {
        var (mesh, decals) = (new MeshBuilder { CloseUp = true }, new Decals());
        Furnace.Build(mesh, decals, width: 34);
        var model = new Node("furnace") { new MeshRenderer { Mesh = mesh.Build("furnace"), Material = decals.Material }, decals };
        var view = Make("fire", new ModelView(model) { Middle = new(0, .5f, 0), Pitch = 5, FieldOfView = 15, Lighting = Furnace.Light, Detail = 1 }).Fill();
        return Make("hearth", new Hearth(view)).Fill().With(view);
    }
}
