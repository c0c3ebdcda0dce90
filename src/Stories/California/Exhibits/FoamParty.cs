using System.Numerics;
using Gallery;
using static System.MathF;
using static Engine.Finish;
using static Stories.FilmSet;

namespace Stories;

/// <summary>Do Come In: torches at a gas station. The crew has been waiting for this since the fire drill.</summary>
sealed class FoamParty : IExhibits
{
    static readonly Finish White = new(Color.White, (Surface)76);
    static readonly Stance Stand = new() { Body = new(0, -.01f, 0), LeftHand = new(.03f, 0, .02f), RightHand = new(.03f, 0, .02f) };
    static readonly Stance Welcome = Stand with { Chest = new(-6, 0, 0), Head = new(-6, 0, 6), LeftHand = new(.34f, .5f, .14f), RightHand = new(.3f, .56f, .14f), LeftFist = (0, 0), RightFist = (1, 1), Elbows = (.5f, .5f) };
    static readonly Stance Spraying = Stand with
    {
        Body = new(0, -.05f, 0), BodyTilt = new(-6, 0, 0), Chest = new(-4, 8, 0), LeftHand = new(-.08f, .3f, .3f), RightHand = new(-.04f, .22f, .16f), LeftFist = (.9f, .9f), RightFist = (.9f, .9f), Elbows = (.3f, .4f),
        LeftFoot = new(.07f, 0, .14f), RightFoot = new(.06f, 0, -.12f),
    };

    public IEnumerable<Exhibit> List() => [new("california", "california-foam", Show)];

    static void Show(Runtime game)
    {
        var plan = Campaign.Levels[16];
        var set = new FilmSet(game, plan, _ => BuildingLook.Renovated);
        var site = set.Map.Sites[0];
        set.Film(site.At(0, 4.6f, 0), -8, 18.5f, 15, 2.9f, 32);

        set.Put(Make("foam", mesh => Heap(mesh, 2.75f, 1.55f, 260, 3, .78f), shadow: false), new(.1f, .1f, -1.6f));
        set.Put(Make("foam", mesh => Heap(mesh, 1.5f, .8f, 150, 8, .7f), shadow: false), new(-2.4f, .1f, .4f));
        set.Put(Make("foam", mesh => Heap(mesh, 1.6f, .9f, 150, 5, .7f), shadow: false), new(2.6f, .1f, -.2f));
        set.Put(Make("foam", mesh => Heap(mesh, 1.7f, 1.05f, 230, 12, .66f), shadow: false), new(.15f, .1f, .75f));
        set.Put(Make("foam", Flecks), new(0, .17f, 1.6f));

        var friend = set.Play(Friends.Member(10), Welcome, Mood.Happy, new(.1f, .35f, -.1f), 180, size: 1.12f);
        set.Put(Make("sundae", Sundae), set.Over(friend, .08f) + new Vector3(0, 0, -.05f));
        set.Give(friend, 1, Torches.Out(), size: 1.15f);
        foreach (var (i, (x, y, z, yaw)) in new[] { (-1.75f, .15f, -2.2f, 160f), (1.85f, .25f, -2.5f, 200), (-.6f, .8f, -3.3f, 172), (3, -.1f, -1.2f, 205) }.Index())
        {
            var other = set.Play(Friends.Member(i + 1), Welcome, i % 2 == 0 ? Mood.Surprised : Mood.Happy, new(x, y, z), yaw);
            set.Give(other, 1, Torches.Out());
            set.Put(Make("blob", mesh => Heap(mesh, .34f, .2f, 9, i + 20, .5f)), set.Over(other, .1f));
        }

        var crew = Crowd.Workers(Color.Hex(0xE8392F));
        foreach (var (i, (x, z, yaw, aim)) in new (float, float, float, Vector3)[] { (-1.84f, 3, 84f, new Vector3(1.1f, 1, -1.6f)), (1.88f, 3.2f, 278, new Vector3(-1.15f, 1, -1.9f)) }.Index())
        {
            var worker = set.Play(crew[i * 2], Spraying with { Head = new(-4, i == 0 ? 30 : -30, 0) }, Mood.Grin, new(x, 0, z), yaw);
            var bottle = set.Give(worker, 1, Make("extinguisher", Extinguisher), yaw, size: 1.25f);
            set.Put(Make("jet", mesh => Jet(mesh, aim, i), shadow: false), set.Muzzle(worker));
        }
        set.Put(Make("bubbles", Bubbles), default);
        set.Say("The nicest welcome we've EVER had!", set.Over(friend, .76f));
    }

    /// <summary>Where they hide no face.</summary>
    static void Bubbles(MeshBuilder mesh)
    {
        foreach (var (x, y, z, size) in new[] { (1.75f, 3.9f, 0f, .15f), (2.25f, 4.35f, 0, .09f), (1.25f, 4.5f, .2f, .07f), (-2.7f, 3.6f, 0, .07f), (-.5f, 1.55f, 2.6f, .09f), (.95f, 1.3f, 2.7f, .07f), (.45f, 1.75f, 2.5f, .05f), (-1.2f, .6f, 3, .08f), (1.1f, .5f, 3.4f, .1f) })
            mesh.Ball(new(x, y, z), new(size), Glass(0xD4F0FF), 3).Ball(new(x - size * .36f, y + size * .4f, z + size * .76f), new(size * .24f), Lamp(0xFFFFFF), 1);
    }

    /// <summary>A hill of it.</summary>
    static void Heap(MeshBuilder mesh, float radius, float height, int count, int seed, float size = 1)
    {
        var random = new Random(seed);
        for (var i = 0; i < count; i++)
        {
            var (turn, out_) = (i * 2.399f, Sqrt((i + .5f) / count));
            var up = height * Pow(Max(0, 1 - out_ * out_), .7f);
            var ball = (.2f + random.NextSingle() * .26f) * size * (1.15f - .4f * out_) * Min(1, radius);
            mesh.Ball(new(Cos(turn) * out_ * radius, up * (.75f + random.NextSingle() * .4f), Sin(turn) * out_ * radius * .8f), new(ball, ball * .88f, ball), White, 1);
        }
    }

    static void Flecks(MeshBuilder mesh)
    {
        var random = new Random(4);
        for (var i = 0; i < 26; i++)
        {
            var size = .07f + random.NextSingle() * .16f;
            mesh.Ball(new(random.NextSingle() * 6.4f - 3.2f, 0, random.NextSingle() * 4.4f - 1.6f), new(size * 1.3f, size * .6f, size), White, 2);
        }
    }

    /// <summary>With a cherry, because the crew does things properly.</summary>
    static void Sundae(MeshBuilder mesh)
    {
        foreach (var (y, radius, thick) in new[] { (.02f, .36f, .17f), (.2f, .25f, .15f), (.35f, .14f, .12f) })
            mesh.Tube([.. Enumerable.Range(0, 19).Select(i => i * Tau / 18).Select(a => new Vector3(Cos(a) * radius, y + a * .012f, Sin(a) * radius))], thick, White, sides: 12);
        mesh.Ball(new(0, .14f, 0), new(.3f, .3f, .3f), White, 2).Ball(new(0, .56f, 0), new(.12f), Paint(0xE01838), 3).Tube([new(0, .66f, 0), new(.04f, .78f, 0), new(.12f, .86f, 0)], .016f, 0x4C8A3C, sides: 6)
            .Ball(new(-.04f, .6f, .1f), new(.03f), Lamp(0xFFFFFF), 1);
    }

    static void Extinguisher(MeshBuilder mesh) => mesh.Cylinder(new(.02f, -.44f, .04f), .115f, .42f, Satin(0xE8392F), sides: 16, bevel: .04f).Cylinder(new(.02f, -.02f, .04f), .04f, .1f, Satin(0xC9CFD8), sides: 10)
        .Box(new(.02f, -.3f, .04f), new(.236f, .13f, .236f), 0xFFFFFF, .1f).Tube([new(.02f, .05f, .04f), new(0, .13f, -.12f), new(-.04f, .1f, -.3f)], .03f, 0x2E3244, sides: 8);

    /// <summary>From the muzzle to where somebody is to be cheered up.</summary>
    static void Jet(MeshBuilder mesh, Vector3 to, int seed)
    {
        var random = new Random(seed);
        Vector3 At(float t) => to * t + new Vector3(0, Sin(t * PI) * .34f, 0);
        mesh.Tube([.. Enumerable.Range(0, 12).Select(i => At(i / 11f))], .035f, White, .17f, 12);
        for (var i = 0; i < 60; i++)
        {
            var t = Sqrt(i / 59f);
            mesh.Ball(At(t) + new Vector3(random.NextSingle() - .5f, random.NextSingle() - .5f, random.NextSingle() - .5f) * .34f * t, new(.03f + t * .11f * (.6f + random.NextSingle())), White, 1);
        }
    }
}
