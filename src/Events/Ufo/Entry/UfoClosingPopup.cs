namespace Events;

/// <summary>Says that the visitors have left: their saucer flies away, and the cow waves.</summary>
public sealed class UfoClosingPopup : ClosingPopup
{
    public override string WindowType => "HybridEndAnnouncePopup";

    protected override EventDefinition Event => UfoPass.Definition;

    protected override Node Build(Kit kit) => Goodbye(kit, new(Stop, "ufo_closing", new(0x4A3AA8, 0x251A66), 0x1A1050));

    static ModelView Stop()
    {
        var stop = UfoComingSoonPopup.Place();
        stop.Add(new Visitors().Ship.At(1.7f, 3.1f, -6).Turned(16).Scaled(.36f));
        return new(stop)
        {
            Pitch = 3, Width = 5.4f, Middle = new(.2f, 2.4f, 0), IsLively = true,
            Lighting = ClosingTime.Night(new NearLamp(new(1.2f, 3, 1.4f), 4.4f, new(2.6f, 2f, 1.1f)),
                new NearLamp(new(-.8f, 1.8f, 2.6f), 3.4f, new(1.3f, 1.1f, .9f)), new NearLamp(new(1.4f, 3.7f, -4), 3.4f, new(1.8f, 1.9f, 2.4f))),
        };
    }
}
