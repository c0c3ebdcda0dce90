using Engine;

namespace Game;

/// <summary>Says who speaks, in his own colour.</summary>
public sealed class NamePlate(Image plate, Image face, Label label) : Component
{
    const float Radius = 35;

    /// <param name="name">A key, or the name itself.</param>
    public NamePlate Show(string name, Look look)
    {
        (plate.Sprite, face.Sprite) = (Surfaces.ButtonBase(look, Radius), Surfaces.ButtonFace(look, Radius));
        label.Style = Letters.Outlined(55, look.Text);
        label.SetText(name);
        return this;
    }
}

partial class Kit
{
    /// <summary>What somebody says, in up to three lines.</summary>
    public Image Bubble(Label text)
    {
        text.Style = Letters.Paragraph(60) with { Align = TextAlign.Left, LineHeight = 1.12f, SmallestSize = 40 };
        return Make("bubble", new Image(Surfaces.Bubble()), 1195, 385).With(text.Fill(new(73, 66, 73, 40)));
    }

    /// <summary>Belongs on the upper edge of a bubble.</summary>
    public NamePlate NamePlate()
    {
        var (plate, face, label) = (Surface().Sized(323, 103), Surface().Fill(new(0, 0, 0, 13)), Value("").Fill(new(20, 0)));
        var namePlate = new NamePlate(plate, face, label);
        plate.With(face.With(label)).Node.Add(namePlate);
        return namePlate.At(Corner.TopLeft, Corner.Left, 58);
    }
}
