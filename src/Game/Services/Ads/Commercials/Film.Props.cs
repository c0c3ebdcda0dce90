namespace Game;

/// <summary>What many sets have.</summary>
partial class Film
{
    public Node Place(Mesh mesh, float x = 0, float z = 0, float turn = 0, float y = 0, float scale = 1) =>
        Place(new Node(mesh.Name) { new MeshRenderer { Mesh = mesh, Material = SignPainter.Material } }, x, z, turn, y, scale);

    public Node Place(BuildingModel building, float x = 0, float z = 0) =>
        Place(building.Mesh(RoadSide.West, BuildingLook.Decorated), x, z);

    public Node Place(CarModel car, int paint, float x = 0, float z = 0, float turn = 0, float y = 0, float scale = 1)
    {
        var colors = CarPaint.All[paint];
        var renderer = new MeshRenderer { Mesh = car.Mesh(colors), Material = SignPainter.Material, Tint = colors.Body, Moves = true };
        return Place(new Node(car.Name) { renderer }, x, z, turn, y, scale);
    }

    /// <summary>Somebody with a face, before a business. Those who look at the camera are turned by 180 degrees.</summary>
    public Player Place(PersonLook look, float x = 0, float z = 0, float turn = 180, float scale = 1) =>
        new(Place(People.MakeCloseUp(look), x, z, turn, Lot.Floor, scale));

    /// <summary>Open land behind a road that runs from side to side.</summary>
    public void Roadside(Land land, float road, bool mountains = true)
    {
        Place(mesh =>
        {
            mesh.Box(new(0, -.3f, -60), new(400, .3f, 200), land.Ground, 0);
            mesh.Box(new(0, -.28f, road), new(400, .3f, 8.6f), land.Shoulder, 0);
            mesh.Box(new(0, -.26f, road), new(400, .3f, 7.4f), 0x626675, 0);
            foreach (var z in new[] { -3.4f, 3.4f })
                mesh.Box(new(0, -.24f, road + z), new(400, .3f, .14f), 0xFFF6E0, 0);
            for (var x = -60; x <= 60; x += 5)
                mesh.Box(new(x, -.24f, road), new(2.4f, .3f, .16f), 0xFFBE2A, 0);
            foreach (var (x, z, wide, high, seed) in mountains
                ? new[] { (-34f, -80f, 16f, 20f, 1), (4, -100, 20, 15, 9), (36, -84, 15, 22, 4), (-78, -90, 22, 24, 6), (80, -92, 24, 22, 2) }
                : [])
                using (mesh.At(x, 0, z))
                    Rocks.Mesa(mesh, land, wide, 10, high, seed);
            var random = new Random(7);
            for (var i = 0; i < 60; i++)
            {
                var props = i % 3 == 0 ? land.Trees : i % 3 == 1 ? land.Bushes : land.Stones;
                props[random.Next(props.Count)].AddTo(mesh, random.Next(-50, 50), random.Next(-60, -12), random.Next(360), .9f + random.NextSingle() * .5f);
            }
        });
    }
}

/// <summary>Somebody in a commercial.</summary>
sealed class Player(Node node)
{
    public Node Node => node;

    /// <summary>Asks for a movement, such as "Waving".</summary>
    public void Do(string move) => node.Require<Animator>().SetTrigger(move);
    /// <summary>Runs on the spot; the set has to move, or he.</summary>
    public void Run(float turn)
    {
        node.Transform.LocalRotation = Rotations.Yaw(turn);
        var animator = node.Require<Animator>();
        animator.SetBool("WalkWithRun", true);
        animator.SetFloat("RunningBlending", 1);
        animator.SetTrigger("Walk");
    }

    public void Feel(Emotion mood) => node.Require<FaceEmotionController>().SetEmotion(mood.Id);
    public void Speak(bool isSpeaking) => node.Require<SpeakController>().IsSpeaking = isSpeaking;
}
