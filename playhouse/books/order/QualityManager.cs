namespace Playhouse.Books;

/// <summary>What the graphics card is good for.</summary>
public sealed class QualityManager
{
    /// <summary>Particles fade where they meet things. Every card that runs the game can do that.</summary>
    internal readonly bool softParticlesEnabled = true;
}
