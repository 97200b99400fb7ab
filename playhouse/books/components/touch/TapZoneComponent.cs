namespace Playhouse.Books;

/// <summary>Can't be seen, and feels fingers in a square of 10 x 10 units around its node.</summary>
public sealed class TapZoneComponent : MeshComponent
{
    /// <summary>The side of the square, in its own units.</summary>
    internal const float Side = 10;

    private protected override Mesh Shape => meshCollider?.Mesh ?? BookMesh.Rectangle(Vector2.Zero, (Side, Side));

    private protected override MeshLook[] CreateMesh(Table data) => [];
}
