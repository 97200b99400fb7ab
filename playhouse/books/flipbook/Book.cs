namespace Playhouse.Books.FlipBook;

/// <summary>A book on the table, whose pages turn by themselves or by hand.</summary>
public sealed partial class Book : Component
{
    internal Player player = null!;
    internal Cover cover = null!;
    internal CameraControl cameraControl = null!;
    internal Material defaultLeftPage = null!;
    internal Material defaultRightPage = null!;
    internal Material backgroundMaterial = null!;
    internal Material floorMaterial = null!;
    internal Material tableMaterial = null!;
    internal Texture? defaultBackground;
    internal Texture? defaultFloor;
    internal Texture? defaultTable;
    internal ParticleEmitter? flipParticles;
    internal Collider? coverCollider;
    internal SoundClip? pageFlipSound;

    /// <summary>A page or a cover turns: until it has come to rest, no other change begins.</summary>
    public bool processing { get; private set; }

    public void UpdatePages() { }

    public void OpenBook(int newPageIndex, Material leftPage, Material rightPage, Action onComplete) => onComplete();

    public void FlipPage(
        int newPageIndex, Cover.FlipSide flipSide, Material oldLeftPage, Material oldRightPage,
        Material newLeftPage, Material newRightPage, Action onComplete) => onComplete();

    public void SetLeftPage(Material material) { }

    public void SetRightPage(Material material) { }

    public void SetCoverLeft(Texture texture) { }

    public void SetCoverRight(Texture texture) { }

    public void SetCoverInsideLeft(Texture texture) { }

    public void SetCoverInsideRight(Texture texture) { }

    public void SetCoverBinding(Texture texture) { }

    public void SetPageSide(Texture texture) { }

    public void SetBackground(Texture texture) { }

    public void SetFloor(Texture texture) { }

    public void SetTable(Texture texture) { }
}
