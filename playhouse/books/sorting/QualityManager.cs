namespace Playhouse.Books;

/// <summary>Knows which effects the graphics card can draw.</summary>
public sealed class QualityManager
{
    /// <summary>Particles fade where they meet things. Every card that runs the game can do that.</summary>
    internal readonly bool softParticlesEnabled = true;
}
