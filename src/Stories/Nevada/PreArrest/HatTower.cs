namespace Stories;

/// <summary>What copies of June's hat look like before there is a truck for them.</summary>
static class HatTower
{
    /// <summary>From one hat to the next, and how much each of them leans on the one below.</summary>
    const float Step = .27f, Lean = .55f;

    public static Node Of(int hats)
    {
        var tower = ArrestModels.Show(ArrestModels.Hat).Turned(hats * 40);
        var top = tower;
        for (var hat = 1; hat < hats; hat++)
        {
            var next = ArrestModels.Show(ArrestModels.Hat).At(0, Step).Turned(hat % 3 * 9 - 9).Swaying(System.Numerics.Vector3.UnitZ, Lean, 3 + hats * .1f);
            top.Add(next);
            top = next;
        }
        return tower;
    }
}
