namespace Playhouse.Games.MagicSchool;

/// <summary>A fruit goes into the cauldron.</summary>
public sealed class DropFruitSignal : ASignal<PotionsFruit>;
