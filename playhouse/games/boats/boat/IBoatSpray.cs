namespace Playhouse.Games.Boats;

/// <summary>Water that a boat throws up.</summary>
internal interface IBoatSpray
{
    /// <summary>The boat is on the sea.</summary>
    void InitializeParticles();
}
