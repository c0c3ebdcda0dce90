using System.Numerics;

namespace Features;

/// <summary>The bench at the foot of the workshop's wall, and on it the red box with cards that wait to be turned over.</summary>
/// <param name="standsAside">In a window that lies, it leaves the middle to something else.</param>
sealed class Workbench(ModelView view, Node box, Node cards, Decals decals, bool standsAside) : Component
{
    /// <summary>Metres of the bench on a screen of usual width.</summary>
    const float Metres = 7.2f, ScreenWidth = 1320;

    readonly Dictionary<RarityLook, Mesh> _meshes = [];

    /// <summary>Shows the backs of cards that look out of the box, each in the colour of its rarity.</summary>
    public void Show(IReadOnlyList<RarityLook> backs)
    {
        cards.DestroyChildren();
        foreach (var (place, look) in backs.Index())
        {
            var aside = place - (backs.Count - 1) / 2f;
            var (distance, lean) = backs.Count < 5 ? (.4f, 8f) : (Math.Min(.26f, 1.6f / backs.Count), 5);
            var card = new Node("card") { new MeshRenderer { Mesh = MeshOf(look), Material = decals.Material } };
            card.Transform.LocalPosition = new(aside * distance, .62f - aside * aside * .02f, -.2f + place * .06f);
            card.Transform.LocalRotation = Rotations.Euler(0, 0, -aside * lean);
            cards.Add(card);
        }
    }

    /// <summary>The box jumps, and its cards rattle.</summary>
    public Tween Hop()
    {
        var floor = box.Transform.LocalPosition;
        return new Sequence(box).Unscaled().Link(Node)
            .Append(Tween.Between(0, 1, .42f, way => box.Transform.LocalPosition = floor + new Vector3(0, .35f * MathF.Sin(way * MathF.PI), 0)).Ease(Ease.Linear))
            .Append(box.ScaleTo(box.Transform.LocalScale, .35f).From(box.Transform.LocalScale * new Vector3(1.06f, .9f, 1.06f)).Ease(Ease.OutElastic));
    }

    protected override void OnEnable() => OnRectSizeChanged();

    protected override void OnRectSizeChanged()
    {
        view.Rect.Width = Rect.Width;
        view.Width = Metres * Rect.Width / ScreenWidth;
        // In a window that lies, the cards hang beside the bench and not above it. A narrow one has no room for the chosen thing.
        view.Middle = view.Middle with { X = !standsAside || !Lying.IsNow ? 0 : ChosenThing.HasRoom ? Metres / 2 : Metres * .72f };
    }

    Mesh MeshOf(RarityLook look)
    {
        if (_meshes.TryGetValue(look, out var known))
            return known;
        var mesh = new MeshBuilder { CloseUp = true };
        BenchModels.Card(mesh, decals, look);
        return _meshes[look] = mesh.Build("card");
    }
}

static partial class VaultParts
{
    /// <summary>The bench by day: the box in the light of the lamp, and a single card in its wrapping.</summary>
    public static Workbench Workbench(this Kit kit) => Bench(standsAside: true, 917, new(0, -.15f, 0), 11, new(1.02f, 0, -.85f), 4, .9f, (mesh, decals) =>
    {
        using (mesh.At(-2.26f, 0, -.75f, turn: -10, scale: .8f))
            BenchModels.Pack(mesh, decals);
        using (mesh.At(3.05f, 0, -1.25f, scale: .98f))
            BenchModels.Lamp(mesh);
        using (mesh.At(-1.05f, 0, -1.2f, scale: .9f, turn: 30))
            BenchModels.Mug(mesh);
    });

    /// <summary>The bench with the same box, near and in the middle.</summary>
    public static Workbench LootBench(this Kit kit) => Bench(standsAside: false, 1100, new(0, .2f, 0), 17, new(0, 0, -1.2f), 0, 1.42f, (mesh, _) =>
    {
        using (mesh.At(-2.75f, 0, -1.5f, turn: -30, scale: 1.15f))
            BenchModels.Vise(mesh);
        using (mesh.At(2.55f, 0, -1.5f, scale: 1.2f, turn: 20))
            BenchModels.Mug(mesh);
    });

    static Workbench Bench(
        bool standsAside, float height, Vector3 middle, float pitch, Vector3 boxPlace, float turn, float scale, Action<MeshBuilder, Decals> things)
    {
        var decals = new Decals();
        var (bench, toolbox) = (new MeshBuilder { CloseUp = true }, new MeshBuilder { CloseUp = true });
        BenchModels.Bench(bench);
        things(bench, decals);
        BenchModels.Toolbox(toolbox, decals);
        var cards = new Node("cards");
        var box = new Node("box") { new MeshRenderer { Mesh = toolbox.Build("toolbox"), Material = decals.Material } };
        box.Add(cards);
        box.Transform.LocalPosition = boxPlace;
        box.Transform.LocalRotation = Rotations.Yaw(turn);
        box.Transform.LocalScale = new(scale);
        var model = new Node("workshop") { new MeshRenderer { Mesh = bench.Build("bench"), Material = decals.Material }, decals };
        model.Add(box);
        var view = Make("bench", new ModelView(model) { Middle = middle, Pitch = pitch, FieldOfView = 16, Lighting = Portraits.ThingLight }, 1320, height)
            .At(Corner.Bottom, 0, -160);
        return Make("bench", new Workbench(view, box, cards, decals, standsAside)).Fill().With(view);
    }
}
