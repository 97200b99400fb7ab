namespace Playhouse.Books;

/// <summary>A mesh on which a film is to be seen.</summary>
public sealed class VideoComponent : MeshComponent
{
}
