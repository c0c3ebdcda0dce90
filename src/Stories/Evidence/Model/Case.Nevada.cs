using static Game.PrefKeys;
using static Stories.Clues;

namespace Stories;

partial record Case
{
    static Clue[] NevadaClues =>
    [
        new(VaultTutorial0Ended, "clue_fish_head", FishHead, new(0xFFD27A, 0xF08A3C)) { Overhang = .3f },
        new(GirlTutorialEnded, "clue_other_books", OtherBooks, new(0xA8F0C8, 0x34B48A)),
        new(BadFuelTutorialEnded, "clue_page_212", Page212, new(0x9AD8FF, 0x3A8AE0)),
        new(AgentsTutorialEnded, "clue_hat_fine", HatFine, new(0xE0B8FF, 0x8A5AD8)),
        new(FakeWorkersTutorialEnded, "clue_dropped_phone", DroppedPhone, new(0xFFB8C8, 0xE0608A)),
        new(PreArrestTutorialEnded, "clue_plan", Plan, new(0xFFE6A8, 0xF0A04C)),
        new(ArrestTutorialEnded, "clue_handcuffs", Handcuffs, new(0xC8D8FF, 0x6A84D8)),
    ];
}
