namespace Art;

partial class Surfaces
{
    /// <summary>Takes the colours from what is out of the player's reach.</summary>
    public static Material Grey { get; } = new("ui_grey");

    /// <summary>The shape of a mask that cuts a picture round.</summary>
    public static Texture RoundWindow { get; } = Texture.Draw("round window", 256, 256, canvas =>
    {
        using var circle = Shape.Circle(128, 128, 127);
        canvas.Fill(circle, 0xFFFFFF);
    });
}
