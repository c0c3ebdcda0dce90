namespace Events;

/// <summary>One step of the ladder: its reward, and what is still needed for it.</summary>
sealed class StepRow : Component
{
    public const float Width = 1086;

    /// <summary>The room between the left edge of the list and the boards.</summary>
    public const float Aside = 190;

    /// <summary>How far a plate stands from the next one, in widths. They overlap a little.</summary>
    const float Pace = .92f;

    /// <param name="step">Counted from 0.</param>
    public StepRow(Kit kit, IFestival festival, int step)
    {
        Step = step;
        var (plan, track, wanted) = (festival.Plan, festival.Track, festival.Steps[step]);
        State = track[new(step, 0)];
        var (isWarm, isTaken) = (State == TrackPlaceState.Ready, State == TrackPlaceState.Taken);
        Height = isTaken ? 110 : isWarm ? 254 : 196;
        var (look, count) = (plan.Look.Rows, wanted.Rewards.Count);
        // Several rewards get smaller plates, so that all fit between the figure and the button. Where there are many, the figure leaves them its place.
        var head = isTaken || count > 2 ? null : look.Head(kit, step + 1, isWarm);
        var left = 28 + (head is null ? 0 : look.HeadWidth);
        var right = isTaken ? 130 : isWarm ? 470 : 340;
        var size = Math.Min((isTaken ? 96 : isWarm ? 232 : 182f) * (count > 1 ? .8f : 1), (Width - left - right) / (1 + (count - 1) * Pace));
        var board = Picture(look.Board(Width, Height, State, step + 1), Width, Height).At(Corner.Left, Aside);
        if (head is not null)
            board.With(head.At(Corner.BottomLeft, -10, Height * .42f));
        foreach (var (place, reward) in wanted.Rewards.Index())
        {
            var plate = kit.Icon(look.Plate(isWarm), size).At(Corner.Left, left + place * size * Pace, isTaken ? 0 : 8)
                .With(kit.Icon(RewardLooks.Of(reward).Icon, size * .58f));
            if (!isTaken)
                plate.With(kit.AmountOf(reward, Letters.Outlined(isWarm ? 60 : 50, look.Dark(isWarm))).Sized(size + 40, 70).At(Corner.Bottom, 0, -16));
            board.With(plate.Telling(reward));
            Plates.Add(plate.Node);
        }
        if (isTaken)
            board.With(kit.Icon(Icon.Done, 84).At(Corner.Right, -30));
        else if (isWarm && track.Ready.First().Step == step)
            board.With((Button = Claim(kit, festival, wanted)).Sized(420, 176).At(Corner.Right, -34));
        else if (isWarm)
        {
            var later = kit.Button(Look.Green, "claim").Sized(420, 176).At(Corner.Right, -34).Refusing(() => "festival_order");
            later.Interactable = false;
            board.With(later);
        }
        else
            board.With(
                kit.Counter(RewardLooks.Of(plan.Coin).Icon, $"{wanted.From - (step > 0 ? track.Steps[step - 1].From : 0)}").At(Corner.Right, -126),
                kit.Icon(Icon.Lock, 92).At(Corner.Right, -26, 4))
                .Explaining(() => "exchange_missing".Localized(wanted.From - track.Score));
        Parts = [board.Node, look.Mark(kit, step + 1, State != TrackPlaceState.Closed).At(Corner.Left, Corner.Center, 100)
            .With(kit.Value($"{step + 1}", Letters.Outlined(70, look.Dark(State != TrackPlaceState.Closed))).Sized(130, 90).At(Corner.Center, 0, -4)).Node];
    }

    public event Action<int>? Taken;

    public int Step { get; }
    public TrackPlaceState State { get; }
    public float Height { get; }

    /// <summary>The plates with the rewards, where these fly from.</summary>
    public List<Node> Plates { get; } = [];

    /// <summary>Takes the step's reward, or buys it; null while the step can't be had. Steps are taken one after the other, so only one row has it.</summary>
    public KitButton? Button { get; }

    Node[] Parts { get; }

    protected override void OnCreate() => Node.Add(Parts);

    KitButton Claim(Kit kit, IFestival festival, FestivalStep wanted)
    {
        if (wanted.Product.Length > 0)
        {
            var price = kit.PurchaseButton(Look.Green);
            price.Offer(festival.DealFor(Step), [.. Plates]);
            return price.Button;
        }
        if (wanted.NeedsVideo)
        {
            var video = kit.AdButton();
            video.Node.Add(new Videos(video, festival.Plan.Video));
            video.Earned += () => Taken?.Invoke(Step);
            return video.Button;
        }
        var claim = kit.Button(Look.Green, "claim");
        claim.Clicked += () => Taken?.Invoke(Step);
        return claim;
    }

    /// <summary>Sets up the button of a commercial as soon as it is in the window, which is its earliest moment.</summary>
    sealed class Videos(UIRewardedButton video, RewardedPlacement placement) : Component
    {
        protected override void OnEnable() => video.Initialize(placement, "claim");
    }
}
