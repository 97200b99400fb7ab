using Playhouse.Gameplay;

namespace Playhouse.Books.FlipBook;

/// <summary>A book on the table, whose pages turn by themselves or by hand.</summary>
public sealed partial class Book : Component
{
    private static readonly NameId _mainTexture = "_MainTex";

    internal Player player = null!;
    internal Cover cover = null!;
    internal CameraControl cameraControl = null!;
    internal Material defaultLeftPage = null!;
    internal Material defaultRightPage = null!;
    internal Material backgroundMaterial = null!;
    internal Material floorMaterial = null!;
    internal Material tableMaterial = null!;
    internal Texture defaultBackground = null!;
    internal Texture defaultFloor = null!;
    internal Texture defaultTable = null!;
    internal ParticleEmitter flipParticles = null!;

    /// <summary>As large as the view: where fingers are that drag a page beyond the book.</summary>
    internal Collider coverCollider = null!;

    internal SoundClip? pageFlipSound;

    /// <summary>For each page, where in the book it is open there. All pages with figures share its middle.</summary>
    internal float[] pagesProgress = [];

    internal float currentBookProgress;
    internal float targetBookProgress;

    /// <summary>A page or a cover turns: until it has come to rest, no other change begins.</summary>
    public bool processing { get; private set; }

    /// <summary>A cover lies over its pages, or is on its way.</summary>
    internal bool IsShut => cover.progress != 0;

    protected override void OnWake()
    {
        SetBackground(defaultBackground);
        SetFloor(defaultFloor);
        SetTable(defaultTable);
    }

    protected override void OnStart() => UpdatePages();

    protected override void OnLateFrame()
    {
        FollowFinger();
        RunOn();
        EndTurn();
        if (flipping)
            Sparkle();
    }

    protected override void OnDestroy() => TweenUI.Stop(this);

    /// <summary>Adapts to other pages of the project, or to another open page.</summary>
    public void UpdatePages()
    {
        var pages = player.project.pages;
        var first = Array.FindIndex(pages, static page => page.type == Scene.Type.Scene3D);
        var end = Array.FindLastIndex(pages, static page => page.type == Scene.Type.Scene3D) + 1;
        pagesProgress = new float[pages.Length];
        for (var i = 0; i < pages.Length; i++)
            pagesProgress[i] = i >= end ? 0.5f + 0.5f * (i - end + 1) / (pages.Length - end)
                : i < first ? 0.5f * i / first
                : 0.5f;
        currentBookProgress = targetBookProgress = cover.bookProgress = ProgressOf(player.GetCurrentPageIndex());
        if (!flipping)
            ForgetCancelled();
    }

    public void SetLeftPage(Material material)
    {
        cover.pagesMaterialsInstance[1] = material;
        cover.materialsChanged = true;
        cover.UpdateLeftPageCollider();
    }

    public void SetRightPage(Material material)
    {
        cover.pagesMaterialsInstance[2] = material;
        cover.materialsChanged = true;
        cover.UpdateRightPageCollider();
    }

    public void SetCoverLeft(Texture texture) => cover.coverMaterialsInstance[0].SetTexture(_mainTexture, texture);

    public void SetCoverRight(Texture texture) => cover.coverMaterialsInstance[1].SetTexture(_mainTexture, texture);

    public void SetCoverInsideLeft(Texture texture) => cover.coverMaterialsInstance[2].SetTexture(_mainTexture, texture);

    public void SetCoverInsideRight(Texture texture) => cover.coverMaterialsInstance[3].SetTexture(_mainTexture, texture);

    public void SetCoverBinding(Texture texture) => cover.coverMaterialsInstance[4].SetTexture(_mainTexture, texture);

    public void SetPageSide(Texture texture) => cover.pagesMaterialsInstance[0].SetTexture(_mainTexture, texture);

    public void SetBackground(Texture texture) => backgroundMaterial.SetTexture(_mainTexture, texture);

    public void SetFloor(Texture texture) => floorMaterial.SetTexture(_mainTexture, texture);

    public void SetTable(Texture texture) => tableMaterial.SetTexture(_mainTexture, texture);

    /// <param name="page">-1 counts as the first.</param>
    private float ProgressOf(int page) => pagesProgress.ElementAtOrDefault(Math.Max(page, 0));
}
