namespace Playhouse.Games.MagicSchool;

/// <summary>A wand in the raccoon's paw.</summary>
public readonly record struct HeroMagicWand(MagicWandType type, SceneObject wandObj);
