using Engine;

namespace Game;

partial class Kit
{
    /// <summary>What somebody says, in up to three lines.</summary>
    public Image Bubble(Label text, string speaker = "")
    {
        text.Style = Letters.Paragraph(60) with { Align = TextAlign.Left, LineHeight = 1.12f, SmallestSize = 40 };
        var bubble = Make("bubble", new Image(Surfaces.Bubble()), 1195, 385).With(text.Fill(new(73, 66, 73, 40)));
        if (speaker.Length == 0)
            return bubble;
        var plate = Picture(Surfaces.ButtonBase(Look.Orange, 35), 323, 103).At(Corner.TopLeft, Corner.Left, 58);
        var face = Picture(Surfaces.ButtonFace(Look.Orange, 35), 0, 0).Fill(new(0, 0, 0, 13));
        return bubble.With(plate.With(face.With(Text(speaker, Letters.Outlined(55, Look.Orange.Text)).Fill(new(20, 0)))));
    }
}
