using System.Numerics;

namespace Art;

/// <summary>Letters as large as houses, standing on their feet and read from the south.</summary>
static class BlockLetters
{
    const float Width = 1.9f, Height = 2.9f, Bar = .68f, Gap = .42f;

    /// <summary>Builds H, E, L or O, which are all that the signs need.</summary>
    public static MeshBuilder Standing(this MeshBuilder mesh, char letter, Finish face, Finish side, float depth = .9f)
    {
        foreach (var shape in Outline(letter))
            mesh.Extrude(shape, -depth, 0, face, letter == 'O' ? .004f : .08f, side);
        return mesh;
    }

    /// <summary>Where a letter begins, from the middle of its word.</summary>
    public static float PlaceOf(int letter, int count) => letter * (Width + Gap) - (count * (Width + Gap) - Gap) / 2;

    static IEnumerable<Vector2[]> Outline(char letter)
    {
        const float w = Width, h = Height, b = Bar, m = (Height - Bar) / 2;
        switch (letter)
        {
            case 'H':
                return [[new(0, 0), new(b, 0), new(b, m), new(w - b, m), new(w - b, 0), new(w, 0), new(w, h), new(w - b, h), new(w - b, m + b),
                    new(b, m + b), new(b, h), new(0, h)]];
            case 'E':
                return [[new(0, 0), new(w, 0), new(w, b), new(b, b), new(b, m), new(w * .88f, m), new(w * .88f, m + b), new(b, m + b), new(b, h - b),
                    new(w, h - b), new(w, h), new(0, h)]];
            case 'L':
                return [[new(0, 0), new(w, 0), new(w, b), new(b, b), new(b, h), new(0, h)]];
            default:
                const int sides = 20;
                Vector2 At(int i, float inside) => new(w / 2 + MathF.Cos(i * MathF.Tau / sides) * (w / 2 + .1f - inside),
                    h / 2 + MathF.Sin(i * MathF.Tau / sides) * (h / 2 + .05f - inside));
                return Enumerable.Range(0, sides).Select(i => new[] { At(i, 0), At(i + 1, 0), At(i + 1, b), At(i, b) });
        }
    }
}
