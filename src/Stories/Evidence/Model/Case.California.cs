using static Game.PrefKeys;
using static Stories.Clues;

namespace Stories;

partial record Case
{
    /// <summary>Places on the model lead along the coast, and then up the hill.</summary>
    static Clue[] CaliforniaClues =>
    [
        new(CaliforniaLevel1TutorialEnded, "clue_tune", Tune, new(0xFFE2A8, 0xF0A04C), new(25, 21)),
        new(CaliforniaLevel2PreTutorialEnded, "clue_old_photo", OldPhoto, new(0xA8E4FF, 0x3A9AE0), new(22, 34)),
        new(CaliforniaLevel2MainTutorialEnded, "clue_whistling_pipe", WhistlingPipe, new(0xB8F0D8, 0x34B48A), new(30, 46)),
        new(CaliforniaLevel3PreTutorialEnded, "clue_larrys_letter", LarrysLetter, new(0xC8D8FF, 0x6A84D8), new(36, 59)),
        new(CaliforniaLevel3MainTutorialEnded, "clue_welcome_sign", WelcomeSign, new(0xFFC8D8, 0xE0608A), new(47, 70)),
        new(CaliforniaLevel4PreTutorialEnded, "clue_bucket", Bucket, new(0xFFE9A8, 0xF0B23C), new(62, 78)),
        new(CaliforniaLevel4MainTutorialEnded, "clue_pedometer", Pedometer, new(0xA8F0E4, 0x2FA89A), new(80, 76)),
        new(CaliforniaLevel5PreTutorialEnded, "clue_number", Number, new(0xE0B8FF, 0x8A5AD8), new(72, 63)),
        new(CaliforniaLevel5MainTutorialEnded, "clue_spare_head", SpareHead, new(0xB8E8A8, 0x4CA85A), new(58, 53)),
        new(CaliforniaLevel6PreTutorialEnded, "clue_empty_barrel", EmptyBarrel, new(0xB8DCFF, 0x4A8AE0), new(43, 41)),
        new(CaliforniaLevel6MainTutorialEnded, "clue_deed", Deed, new(0xFFD8A8, 0xF08A3C), new(60, 23)),
    ];
}
