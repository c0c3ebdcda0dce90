namespace Offers;

static class EndlessKeys
{
    [IntPrefKey("TtrEndlssOff")] public const string LessonEnded = "EndlessOfferTutorialEnded";
    [StringPrefKey("EnssODt")] public const string Record = "EndlessOfferData";
}
