namespace Playhouse.Games.Boats;

/// <summary>Water that a boat throws up.</summary>
internal interface IBoatSpray
{
    /// <summary>Switches it on, whenever the boat is put on the sea.</summary>
    void InitializeParticles();
}
