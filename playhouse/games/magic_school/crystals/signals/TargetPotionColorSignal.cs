namespace Playhouse.Games.MagicSchool;

/// <summary>The potion that is to be made of crystals.</summary>
public sealed class TargetPotionColorSignal : ASignal<PotionColor>;
