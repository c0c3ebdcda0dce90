namespace Stories;

/// <summary>Where the road company stood, with the bridge and the sea behind it.</summary>
static class CliffTop
{
    public static Vista Cliff(this Stage stage) => stage.Vista(11, -15.5f, yaw: -102);

    /// <summary>What the scene hides: the level's own trailer, and the lot beside it.</summary>
    public static bool IsInTheWay(Node thing) => thing.Name is "trailer" || thing.Get<BuildingView>()?.Site.Number == 3;

    /// <summary>Puts down what is left of the trailer: its door, its sign, and a mug that is still warm.</summary>
    public static void PutWhatStays(this Vista cliff)
    {
        cliff.Put(RoadCompany.Patch.Standing(), .7f, -1.4f, 4, height: .03f);
        cliff.Put(RoadCompany.Mug.Standing(), 2.75f, .1f, -30, height: .08f);
        cliff.Put(RoadCompany.Door.Standing(), 2.15f, -.5f, -10);
    }
}
