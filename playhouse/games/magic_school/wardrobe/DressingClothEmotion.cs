namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon thinks of a cloth.</summary>
public sealed class DressingClothEmotion : ClothEmotion<EmotionType>;
