namespace Art;

partial class Surfaces
{
    /// <summary>How wide the white rim of a popup is: its header and body lie inside.</summary>
    public const float PopupRim = 13;

    public const float PopupRadius = 80;

    public static Sprite PopupFrame() => Shelf.Get("cream", () => new(PopupRadius * 2 + 8, PopupRadius * 2, (canvas, size) =>
    {
        using var frame = Shape.Box(0, 0, size.Width, size.Height, PopupRadius);
        using var body = Shape.Box(PopupRim, PopupRim, size.Width - 2 * PopupRim, size.Height - 2 * PopupRim, PopupRadius - PopupRim + 2);
        canvas.Shadow(frame, 26, 29, .67f);
        canvas.Outline(frame, 9);
        canvas.Fill(frame, 0xFFFFFF, 0xF3DFB8);
        canvas.Fill(body, Tones.Cream.Top, Tones.Cream.Bottom);
    })
    {
        Border = new(PopupRadius + 1, PopupRadius),
        Bleed = Around(9, 26, 29),
    });
}
