using System.Numerics;
using static Engine.Finish;

namespace Stories;

/// <summary>What is left of a charger after its service. It hides the charger of the level, which is whole again once this is gone.</summary>
sealed class BrokenCharger(Node wreck, ParticleSystem smoke, ParticleSystem sparks) : Component
{
    /// <summary>Where the chargers stand on their lot.</summary>
    public const float Z = Parking.Middle;

    static Mesh Wreck => field ??= Build("broken charger", mesh =>
    {
        Finish soot = Satin(0x4A5266), dark = 0x2B2C33;
        mesh.Box(new(0, .1f, 0), new(.76f, .7f, .58f), Satin(0xC9D2DC), .12f, new(1.02f, 1));
        using (mesh.At(.05f, .74f, 0, pitch: 8, roll: 17))
            mesh.Box(default, new(.78f, 1.12f, .6f), Satin(0xDDE4EA), .16f).Box(new(-.1f, .5f, .29f), new(.46f, .38f, .06f), dark, .04f)
                .Box(new(.2f, .25f, .28f), new(.2f, .2f, .08f), soot, .05f).Tube([new(-.28f, .62f, .33f), new(-.05f, .68f, .34f), new(.1f, .56f, .34f)], .014f, 0xFFFFFF, sides: 4);
        mesh.Tube([new(.3f, 1.1f, .1f), new(.62f, .8f, .3f), new(.5f, .1f, .7f), new(.05f, .07f, .95f), new(-.3f, .08f, .8f)], .055f, 0x1FBF63, sides: 6);
        mesh.Box(new(-.5f, .05f, .7f), new(.3f, .05f, .22f), Satin(0xB9F3FF), .01f).Box(new(.7f, .05f, .2f), new(.2f, .05f, .3f), soot, .01f);
    });

    public static BrokenCharger Make(Vector3 place)
    {
        var wreck = new Node("wreck") { ActiveSelf = false };
        wreck.Add(new MeshRenderer { Mesh = Wreck, Material = SignPainter.Material, Moves = true });
        var (smoke, sparks) = (Fx.Soot(.6f), Fx.Sparks());
        var charger = new BrokenCharger(wreck, smoke, sparks);
        var node = new Node("charger") { charger, wreck, new Node("smoke") { smoke }.At(0, 1.7f), new Node("sparks") { sparks }.At(0, 1.2f, .4f) };
        (node.Transform.Position, node.Transform.LocalScale) = (place, new(.8f));
        return charger;
    }

    public void Hit(bool isBroken)
    {
        Fx.Play(Node, Fx.Hit(), Transform.Position + new Vector3(0, 1.2f, .5f));
        if (!isBroken)
            return;
        wreck.ActiveSelf = true;
        _ = wreck.PunchScale(new Vector3(.14f, .3f, .14f), .5f).Link(wreck);
        smoke.Play();
        sparks.Play();
    }

    public void Mend()
    {
        wreck.ActiveSelf = false;
        smoke.Stop();
        sparks.Stop();
        Fx.Play(Node, Fx.Fountain(Icon.Star, 9, .8f), Transform.Position + Vector3.UnitY * 1.4f);
    }

    static Mesh Build(string name, Action<MeshBuilder> shape)
    {
        var mesh = new MeshBuilder { CloseUp = true };
        shape(mesh);
        return mesh.Build(name);
    }
}
