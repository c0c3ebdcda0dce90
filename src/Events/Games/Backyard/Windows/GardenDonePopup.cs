namespace Events;

/// <summary>Tells the player that he has won all chests of the garden.</summary>
public sealed class GardenDonePopup : Window, IPartOf<BackyardScreen>
{
    public override string WindowType => "DiggingCompletionPopup";
    public override bool Temporary => true;

    Excavation _digs;

    void Construct(Excavation digs) => _digs = digs;

    protected override Node Build(Kit kit)
    {
        var (stages, ok) = (_digs.Numbers.Stages, kit.Button(Look.Green, "got_it").Large());
        ok.Clicked += CloseByFade;
        return kit.PicturePopup("backyard_title", HeaderLook.Red, kit.Person(Cast.Crane with { Mood = Mood.Sad }, "MakeCry"),
            kit.Tag("backyard_stage".Localized(stages, stages), TagLook.Navy),
            kit.Row(10, [.. Savings.All.Select(saved => kit.ClosedChest(saved.Chest, 176))]), kit.Paragraph("backyard_done"), ok).ClosedByBackdrop();
    }
}
