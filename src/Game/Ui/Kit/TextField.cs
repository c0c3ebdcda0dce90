namespace Game;

partial class Kit
{
    /// <summary>A line for the player to write in.</summary>
    public TextInput TextField(int maxLength = 20, float width = 800)
    {
        var label = Make("text", new Label("", Letters.Value(55) with { Align = TextAlign.Left })).Fill(new(44, 0));
        var caret = Make("caret", new Image { Color = Color.Hex(Letters.LightBrown), TakesTaps = false }, 5, 66);
        var field = Make("field", new TextInput { Label = label, Caret = caret, MaxLength = maxLength }, width, 121);
        field.Node.Add(new Image(Surfaces.Card(Tones.White, 0xB8A37C, 33)));
        return field.With(label, caret);
    }
}
