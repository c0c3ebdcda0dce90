namespace Game;

/// <summary>A plate with the name of the person who is speaking, in that person's colour.</summary>
public sealed class NamePlate(Image plate, Image face, Label label, float scale) : Component
{
    /// <param name="name">A key, or the name itself.</param>
    public NamePlate Show(string name, Look look)
    {
        (plate.Sprite, face.Sprite) = (Surfaces.ButtonBase(look, 35 * scale), Surfaces.ButtonFace(look, 35 * scale));
        label.Style = Letters.Outlined(55 * scale, look.Text);
        label.SetText(name);
        return this;
    }
}

partial class Kit
{
    /// <summary>A speech bubble for up to three lines.</summary>
    public Image Bubble(Label text)
    {
        text.Style = Letters.Paragraph(60) with { Align = TextAlign.Left, LineHeight = 1.12f, SmallestSize = 40 };
        return Make("bubble", new Image(Surfaces.Bubble()), 1195, 385).With(text.Fill(new(73, 66, 73, 40)));
    }

    /// <summary>Belongs on the upper edge of a bubble.</summary>
    public NamePlate NamePlate(float scale = 1)
    {
        var (plate, face) = (Surface().Sized(323 * scale, 103 * scale), Surface().Fill(new(0, 0, 0, 13 * scale)));
        var label = Value("").Fill(new(20 * scale, 0));
        var namePlate = new NamePlate(plate, face, label, scale);
        plate.With(face.With(label)).Node.Add(namePlate);
        return namePlate.At(Corner.TopLeft, Corner.Left, 58);
    }
}
