namespace Playhouse.Books;

public sealed class FrameAnimationComponent : MeshComponent
{
}
