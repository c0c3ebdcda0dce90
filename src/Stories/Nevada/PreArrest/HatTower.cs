using System.Numerics;

namespace Stories;

/// <summary>What copies of June's hat look like before there is a truck for them.</summary>
static class HatTower
{
    /// <summary>From one hat to the next, and how much each of them leans on the one below.</summary>
    const float Step = .41f, Lean = .8f;

    public static Node Of(int hats)
    {
        var random = new Random(hats);
        var tower = ArrestModels.Show(ArrestModels.Hat);
        var top = tower;
        for (var hat = 1; hat < hats; hat++)
        {
            // The next one follows its sway, but not the way it looks.
            var next = new Node("lean").At(random.Next(-5, 6) * .012f, Step, random.Next(-5, 6) * .012f).Swaying(Vector3.UnitZ, Lean, 3 + hats * .1f);
            next.Add(ArrestModels.Show(ArrestModels.Hat).Turned(random.Next(360), random.Next(-7, 8)));
            top.Add(next);
            top = next;
        }
        return tower;
    }
}
