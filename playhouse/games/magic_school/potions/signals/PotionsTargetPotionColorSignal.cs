namespace Playhouse.Games.MagicSchool;

/// <summary>The potion that was picked; true lets its soup change colors.</summary>
public sealed class PotionsTargetPotionColorSignal : ASignal<PotionColor, bool>;
