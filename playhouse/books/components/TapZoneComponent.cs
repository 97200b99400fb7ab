namespace Playhouse.Books;

/// <summary>Can't be seen, and feels fingers in a square of 10 x 10 units around its node.</summary>
public sealed class TapZoneComponent : MeshComponent
{
    private static readonly Vector2 _size = new(10, 10);

    private protected override Mesh Shape => meshCollider?.Mesh ?? BookMesh.Rectangle(Vector2.Zero, _size);

    private protected override MeshLook[] CreateMesh(Table data) => [];
}
