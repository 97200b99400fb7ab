namespace Playhouse.Games.MagicSchool;

/// <summary>What the final animation shows for one kind of wand.</summary>
public sealed record MagicWandAnimationItem(MagicWandType MagicWandType, SceneObject Wand, SceneObject BackGround);
