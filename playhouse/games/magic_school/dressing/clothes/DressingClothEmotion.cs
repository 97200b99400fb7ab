using Playhouse.Games.MagicSchool;

namespace Playhouse.Games.Dressing;

/// <summary>What heroes think of a cloth.</summary>
public sealed class DressingClothEmotion : ClothEmotion<EmotionType>;
