/*
 * Keeps a plain, settable frame number beside what a mesh component holds.
 */
namespace Playhouse.Books;

public sealed class FrameAnimationComponent : MeshComponent
{
    public int TotalFrames => throw new NotImplementedException();

    /// <summary>Counts from 0.</summary>
    public int CurrentFrame { get; set; }
}
