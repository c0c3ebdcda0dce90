using System.Numerics;
using static Engine.Finish;

namespace Game;

/// <summary>The largest arrow of Nevada. It reaches over the road and points at the smallest gas station.</summary>
static class GreatArrow
{
    const int Bends = 18, BulbCount = 15, Lit = 5;

    /// <summary>The arrow leans back to be seen from above, and its tip hangs high enough for whoever stands below.</summary>
    const float Lean = 58, Tip = 6.1f;

    /// <summary>Where the head begins, seen from the front. The tip is the origin.</summary>
    static readonly Vector2 Neck = new(1.05f, 2.6f);

    /// <summary>The middle of the arrow, from its tail to its head.</summary>
    static readonly Vector2[] Swing = [.. Enumerable.Range(0, Bends + 1).Select(i => Bend((float)i / Bends))];

    static readonly Vector2[] Bulbs = [.. Enumerable.Range(0, BulbCount).Select(i => Along((i + 1.2f) / (BulbCount + .8f)))];

    static readonly Sign LastGas = SignPainter.Paint(6.6f, 3.1f, canvas =>
    {
        SignPainter.Ground(canvas, 310, SignColors.Teal);
        SignPainter.Text(canvas, "LAST GAS", 330, 112, 590, 150, SignColors.Teal with { Letters = Color.Hex(0xFFF3C4) });
        SignPainter.Text(canvas, "FOR 83 MILES", 330, 236, 560, 84, SignColors.Teal with { Letters = Color.Hex(0xFFD23F) });
    });

    static readonly Prop Bulb = new("bulb", mesh => mesh.Ball(default, new(.36f, .36f, .24f), Satin(0xFFFBE4)));

    static readonly Prop Star = new("star", mesh =>
    {
        for (var i = 0; i < 8; i++)
            using (mesh.At(roll: i * 45))
                mesh.Lathe(default, [(.22f, 0), (.02f, i % 2 == 0 ? 1.7f : 1.1f)], [Satin(i % 2 == 0 ? 0xFFD23F : 0xFFF4DF)], 4, Caps.None);
        mesh.Ball(default, new(.42f), Satin(0xFFF4DF), 1);
    });

    public static readonly Prop Sign = new("great arrow", mesh =>
    {
        // Its legs stand behind the lot across the road.
        foreach (var x in new[] { 10.8f, 15.2f })
            mesh.Tube([new(x, 0, -10.5f), new(x, Tip + 4.6f, -7.6f)], .24f, 0x8A93A6, sides: 8);
        using (mesh.At(0, Tip, 0, pitch: Lean))
        {
            using (mesh.At(13, 6.6f, .3f, roll: 3))
                mesh.Board(LastGas, 0, 0, 0, 0xFFF4DF, .35f, legs: false);
            mesh.Extrude(Outline(0), -.4f, 0, Satin(0xFFC62E), .08f, Satin(0xE8962A)).Extrude(Outline(.2f), 0, .1f, 0xF0382C, .04f);
            foreach (var bulb in Bulbs)
                mesh.Ball(new(bulb, .1f), new(.24f, .24f, .16f), Satin(0xFFB82E), 1);
        }
    })
    {
        Life = () =>
        [
            new Node("bulbs") { Enumerable.Range(0, Lit).Select(Running).ToArray() }.At(0, Tip).Turned(0, Lean),
            new Node("star") { Star.Moving().Turning(Vector3.UnitZ, -25) }.At(16.4f, Tip + 5.9f, -8).Turned(0, Lean),
        ],
    };

    /// <summary>A light that runs towards the head, from bulb to bulb.</summary>
    static Node Running(int number) => Bulb.Moving().Doing(time =>
        new(new(Bulbs[((int)(time * 7) + number * BulbCount / Lit) % BulbCount], .14f), Quaternion.Identity));

    static Vector2 Bend(float t)
    {
        Vector2 tail = new(10.6f, 9.4f), rise = new(8.5f, 13.6f), fall = new(3.4f, 13.4f);
        var s = 1 - t;
        return tail * s * s * s + rise * 3 * s * s * t + fall * 3 * s * t * t + Neck * t * t * t;
    }

    /// <summary>The point at a share of its length.</summary>
    static Vector2 Along(float share)
    {
        var rest = share * Swing.Zip(Swing.Skip(1), Vector2.Distance).Sum();
        var i = 1;
        for (; i < Bends && Vector2.Distance(Swing[i - 1], Swing[i]) is var piece && rest > piece; i++)
            rest -= piece;
        return Vector2.Lerp(Swing[i - 1], Swing[i], rest / Vector2.Distance(Swing[i - 1], Swing[i]));
    }

    /// <summary>It widens towards its head.</summary>
    static Vector2[] Outline(float inset)
    {
        var (left, right) = (new Vector2[Bends + 1], new Vector2[Bends + 1]);
        for (var i = 0; i <= Bends; i++)
        {
            var along = Vector2.Normalize(Swing[Math.Min(i + 1, Bends)] - Swing[Math.Max(i - 1, 0)]);
            var half = new Vector2(-along.Y, along.X) * (.55f + .65f * i / Bends - inset);
            var middle = i == 0 ? Swing[0] + along * inset : Swing[i];
            (left[i], right[Bends - i]) = (middle + half, middle - half);
        }
        var ahead = Vector2.Normalize(-Neck);
        var wing = new Vector2(-ahead.Y, ahead.X) * (2.5f - inset * 2.3f);
        return [.. left, Neck + wing + ahead * inset, -ahead * inset * 1.45f, Neck - wing + ahead * inset, .. right];
    }
}
