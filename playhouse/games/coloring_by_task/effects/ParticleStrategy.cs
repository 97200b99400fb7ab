using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>The particles of some ways to play.</summary>
internal readonly record struct ParticleStrategy(IdentifiersData IdentifiersData, Template ParticleObject);
