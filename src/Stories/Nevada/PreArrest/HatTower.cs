using System.Numerics;

namespace Stories;

/// <summary>A swaying tower of copies of June's hat.</summary>
static class HatTower
{
    /// <summary>The height from one hat to the next, and by how many degrees each sways on the one below.</summary>
    const float Step = .41f, Lean = .8f;

    public static Node Of(int hats)
    {
        var random = new Random(hats);
        var tower = ArrestModels.Show(ArrestModels.Hat);
        var top = tower;
        for (var hat = 1; hat < hats; hat++)
        {
            // Each hat sways with the ones below, but is turned its own way.
            var next = new Node("lean").At(random.Next(-5, 6) * .012f, Step, random.Next(-5, 6) * .012f).Swaying(Vector3.UnitZ, Lean, 3 + hats * .1f);
            next.Add(ArrestModels.Show(ArrestModels.Hat).Turned(random.Next(360), random.Next(-7, 8)));
            top.Add(next);
            top = next;
        }
        return tower;
    }
}
