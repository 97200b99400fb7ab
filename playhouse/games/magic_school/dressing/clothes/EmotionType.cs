namespace Playhouse.Games.Dressing;

/// <summary>What a hero thinks of a cloth that is on its way to it.</summary>
public enum EmotionType
{
    None = 0,
    Happy = 1,
    Sad = 2,
}
