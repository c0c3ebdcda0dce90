namespace Events;

/// <summary>A wheel that never stops. One gets on at the bottom, and off after a while that nobody has ever measured.</summary>
/// <param name="wheel">Turns around its own middle.</param>
/// <param name="cabins">On the wheel, the same way apart. The first is at the bottom, and the next ones follow it there.</param>
/// <param name="queue">The front first.</param>
sealed class FerrisWheelIdleActivity(StationType business, IReadOnlyList<PersonLook> people, Node wheel, IReadOnlyList<Node> cabins,
    IReadOnlyList<Pose> queue, Pose getOn, Pose getOff)
    : LevelEventIdleActivity(business)
{
    /// <summary>Seconds of a whole turn.</summary>
    const float RotationDuration = 30;

    /// <summary>Metres from where a cabin hangs down to the feet of those in it.</summary>
    const float Seat = 1.7f;

    readonly Dictionary<SceneCharacter, Node> _riders = [];

    /// <summary>A float would stand still after some days.</summary>
    double _turns;

    /// <summary>The number of cabins that have passed the bottom since the wheel began to turn.</summary>
    int CabinsPassed => (int)(_turns * cabins.Count);

    protected override void OnUpdate()
    {
        _turns += Delta / RotationDuration;
        var angle = (float)(_turns % 1 * 360);
        wheel.Transform.LocalRotation = Rotations.Euler(0, 0, angle);
        foreach (var cabin in cabins)
            cabin.Transform.LocalRotation = Rotations.Euler(0, 0, -angle);
    }

    protected override async Task StartIdleActivity(CancellationToken token)
    {
        SceneCharacter[] guests = [.. people.Select((look, number) => Add(look, queue[number]))];
        foreach (var guest in guests)
            _riders[guest] = Habit.Of(guest.Look, "Sit").At(0, -Seat);
        var line = new WaitingLine(guests, ToWorld(queue));
        while (true)
        {
            foreach (var _ in guests)
                await GetOn(line.Next(), line, token);
            foreach (var _ in guests)
                await GetOff(line.Next(), line, token);
        }
    }

    async Task GetOn(SceneCharacter guest, WaitingLine line, CancellationToken token)
    {
        await guest.StrollTo(ToWorld(getOn), token);
        var cabin = await NextCabin(_ => true, token);
        guest.Hide();
        cabin.Add(_riders[guest]);
        _riders[guest].ActiveSelf = true;
        line.MoveUp(token);
        await Wait.Seconds(1, token);
    }

    async Task GetOff(SceneCharacter guest, WaitingLine line, CancellationToken token)
    {
        await NextCabin(cabin => cabin == _riders[guest].Parent, token);
        _riders[guest].ActiveSelf = false;
        guest.TeleportTo(ToWorld(getOff));
        line.MoveUp(token);
        await Wait.Seconds(1, token);
    }

    /// <summary>Waits until one of the meant cabins comes to the bottom.</summary>
    async Task<Node> NextCabin(Func<Node, bool> isMeant, CancellationToken token)
    {
        while (true)
        {
            var passed = CabinsPassed;
            await Wait.Until(() => CabinsPassed > passed, token);
            if (cabins[CabinsPassed % cabins.Count] is var cabin && isMeant(cabin))
                return cabin;
        }
    }
}
