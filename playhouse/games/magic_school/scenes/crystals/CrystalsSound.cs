namespace Playhouse.Games.MagicSchool;

/// <summary>What is heard of the game with crystals, in the order of the room's <see cref="SoundPlayer"/>.</summary>
internal enum CrystalsSound
{
    CrystalPick,
    CrystalDrop,
    CrystalBack,
    TermRight,
    ScrollOpens,
    ScrollTerm,
    ScrollAway,
    Swirl,
    PotionMade,
    Hiccup,
    CorkPops,
    Giggle,
}
