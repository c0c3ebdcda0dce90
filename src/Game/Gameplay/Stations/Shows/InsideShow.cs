namespace Game;

/// <summary>What happens behind the door isn't seen, but the air before it tells.</summary>
sealed class InsideShow(Sprite picture) : ServiceShow
{
    ParticleSystem _pictures;

    protected override void Build() => _pictures = Add(Fx.Pictures(picture, 1), Door(up: 2.6f, south: 1.5f));

    public override void Begin(Service service) => _pictures.Play();
    public override void End(Service service) => _pictures.Stop();
}
