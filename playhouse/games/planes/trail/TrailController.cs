namespace Playhouse.Games.Planes;

/// <summary>The lines and small things that a plane leaves in the air.</summary>
public sealed class TrailController : Component
{
    public bool IsTrail { get; set; }
}
