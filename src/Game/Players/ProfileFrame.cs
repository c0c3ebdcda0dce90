namespace Game;

/// <summary>What a player's portrait hangs in.</summary>
/// <param name="Id">As saves and profiles have it. <c>frame_ID</c> is the key of its name.</param>
/// <param name="Back">Behind the portrait.</param>
/// <param name="Front">Over its edges.</param>
public sealed record ProfileFrame(string Id, Sprite Back, Sprite Front)
{
    public string Name => $"frame_{Id}";

    /// <summary>The frame as a prize, with a shadow in place of the portrait.</summary>
    public Sprite Whole => field ??= new(Id, new Drawing(Back.Size.X, Back.Size.Y, canvas =>
    {
        var (width, height) = (Back.Size.X, Back.Size.Y);
        canvas.Draw(Back);
        canvas.Fill(Shape.Box(26, 26, width - 52, height - 52, 30), 0xFFF3D8, 0xE0C490);
        canvas.Fill(Shape.Circle(width / 2, height * .4f, width * .17f), 0xB98A4E);
        canvas.Fill(Shape.Box(width * .22f, height * .62f, width * .56f, height * .38f - 30, width * .16f), 0xB98A4E);
        canvas.Draw(Front);
    }) { Bleed = new(50) });

    /// <summary>Whether everybody has the frame from the beginning.</summary>
    public bool IsFree { get; init; }

    /// <summary>The price in gems, for a frame that is sold.</summary>
    public int Price { get; init; }

    /// <summary>The reward that gives the frame.</summary>
    public RewardId Reward { get; init; }
}
