namespace Game;

/// <summary>The motion of pressed buttons that have no lip to sink onto.</summary>
static class PressMotion
{
    public static void ShrinkWhilePressed(this Button button, IPlaced part, float scale)
    {
        button.Pressed += () => Scale(scale, .06f, Ease.OutQuad);
        button.Released += () => Scale(1, .18f, Ease.OutBack);

        void Scale(float to, float duration, Ease ease)
        {
            Runtime.Current.Tweens.Kill(part.Transform);
            part.ScaleTo(to, duration).Ease(ease).Unscaled();
        }
    }
}
