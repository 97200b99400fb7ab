namespace Playhouse.Games.Boats;

/// <summary>Makes its island known on the button that opens it, where its friend would be too small to tell what is played.</summary>
public sealed class IslandLandmark : Component
{
    internal Template _picture = null!;
}
