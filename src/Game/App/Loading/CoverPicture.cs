namespace Game;

/// <summary>A picture that fills its place at any shape of the window, and loses only what sticks out.</summary>
public sealed class CoverPicture(Rect picture, float aspect) : Component
{
    protected override void OnEnable() => Fit();
    protected override void OnRectSizeChanged() => Fit();

    void Fit() => picture.Size = Rect.Width / Rect.Height < aspect
        ? new(Rect.Height * aspect, Rect.Height)
        : new(Rect.Width, Rect.Width / aspect);
}

partial class Kit
{
    /// <inheritdoc cref="Photo"/>
    /// <param name="words">On its empty boards.</param>
    public CoverPicture CoverPicture(string file, params IEnumerable<PhotoWord> words)
    {
        var photo = Photo(file);
        photo.With([.. words.Select(word => word.On(photo.Rect.Size))]);
        return Make(file, new CoverPicture(photo.Rect, photo.Rect.Width / photo.Rect.Height)).Fill().With(photo);
    }
}
