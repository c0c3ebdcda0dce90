using Engine;

namespace Game;

/// <summary>What a player's portrait hangs in.</summary>
/// <param name="Id">As saves and profiles have it. <c>frame_ID</c> is the key of its name.</param>
/// <param name="Back">Behind the portrait.</param>
/// <param name="Front">Over its edges.</param>
public sealed record ProfileFrame(string Id, Sprite Back, Sprite Front)
{
    public string Name => $"frame_{Id}";

    /// <summary>Without a portrait, as a thing that one can win.</summary>
    public Sprite Whole => field ??= new(Id, new Drawing(Back.Size.X, Back.Size.Y, canvas =>
    {
        canvas.Draw(Back);
        canvas.Fill(Shape.Box(26, 26, Back.Size.X - 52, Back.Size.Y - 52, 30), 0xFFF3D8, 0xE0C490);
        canvas.Draw(Front);
    }) { Bleed = new(50) });

    /// <summary>Everybody has it.</summary>
    public bool IsFree { get; init; }

    /// <summary>In gems, for a frame that is sold.</summary>
    public int Price { get; init; }

    /// <summary>The reward that stands for it.</summary>
    public RewardId Reward { get; init; }
}
