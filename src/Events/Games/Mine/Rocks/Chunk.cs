using System.Numerics;

namespace Events;

/// <summary>A piece of broken stone, with a rough front and deep sides.</summary>
/// <param name="Rough">How far its facets stand out.</param>
/// <param name="Contrast">The contrast between light and dark facets.</param>
sealed record Chunk(Finish Finish, float Rough = .2f, float Contrast = .16f, int Steps = 4, float Depth = 2.4f)
{
    public void AddTo(MeshBuilder mesh, Vector3 middle, float width, float height, int seed)
    {
        var random = new Random(seed * 977 + 5);
        var front = Front(random, middle, width, height);
        for (var i = 0; i < Steps; i++)
            for (var j = 0; j < Steps; j++)
            {
                Vector3 a = front[i, j], b = front[i + 1, j], c = front[i + 1, j + 1], d = front[i, j + 1];
                if ((i + j + seed) % 2 == 0)
                    mesh.Triangle(a, b, c, Tone()).Triangle(a, c, d, Tone());
                else
                    mesh.Triangle(a, b, d, Tone()).Triangle(b, c, d, Tone());
            }
        Sides(mesh, front);

        Finish Tone() => Finish.Shade(1 - Contrast / 2 + random.NextSingle() * Contrast);
    }

    /// <summary>The points of the front. Its corners are cut off, so that each chunk stands out from its neighbours.</summary>
    Vector3[,] Front(Random random, Vector3 middle, float width, float height)
    {
        var front = new Vector3[Steps + 1, Steps + 1];
        for (var i = 0; i <= Steps; i++)
            for (var j = 0; j <= Steps; j++)
            {
                bool isSide = i == 0 || i == Steps, isEdge = isSide || j == 0 || j == Steps, isCorner = isSide && (j == 0 || j == Steps);
                var (stray, pull) = (isEdge ? 0 : .32f / Steps, isCorner ? .93f : 1);
                front[i, j] = middle + new Vector3(
                    ((i / (float)Steps - .5f) * pull + (random.NextSingle() - .5f) * stray) * width,
                    ((j / (float)Steps - .5f) * pull + (random.NextSingle() - .5f) * stray) * height,
                    isEdge ? -.16f - (isCorner ? .08f : 0) : Rough * random.NextSingle());
            }
        return front;
    }

    void Sides(MeshBuilder mesh, Vector3[,] front)
    {
        var (back, dark) = (new Vector3(0, 0, -Depth), Finish.Shade(.8f));
        for (var i = 0; i < Steps; i++)
        {
            mesh.Quad(front[i + 1, 0], front[i, 0], front[i, 0] + back, front[i + 1, 0] + back, dark);
            mesh.Quad(front[i, Steps], front[i + 1, Steps], front[i + 1, Steps] + back, front[i, Steps] + back, Finish);
            mesh.Quad(front[0, i], front[0, i + 1], front[0, i + 1] + back, front[0, i] + back, dark);
            mesh.Quad(front[Steps, i + 1], front[Steps, i], front[Steps, i] + back, front[Steps, i + 1] + back, dark);
        }
    }
}
