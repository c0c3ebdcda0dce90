using System.Numerics;
using Gallery;
using static Engine.Finish;
using static Stories.FilmSet;

namespace Stories;

/// <summary>Nothing to See: everybody is terribly polite, so that one runs.</summary>
sealed class HelloHat : IExhibits
{
    static readonly Stance Stand = new() { Body = new(0, -.01f, 0), LeftHand = new(.03f, 0, .02f), RightHand = new(.03f, 0, .02f) };

    /// <summary>A torch in the right hand, and the left one says hello.</summary>
    static readonly Stance Greeting = Stand with
    {
        Head = new(-2, 0, -7), RightHand = new(.12f, .44f, .26f), RightFist = (1, 1), LeftHand = new(.16f, .66f, .08f), LeftFist = (0, 0), Elbows = (.6f, .2f),
        RightFoot = new(.02f, 0, .1f), LeftFoot = new(.02f, 0, -.08f),
    };

    static readonly Stance Serving = Stand with { Head = new(-3, 0, 6), LeftHand = new(-.04f, .27f, .3f), RightHand = new(-.04f, .27f, .3f), LeftFist = (.4f, .4f), RightFist = (.4f, .4f) };

    static readonly Stance Running = new()
    {
        Body = new(0, .04f, 0), BodyTilt = new(10, 0, 0), Chest = new(6, -12, 0), Head = new(-10, 8, 0), LeftFoot = new(.02f, .16f, .3f), RightFoot = new(.02f, .26f, -.3f), Toes = (-20, 60),
        LeftHand = new(.04f, .24f, -.2f), RightHand = new(.02f, .3f, .28f), LeftFist = (.8f, .8f), RightFist = (.8f, .8f), Elbows = (.3f, .3f),
    };

    public IEnumerable<Exhibit> List() => [new("california", "california-friends", Show)];

    static void Show(Runtime game)
    {
        var plan = Campaign.Levels[14];
        var set = new FilmSet(game, plan with { Plots = [plan.Plots[0]], Weather = () => [Fx.Embers(Color.Hex(0xFFE46A), 5, .5f).Always()], Wilds = plan.Wilds with { Clearings = [new(-9.5f, -8, 7.5f), new(-9.5f, 6, 6)] } }, _ => BuildingLook.Renovated, plan.Light with { Sun = new Vector3(.86f, .86f, .9f) * 1.5f });
        set.Film(new(-9.5f, 0, -4), 0, 17, 12, 2.9f, 33);

        (float X, float Z, float Yaw, Stance Pose, Emotion Mood)[] friends =
        [
            (-2.3f, -1.2f, 164, Greeting, Mood.Happy), (.05f, -1.5f, 180, Serving, Mood.Surprised), (2.6f, -1.7f, 198, Greeting, Mood.Happy), (-3.5f, -4.6f, 160, Greeting, Mood.Happy),
            (1.35f, -4.3f, 186, Greeting, Mood.Happy), (3.7f, -5.4f, 200, Greeting, Mood.Smile), (-1.3f, -4.9f, 170, Greeting, Mood.Happy), (5, -8.4f, 200, Greeting, Mood.Happy), (-5, -7.6f, 160, Greeting, Mood.Happy),
        ];
        foreach (var (i, (x, z, size)) in new[] { (-5.1f, -4.4f, 1.15f), (-4.7f, -8.6f, 1), (5.4f, -4.6f, 1.2f), (6.6f, -13, 1.1f), (7.7f, -17, 1.6f), (-8.2f, -12, 1.5f) }.Index())
            set.Put(Timber.TallPine(i % 3, 0x2C6C60).Standing(), new(x, 0, z), i * 40, size: size);
        var people = new List<Node>();
        foreach (var (i, friend) in friends.Index())
        {
            var person = set.Play(Friends.Member(i), friend.Pose, friend.Mood, new(friend.X, 0, friend.Z), friend.Yaw, size: .96f + i % 3 * .04f);
            people.Add(person);
            if (friend.Pose == Serving)
            {
                set.Give(person, 1, Make("cushion", Cushion), 14, size: 1, off: new(-.26f, .06f, .06f));
                continue;
            }
            var torch = set.Give(person, 1, Torches.Lit(), size: 1);
            set.Shine(0xFFA040, torch.Transform.LocalPosition + new Vector3(0, .9f, .1f), 3, .5f);
            set.Shine(0xFF9A3C, new(friend.X, .06f, friend.Z + .4f), 5, .5f, lies: true);
        }

        var lily = set.Play(Cast.Lily, Running with { LeftHand = new(.2f, .3f, -.1f), Head = new(-6, -4, 0) }, Feel(Mood.Surprised, ("brows worried", 100), ("wide", 60)), new(-1.1f, 0, 3.3f), 176);
        var june = set.Play(Cast.June, Running with
        {
            Chest = new(0, 16, 0), Head = new(-4, 26, 8), LeftHand = new(.2f, .7f, -.02f), LeftFist = (0, 0), RightHand = new(.26f, .26f, .06f), LeftFoot = new(.02f, .28f, -.28f), RightFoot = new(.02f, .14f, .28f), Toes = (60, -20),
        }, Feel(Mood.Happy, ("look right", 80)), new(1.1f, 0, 2.6f), 186);
        set.Shine(0xFFE0A0, set.Over(june, .1f) + new Vector3(0, 0, -.6f), 2.6f, .5f);
        set.Say("Hello, head under the hat!", set.Over(people[0], .36f));
        set.Say("RUN!", set.Over(lily, .14f));
    }

    /// <summary>There's a place on it for something.</summary>
    static void Cushion(MeshBuilder mesh)
    {
        Finish red = 0xD8245A, gold = Satin(0xFFC62E);
        mesh.Loft([Ring.Rectangle(0, -.3f, .3f, -.24f, .24f, .1f), Ring.Rectangle(.07f, -.4f, .4f, -.33f, .33f, .08f), Ring.Rectangle(.15f, -.28f, .28f, -.22f, .22f, .1f), Ring.Rectangle(.12f, -.1f, .1f, -.08f, .08f, .05f)], [red], Caps.Both, red.Shade(.8f), 80);
        foreach (var x in (int[])[-1, 1])
            foreach (var z in (int[])[-1, 1])
                mesh.Ball(new(x * .39f, .07f, z * .32f), new(.05f), gold, 2).Tube([new(x * .4f, .04f, z * .33f), new(x * .43f, -.12f, z * .36f)], .035f, gold, .05f, 8);
    }
}
