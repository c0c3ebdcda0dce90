using System.Numerics;
using static Engine.Finish;

namespace Offers;

/// <summary>A cell for treasure, with three locks. Its front falls open when the last of them is gone.</summary>
sealed class SheriffsCage
{
    const float Wide = 6, Deep = 3.4f, High = 3.9f, Foot = .45f;

    static readonly Lighting Lantern = Lighting.Display with
    {
        ToSun = new(-.25f, 1, .9f), Sun = new Vector3(1, .84f, .58f) * 3.1f, Sky = new Vector3(.3f, .62f, .9f) * .7f, Bounce = new Vector3(.9f, .6f, .3f) * .5f,
        Rim = .8f, Surfaces = new(.86f),
    };

    readonly Node _front = new("front") { Grille.Placed(shadow: false) };
    readonly Dictionary<SkeletonKey, Node> _locks = [];

    /// <param name="loot">Behind the bars, from left to right.</param>
    public SheriffsCage(Kit kit, float width, float height, params ReadOnlySpan<ChestModel> loot)
    {
        // The cell throws no shadow: its roof would leave the treasure in the dark.
        var scene = new Node("cell") { Cell.Placed(shadow: false), _front };
        _front.Transform.LocalPosition = new(0, Foot, Deep / 2);
        for (var i = 0; i < loot.Length; i++)
        {
            var lid = loot[i].Lid.Placed(0, ChestModel.Hinge.Y, ChestModel.Hinge.Z, 1, 0, 104);
            var chest = new Node("chest") { loot[i].Open.Placed(), lid };
            chest.Transform.SetPose(new((i - (loot.Length - 1) / 2f) * 2.72f, .95f, -.3f), Rotations.Yaw((i - (loot.Length - 1) / 2f) * -12));
            chest.Transform.LocalScale = new(.58f);
            scene.Add(chest);
        }
        foreach (var (i, (key, look)) in KeyLook.All.Index())
            scene.Add(_locks[key] = look.Padlock.Placed((i - 1) * 1.8f, .72f, 2.02f, 1.02f));
        View = kit.Stage(scene, width, height, default, 7, 9, 0, 20, Lantern);
        View.Frame(width / height);
    }

    public ModelView View { get; }

    static Mesh Cell => Stages.Model("sheriff's cell", mesh =>
    {
        Finish iron = Paint(0x5A6A88), dark = Satin(0x39465F), gold = Paint(0xF5AC2A);
        mesh.Slab(-Wide / 2 - .25f, Wide / 2 + .25f, -Deep / 2 - .25f, Deep / 2 + .25f, 0, .42f, .3f, dark, .1f)
            .Slab(-Wide / 2 - .1f, Wide / 2 + .1f, -Deep / 2 - .1f, Deep / 2 + .1f, .4f, .1f, .2f, Satin(0x8A4A26), .02f)
            .Slab(-Wide / 2 - .25f, Wide / 2 + .25f, -Deep / 2 - .25f, Deep / 2 + .25f, High, .46f, .3f, dark, .12f);
        foreach (var y in new[] { .14f, High + .14f })
            mesh.Slab(-Wide / 2 - .28f, Wide / 2 + .28f, -Deep / 2 - .28f, Deep / 2 + .28f, y, .14f, .3f, gold, .03f);
        foreach (var x in new[] { -1, 1 })
        {
            foreach (var z in new[] { -1, 1 })
                mesh.Box(new(x * Wide / 2, .4f, z * Deep / 2), new(.38f, High - .4f, .38f), iron, .1f)
                    .Ball(new(x * (Wide / 2 + .02f), High + .56f, z * (Deep / 2 + .02f)), new(.22f), gold);
            for (var i = -1; i <= 1; i++)
                mesh.Cylinder(new(x * Wide / 2, Foot, i * .8f), .085f, High - Foot, iron, sides: 12);
        }
        // A block for the loot to stand on.
        mesh.Box(new(0, .48f, -.3f), new(5.3f, .48f, 1.8f), Satin(0xB5662E), .06f);
    });

    /// <summary>The front, standing on its hinges.</summary>
    static Mesh Grille => Stages.Model("grille", mesh =>
    {
        Finish iron = Paint(0x5A6A88), gold = Paint(0xF5AC2A);
        for (var i = -4; i <= 4; i++)
            if (i != 0)
                mesh.Cylinder(new(i * Wide / 9.4f, 0, 0), .085f, High - Foot, iron, sides: 12);
        mesh.Box(new(0, .33f, .06f), new(Wide, .3f, .24f), iron, .07f);
        for (var i = -5; i <= 5; i++)
            mesh.Ball(new(i * .53f, .48f, .19f), new(.06f, .06f, .04f), gold, 1);
    });

    public void Show(Func<SkeletonKey, bool> isOpen)
    {
        foreach (var (key, padlock) in _locks)
            padlock.ActiveSelf = !isOpen(key);
    }

    /// <summary>The lock springs open and drops to the floor.</summary>
    public void Drop(SkeletonKey key)
    {
        var padlock = _locks[key];
        var (place, resting) = (padlock.Transform, padlock.Transform.LocalPosition);
        padlock.ActiveSelf = true;
        new Sequence(padlock.Transform).Unscaled()
            .Append(Tween.Between(0, 1, .16f, up => place.LocalPosition = resting + new Vector3(0, up * .22f, up * .2f)).Ease(Ease.OutQuad))
            .Append(Tween.Between(0, 1, .4f, fall =>
            {
                place.LocalPosition = resting + new Vector3(fall * .3f, .22f - fall * 3.6f, .2f + fall * .6f);
                place.LocalRotation = Rotations.Euler(fall * 50, 0, fall * -70);
            }).Ease(Ease.InQuad))
            .OnKill(() =>
            {
                padlock.ActiveSelf = false;
                place.SetPose(resting, Quaternion.Identity);
            });
    }

    public void FallOpen() => Tween.Between(0, 96, .6f, tilt => _front.Transform.LocalRotation = Rotations.Euler(tilt, 0)).Ease(Ease.OutBounce).Unscaled().For(_front.Transform);
}
