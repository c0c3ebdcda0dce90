using static Game.PrefKeys;
using static Stories.Clues;

namespace Stories;

partial record Case
{
    /// <summary>Places on the model lead from Nevada's border to that of California.</summary>
    static Clue[] OregonClues =>
    [
        new(OregonLevel1TutorialEnded, "clue_business_card", BusinessCard, new(0xFFE2F0, 0xF08AC0), new(80, 75)),
        new(OregonLevel2DumpTutorialEnded, "clue_rest_of_the_fish", RestOfTheFish, new(0xFFE6A8, 0xF0A04C), new(78, 52)),
        new(OregonLevel2BannerTutorialEnded, "clue_price_tag", PriceTag, new(0xB8F0D8, 0x34B48A), new(80, 28)),
        new(OregonLevel3PreTutorialEnded, "clue_spare_hat", SpareHat, new(0xC8B8FF, 0x7A5AD8), new(62, 25.5f)),
        new(OregonLevel3MainTutorialEnded, "clue_treasure_map", TreasureMap, new(0xA8E4FF, 0x3A9AE0), new(58, 46)),
        new(OregonLevel4PreTutorialEnded, "clue_signature", Signature, new(0xFFC8B8, 0xE0705A), new(62, 69)),
        new(OregonLevel4MainTutorialEnded, "clue_potted_tree", PottedTree, new(0xFFE9A8, 0xF0B23C), new(43, 75)),
        new(OregonLevel5PreTutorialEnded, "clue_kitchen_scale", KitchenScale, new(0xA8F0E4, 0x2FA89A), new(38, 54)),
        new(OregonLevel5MainTutorialEnded, "clue_larrys_tape", LarrysTape, new(0xFFD8A8, 0xF08A3C), new(42, 31)),
        new(OregonLevel6PreTutorialEnded, "clue_thank_you_card", ThankYouCard, new(0xB8E8A8, 0x4CA85A), new(23, 28)),
        new(OregonLevel6MiddleTutorialEnded, "clue_phone_bill", PhoneBill, new(0xD8C8FF, 0x8A6AE0), new(19, 51)),
        new(OregonLevel6MainTutorialEnded, "clue_paid_bill", PaidBill, new(0xB8DCFF, 0x4A8AE0), new(20, 74)),
    ];
}
