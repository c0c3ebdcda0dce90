namespace Game;

/// <summary>The man who would like the highway for himself.</summary>
public sealed class Victor : SceneCharacter
{
    ParticleSystem? _tears;

    /// <inheritdoc cref="SceneCharacter.Make"/>
    public static Victor Make() => Make<Victor>(DialoguePlayerType.BadGuy);

    public void StartDig() => Act("Dig");

    public void StartCry()
    {
        Act("MakeCry");
        Feel(Mood.Sad);
        if (_tears is null)
            Node.Find(Physique.Head)!.Add(new Node("tears") { (_tears = Fx.Tears()) }.At(0, .33f, -.24f));
        _tears.Play();
    }

    public override void SetIdle(int index = 0)
    {
        _tears?.Stop();
        base.SetIdle(index);
    }
}
