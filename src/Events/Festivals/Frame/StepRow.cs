namespace Events;

/// <summary>One step of the ladder: what it brings, and what it still wants.</summary>
sealed class StepRow : Component
{
    public const float Width = 1086;

    /// <summary>From the left edge of the list to the boards.</summary>
    public const float Aside = 190;

    /// <param name="step">Counted from 0.</param>
    public StepRow(Kit kit, FestivalPlan plan, RewardTrack track, int step)
    {
        Step = step;
        State = track[new(step, 0)];
        var (isWarm, isTaken) = (State == TrackPlaceState.Ready, State == TrackPlaceState.Taken);
        Height = isTaken ? 110 : isWarm ? 254 : 196;
        var (look, reward) = (plan.Look.Rows, track.GetReward(new(step, 0)));
        var size = isTaken ? 96 : isWarm ? 232 : 182f;
        var board = Picture(look.Board(Width, Height, State, step + 1), Width, Height).At(Corner.Left, Aside);
        var plate = kit.Icon(look.Plate(isWarm), size).At(Corner.Left, 28 + (isTaken ? 0 : look.HeadWidth), isTaken ? 0 : 8).With(kit.Icon(RewardLooks.Of(reward).Icon, size * .58f));
        if (!isTaken)
            plate.With(kit.Value(RewardLooks.Of(reward).GetAmountText(reward), Letters.Outlined(isWarm ? 60 : 50, look.Dark(isWarm))).Sized(size + 40, 70).At(Corner.Bottom, 0, -16));
        if (!isTaken && look.Head(kit, step + 1, isWarm) is { } head)
            board.With(head.At(Corner.BottomLeft, -10, Height * .42f));
        board.With(plate);
        if (isTaken)
            board.With(kit.Icon(Icon.Done, 84).At(Corner.Right, -30));
        else if (isWarm)
        {
            board.With(Button = kit.Button(Look.Green, "claim").Sized(420, 176).At(Corner.Right, -34));
            Button.Clicked += () => Taken?.Invoke(step);
        }
        else
            board.With(kit.Counter(RewardLooks.Of(plan.Coin).Icon, $"{track.Steps[step].From - (step > 0 ? track.Steps[step - 1].From : 0)}").At(Corner.Right, -118), kit.Icon(Icon.Lock, 92).At(Corner.Right, -26, 4));
        Parts = [board.Node, look.Mark(kit, step + 1, State != TrackPlaceState.Closed).At(Corner.Left, Corner.Center, 100)
            .With(kit.Value($"{step + 1}", Letters.Outlined(70, look.Dark(State != TrackPlaceState.Closed))).Sized(130, 90).At(Corner.Center, 0, -4)).Node];
        Plate = plate.Node;
    }

    public event Action<int>? Taken;

    public int Step { get; }
    public TrackPlaceState State { get; }
    public float Height { get; }

    /// <summary>Where the reward flies from.</summary>
    public Node Plate { get; }

    /// <summary>Gives the player what is his.</summary>
    public KitButton? Button { get; }

    Node[] Parts { get; }

    protected override void OnCreate() => Node.Add(Parts);
}
