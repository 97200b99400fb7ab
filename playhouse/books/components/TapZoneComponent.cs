namespace Playhouse.Books;

public sealed class TapZoneComponent : MeshComponent
{
}
