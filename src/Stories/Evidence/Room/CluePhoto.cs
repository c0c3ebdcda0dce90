namespace Stories;

static class CluePhotos
{
    /// <summary>The photograph of a clue, the same wherever it is shown.</summary>
    /// <param name="caption">The height that is left below for the clue's name. None: there is no name.</param>
    public static Image Photograph(this Kit kit, Clue clue, float width, float height, float caption = 0)
    {
        var rim = width * .055f;
        var window = kit.Surface(Surfaces.Card(clue.Ground, 0xD8CCB8, width * .03f)).Fill(new(rim, rim, rim, rim + caption));
        var size = Math.Min(width - 2 * rim, height - 2 * rim - caption);
        window.With(kit.Surface(Surfaces.Halo(0xFFFFFF)).Sized(size * 1.1f, size * 1.1f).At(Corner.Center).Shining(.5f), kit.Photo(clue.Thing, size * .94f).At(Corner.Center));
        var photo = Picture(Papers.Photograph, width, height).With(window);
        if (caption > 0)
            photo.With(kit.Text(clue.Name, Letters.Value(caption * .56f, 0x3A2A22)).Sized(width - 2 * rim, caption).At(Corner.Bottom, 0, rim * .4f));
        return photo;
    }

    /// <summary>A clue's number: green once it was found.</summary>
    public static Image NumberPin(this Kit kit, int number, float size)
    {
        var pin = Picture(Papers.MissingPin, size, size);
        return pin.With(kit.Value($"{number}", Letters.Outlined(size * .54f)).Fill(new(2, 0, 2, size * .06f)));
    }

    public static Image Found(this Image pin, bool isFound)
    {
        pin.Sprite = isFound ? Papers.FoundPin : Papers.MissingPin;
        return pin;
    }
}
