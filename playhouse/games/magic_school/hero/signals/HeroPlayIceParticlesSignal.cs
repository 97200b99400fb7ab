namespace Playhouse.Games.MagicSchool;

/// <summary>Ice splinters fly off the raccoon.</summary>
public sealed class HeroPlayIceParticlesSignal : ASignal;
