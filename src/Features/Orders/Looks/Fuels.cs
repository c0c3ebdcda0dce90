using System.Numerics;
using static Engine.Finish;
using static Features.CanModels;
using static Features.Emblems;

namespace Features;

/// <summary>What a fuel looks like: its can, and the poster behind it in Rusty's album. Its name and its line stand in the texts.</summary>
public sealed class Fuel
{
    internal Fuel(string recipeId, Poster poster, Action<MeshBuilder> build, float yaw = -14, float roll = 0) =>
        (RecipeId, Poster, Can) = (recipeId, Posters.Print(recipeId, poster), new($"fuel {recipeId}", build, yaw, 10, roll));

    public string RecipeId { get; }
    public Trinket Can { get; }

    /// <summary>Fills the picture in the album, behind the can.</summary>
    public Sprite Poster { get; }

    public string Name => $"fuel_{RecipeId}".Localized();
    public string Line => $"fuel_{RecipeId}_line".Localized();
}

/// <summary>All fuels that can be brewed.</summary>
public static class Fuels
{
    static readonly int[] Sides = [-1, 1];

    static readonly Dictionary<string, Fuel> All = new Fuel[]
    {
        new("Common_1", Posters.Night(0x16205A, 0x2E3E9C, 0x6A7AE0), mesh =>
        {
            mesh.Jerrycan(0x3A6AD0, 0x24408E).Badge(-.3f, .4f, .6f, 0x1E2060, (Moon, 0xFFD86A));
            using (mesh.At(.1f, 1.16f, 0, roll: -6))
                mesh.Ball(default, new(.86f, .25f, .5f), 0xFFFFFF, 4).Ball(new(0, .06f, 0), new(.6f, .23f, .42f), 0xF4F8FF, 4);
        }, -18),
        new("Common_2", Posters.Desert(0xE8825A, 0xF2B06A, 0x3FB8E8, 0x9CE4F0, 0xFFF0B8),
            mesh => mesh.CactusCan().Badge(-.28f, .88f, .46f, 0xFFF0CC, (Cactus, 0x2F8A4A)), -12),
        new("Common_3", Posters.Rays(0xFFD87A, 0x7A2A1E, 0xC8561E, 0xF2A03A), mesh => mesh.Bottle(0xE8832A, 0xA8622E).Badge(-.5f, .42f, .5f, 0xFFF6DC, (Star, 0xD8343E)), -20),
        new("Common_4", Posters.Kitchen(0x8AD0BC, 0xFFD8E8, 0xFFB0CC), mesh =>
        {
            mesh.Churn(0xF0F2F8, 0xD8343E);
            // Knitted, so that it doesn't catch a cold.
            for (var row = 0; row < 7; row++)
                for (var i = 0; i < 26; i++)
                {
                    var (sin, cos) = MathF.SinCos((i + row % 2 * .5f) * MathF.Tau / 26);
                    mesh.Ball(new(sin * .9f, -1.06f + row * .165f, cos * .9f), new(.13f, .1f, .13f), row is 2 or 4 ? 0xFFFFFF : 0xF2558C, 1);
                }
            mesh.Badge(-.52f, .98f, .42f, 0xFFF6F0, (Emblems.Flower, 0xF2558C), (Dot(50, 52, 13), 0xFFD24A));
        }),
        new("Common_5", Posters.Clouds(0x5AC0F0, 0xB8E8FF, 0xFFF6D8), mesh => mesh.Thermos(0xFFC83A, 0xF0762E).Badge(-.4f, .7f, .48f, 0x3FA8E0, (Sun, 0xFFF0A0)), -24),
        new("Common_6", Posters.Workshop(0xD8E0EC, 0x8A98B0, 0x5A6A88), mesh => mesh.Jerrycan(0xC8CFDA, 0x9AA4B6).Badge(-.3f, .4f, .55f, 0xF4F6FA, (Drop, 0x6E7A94)), -18),
        new("Common_7", Posters.Kitchen(0xF2D06A, 0xD8F0A8, 0x9CD08A), mesh =>
        {
            mesh.Churn(0x7CC05A, 0xFFD24A).Badge(-.45f, .86f, .46f, 0xF4FFE0, (Leaf, 0x3F9A3A));
            for (var i = 0; i < 14; i++)
                mesh.Ball(new(MathF.Sin(i * 2.4f) * .87f, -1.1f + i * .09f, MathF.Cos(i * 2.4f) * .87f), new(.06f), 0x5AA044, 1);
        }),
        new("Common_8", Posters.Rays(0xFFFFFF, 0xFFE45C, 0xFFB81E), mesh => mesh.Flask(0xFFE04A).Badge(-.3f, .99f, .46f, 0x2F9A4A, (Lemon, 0xFFE04A)), -10),

        new("Rare_1", Posters.Rays(0xFFF3A0, 0xFFD83A, 0xFF8A1E, 0xE83A2E), mesh =>
        {
            mesh.Jerrycan(0x39404F, 0xE8542A).Badge(-.3f, .4f, .6f, 0xF0761E, (Speaker, 0xFFFFFF), (Emblems.Sound, 0xFFFFFF));
            foreach (var side in Sides)
                using (mesh.At(side * .95f, -.72f, .1f, roll: side * -12))
                    mesh.Tube([new(0, -.3f, 0), new(side * .08f, .2f, 0), new(side * .12f, .9f, 0)], .13f, Chrome, sides: 14)
                        .Lathe(new(side * .13f, .88f, 0), [(.13f, 0), (.17f, .18f), (.34f, .42f), (.3f, .4f)], [Chrome], 26, cap: Dark);
        }),
        new("Rare_2", Posters.Clouds(0x1E9AE8, 0x7AD8FF, 0xE8FAFF), mesh => mesh.Rocket(0xE8392F).Badge(.2f, .74f, .4f, 0x2058C0, (One, 0xFFFFFF)), -10, 12),
        new("Rare_3", Posters.Workshop(0xFFC83A, 0x2FA89C, 0x1A7A88), mesh =>
        {
            mesh.Jerrycan(0x9AA6BC, 0x6E7A94).Badge(-.28f, .4f, .48f, 0xFFF0CC, (Plaster, 0xF0762E), (Dot(50, 50, 8), 0xFFF0CC));
            foreach (var (x, y, turn, tone) in new[] { (-.5f, -.85f, 12f, 0xFFC62E), (.46f, -.95f, -16, 0xF0762E), (.5f, .32f, 20, 0x46C3E8) })
                using (mesh.At(x, y, .4f, roll: turn))
                    mesh.Box(new(0, -.17f, .01f), new(.5f, .34f, .05f), Satin(tone), .03f);
        }, -18),
        new("Rare_4", Posters.Night(0x1A1A5A, 0x5A3AA0, 0xE07AB0), mesh => mesh.Bottle(0x6A7AF0, 0xDDE4EE).Badge(-.5f, .42f, .52f, 0x16184A, (Moon, 0xE8F0FF), (Dot(72, 36, 6), 0xFFFFFF)), -20),
        new("Rare_5", Posters.Desert(0x6A8AB0, 0x8AC07A, 0x8AC8F0, 0xD8F0FF), mesh => mesh.Drum(0x2F9A6A, 0x8AD8A8).Badge(-.12f, .86f, .56f, 0xFFFFFF, (Up, 0xE8392F)), -12),
        new("Rare_6", Posters.Clouds(0xF07AB8, 0xFFC0E0, 0xE8F8FF), mesh =>
        {
            mesh.Flask(0xF07AC8).Badge(-.3f, .99f, .46f, 0xFFFFFF, (Dot(38, 60, 18), 0x46C3E8), (Dot(66, 44, 13), 0xF07AC8), (Dot(44, 28, 9), 0xFFC83A));
            foreach (var (x, y, size) in new[] { (.3f, 1.75f, .14f), (-.16f, 1.95f, .1f), (.12f, 2.2f, .17f) })
                mesh.Ball(new(x, y, 0), new(size), Glass(0xFFD8F0), 3);
        }, -8),
        new("Rare_7", Posters.Rays(0xFFE45C, 0xE83A2E, 0x9A1620), mesh => mesh.Bottle(0xE8301E, 0x2F9A3A).Badge(-.5f, .42f, .52f, 0xFFF0CC, (Flame, 0xF0561E), (Dot(50, 70, 11), 0xFFD24A)), -20),
        new("Rare_8", Posters.Kitchen(0xF2A03A, 0xFFF0B0, 0xFFD06A), mesh =>
        {
            mesh.Drum(0xF5AC2A, 0xFFD86A).Badge(-.12f, .86f, .56f, 0x5A3418, (Honey, 0xFFC83A), (Dot(50, 50, 14), 0x5A3418));
            foreach (var (x, length) in new[] { (-.5f, .5f), (.1f, .34f), (.56f, .62f) })
                mesh.Tube([new(x, .98f, .74f), new(x, .98f - length, .93f)], .1f, Engine.Finish.Paint(0xFFB81E), .13f, 12).Ball(new(x, .98f - length, .93f), new(.13f), Engine.Finish.Paint(0xFFB81E));
        }, -12),

        new("Epic_1", Posters.Visit(0x1A1460, 0x4A2AA8, 0xC04AC8, 0xFF9A8A), mesh =>
        {
            mesh.Flask(0x3FD86A).Badge(-.3f, .99f, .44f, 0x1A1650, (Eye, 0xD8FFE4), (Dot(50, 50, 20), 0x2FB85A), (Dot(50, 50, 10), 0x10203A));
            mesh.Tube([.. Enumerable.Range(0, 41).Select(i => MathF.SinCos(i * MathF.Tau / 40))
                    .Select(turn => new Vector3(turn.Cos * 1.42f, -.38f - turn.Sin * .5f + turn.Cos * .17f, turn.Sin * 1.3f))],
                .06f, PaleGold, sides: 8);
        }, -8),
        new("Epic_2", Posters.Night(0x2A2E4A, 0x4A5A8A, 0x8A9AC8), mesh =>
        {
            mesh.Churn(0x5A6AA8, 0xFFE25A).Badge(-.45f, .86f, .5f, 0x23284A, (Bolt, 0xFFE25A));
            foreach (var side in Sides)
                mesh.Extrude([.. Cutout.Of(Bolt, .9f).Select(point => point + new Vector2(side * 1.15f, .75f))], -.05f, .05f, Neon(0xFFE25A), .02f);
        }),
        new("Epic_3", Posters.Rays(0xBDE9FF, 0x2A3A8A, 0x6A4AD8), mesh =>
            mesh.Thermos(0x46C3E8, 0x2A3A8A).Badge(-.4f, .7f, .5f, 0xFFFFFF, (Bolt, 0x7A4AD8)).Ball(new(0, 1.25f, 0), new(.24f), Neon(0xD8F4FF), 3), -24),
        new("Epic_4", Posters.Workshop(0xF5D08A, 0x6A3A78, 0x3A1E50), mesh =>
            mesh.Drum(0x9A5AC8, 0xFFD86A).Badge(-.12f, .86f, .56f, 0xFFF6DC, (Hourglass, 0x9A4E06), (Dot(50, 74, 7), 0xFFC83A)).Axle(new(0, 1.3f, 0), .34f, .14f, PaleGold, 24), -12),
        new("Epic_5", Posters.Visit(0x102A3A, 0x1E5A6A, 0x6AC0A8), mesh => mesh.Jerrycan(0x3A4468, 0x2A3250).Badge(-.3f, .4f, .6f, 0xE9DCC0, (Question, 0xB0561E), (Dot(50, 82, 8), 0xB0561E)), -18),
        new("Epic_6", Posters.Kitchen(0xB8343E, 0x7A3AA8, 0x4A1E78), mesh =>
        {
            mesh.Churn(0xFFC83A, 0xE8392F).Badge(-.45f, .86f, .5f, 0x7A1E5A, (Crown, 0xFFE25A));
            for (var i = 0; i < 8; i++)
                mesh.Ball(new(MathF.Sin(i * MathF.Tau / 8) * .5f, 1.02f, MathF.Cos(i * MathF.Tau / 8) * .5f), new(.09f), i % 2 == 0 ? Satin(0xE8392F) : Satin(0x46C3E8));
        }),
        new("Epic_7", Posters.Clouds(0x3A1E78, 0xB04AC8, 0xFFB08A), mesh => mesh.Rocket(0xFFFFFF).Badge(.2f, .74f, .42f, 0xF07AB8, (Star, 0xFFFFFF)), -10, 12),
        new("Epic_8", Posters.Desert(0x5A2A78, 0x2E1850, 0xFF7A5A, 0xFFB86A, 0xFFF0A0), mesh => mesh.Bottle(0x2A1E3A, 0xFFC83A).Badge(-.5f, .42f, .54f, 0xFFC83A, (Drop, 0x1B1638)), -20),
    }.ToDictionary(fuel => fuel.RecipeId);

    public static Fuel? Find(string recipeId) => All.GetValueOrDefault(recipeId);

    public static Fuel GetFuel(this OrderRecipe recipe) => All[recipe.RecipeId];
}
