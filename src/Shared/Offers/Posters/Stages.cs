using System.Numerics;

namespace Shared;

/// <summary>Puts models on a stage between the parts of a poster.</summary>
static class Stages
{
    /// <summary>Models that posters have in common are built once.</summary>
    static readonly MeshShelf<string> Shelf = new();

    public static Mesh Model(string name, Action<MeshBuilder> build) => Shelf.Get(name, () =>
    {
        var mesh = new MeshBuilder { CloseUp = true };
        build(mesh);
        return mesh.Build(name);
    });

    /// <summary>The model of a thing that is sold in the shop, to be put among others.</summary>
    public static Mesh Model(Trinket ware) => Model(ware.Name, ware.Build);

    public static Node Placed(this Mesh mesh, float x = 0, float y = 0, float z = 0, float scale = 1, float yaw = 0, float pitch = 0, float roll = 0,
        bool shadow = true)
    {
        var node = new Node(mesh.Name) { new MeshRenderer { Mesh = mesh, Material = SignPainter.Material, CastsShadow = shadow } };
        node.Transform.SetPose(new(x, y, z), Rotations.Euler(pitch, yaw, roll));
        node.Transform.LocalScale = new(scale);
        return node;
    }

    /// <param name="middle">What the camera looks at.</param>
    /// <param name="across">Metres that fit into the picture.</param>
    public static ModelView Stage(this Kit _, Node scene, float width, float height, Vector3 middle, float across, float pitch, float yaw, float fov, Lighting light) =>
        Make(scene.Name, new ModelView(scene) { Pitch = pitch, Yaw = yaw, FieldOfView = fov, Lighting = light, Middle = middle, Width = across, Detail = 1.5f }, width, height);

    /// <summary>Shows more at both sides, without changing the size of what is seen.</summary>
    public static void Open(this ModelView view, float width)
    {
        view.Width *= width / view.Rect.Width;
        view.Rect.Width = width;
    }

    /// <summary>A soft shadow behind something large.</summary>
    public static Image Shade(this Kit _, float width, float height, float alpha = .8f)
    {
        var shade = Picture(Surfaces.Halo(0x08042A), width, height);
        shade.Alpha = alpha;
        return shade;
    }

    /// <summary>Gives somebody a pose as soon as the model is shown.</summary>
    public static ModelView Posing(this ModelView view, Node person, string pose)
    {
        view.Node.Add(new Pose(person.Require<Animator>(), pose));
        return view;
    }

    sealed class Pose(Animator person, string name) : Component
    {
        protected override void OnEnable() => person.SetTrigger(name);
    }
}
