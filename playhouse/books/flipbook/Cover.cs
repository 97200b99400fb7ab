namespace Playhouse.Books.FlipBook;

/// <summary>
/// The shape of a book that lies on a table: its covers, its pages, and the one that is being turned. It is made anew only after one
/// of its numbers has changed. In its own space the spine runs upwards at x 0, and what lies on top has the lower z.
/// </summary>
[HookOrder(1)]
public sealed partial class Cover : Component
{
    internal const float PAGE_WIDTH = 3;
    internal const float PAGE_HEIGHT = 4.5f;

    /// <summary>The thickness of the closed book, and the width of its spine.</summary>
    internal const float THICKNESS = 0.5f;

    internal const float COVER_THICKNESS = 0.03f;

    /// <summary>How much larger the boards are than the pages.</summary>
    internal const float COVER_SCALE = 1.05f;

    public enum FlipSide
    {
        left2right,

        /// <summary>The right page turns over to the left.</summary>
        right2left,
    }

    /// <summary>0 lies open, 1 has the front cover closed, -1 the back cover.</summary>
    internal float progress;

    /// <summary>Where in the book it is open, from 0 to 1.</summary>
    internal float bookProgress;

    /// <summary>How far the page has turned; at 0 and at 1 none does.</summary>
    internal float pagesProgress;

    internal FlipSide flipSide;

    /// <summary>How the page is folded when its turn begins, in degrees.</summary>
    internal float flipAngle = 210;

    /// <summary>Shows the turning page with the next change of materials.</summary>
    internal bool activateFlippingPages;

    internal bool materialsChanged;
    internal bool changed = true;

    /// <summary>Outside of front and back, inside of front and back, binding.</summary>
    internal Material[] coverMaterials = [];

    /// <summary>Edges of the pages, left page, right page.</summary>
    internal Material[] pagesMaterials = [];

    /// <summary>Left and right face of the turning page.</summary>
    internal Material[] flippingPageMaterials = [];

    /// <summary>The light on the whole book.</summary>
    internal Light light = null!;

    internal SceneObject coverObject = null!;
    internal SceneObject pagesGo = null!;
    internal SceneObject flippingPageGo = null!;
    internal SceneObject leftPageGo = null!;
    internal SceneObject rightPageGo = null!;
    internal Transform coverShadow = null!;
    internal Transform shadow = null!;

    internal Material[] coverMaterialsInstance = [];
    internal Material[] pagesMaterialsInstance = [];
    internal Material?[] flippingPageMaterialsInstance = [];

    internal Vector3 bookCenter;
    internal Vector3 flipPageCornerCenter;

    /// <summary>The angle of the turning page's outer edge, in degrees; 0 when it is parallel to the spine.</summary>
    internal float flipPageAngle;

    /// <summary>
    /// The open pages as fingers find them. Their <see cref="MeshHit.Uv"/> is the share of the page, from its lower left.
    /// </summary>
    internal MeshCollider leftPageCollider = null!;

    internal MeshCollider rightPageCollider = null!;

    private readonly Mesh mesh = CoverMeshes.Cover();
    private readonly Mesh pagesMesh = CoverMeshes.Pages();
    private readonly Mesh flippingPageMesh = CoverMeshes.TurningPage();
    private readonly Mesh leftPageMesh = CoverMeshes.Touched(isLeft: true);
    private readonly Mesh rightPageMesh = CoverMeshes.Touched(isLeft: false);
    private MeshRenderer pagesRenderer = null!;
    private MeshRenderer flippingPageRenderer = null!;
    private Renderer shadowRenderer = null!;

    private float prevProgress;
    private float prevBookProgress;
    private float prevPagesProgress;

    private bool IsPageTurning => pagesProgress is not (0 or 1);

    public void UpdateLeftPageCollider() => leftPageCollider.Mesh = leftPageMesh;

    public void UpdateRightPageCollider() => rightPageCollider.Mesh = rightPageMesh;

    protected override void OnWake()
    {
        coverMaterialsInstance = CopyOf(coverMaterials);
        pagesMaterialsInstance = CopyOf(pagesMaterials);
        flippingPageMaterialsInstance = CopyOf(flippingPageMaterials);
        coverObject.Add(new MeshRenderer { Mesh = mesh, Materials = coverMaterialsInstance, Light = light });
        pagesRenderer = pagesGo.Add(new MeshRenderer { Mesh = pagesMesh, Materials = pagesMaterialsInstance, Light = light });
        flippingPageRenderer = flippingPageGo.Add(
            new MeshRenderer { Mesh = flippingPageMesh, Materials = flippingPageMaterialsInstance, Light = light });
        shadowRenderer = shadow.Get<Renderer>()!;
        shadowRenderer.OwnMaterial.Queue = 2800;
        // The book looks for its fingers itself.
        leftPageCollider = leftPageGo.Add(new MeshCollider { IsTrigger = true, TakesPointers = false, Mesh = leftPageMesh });
        rightPageCollider = rightPageGo.Add(new MeshCollider { IsTrigger = true, TakesPointers = false, Mesh = rightPageMesh });
    }

    protected override void OnLateFrame()
    {
        var hasNewBoards = changed || progress != prevProgress;
        if (hasNewBoards)
            BendBoards();
        if (hasNewBoards || bookProgress != prevBookProgress || pagesProgress != prevPagesProgress)
            BendPages();
        if (materialsChanged)
            ShowMaterials();
        changed = false;
    }

    private static Material[] CopyOf(Material[] materials) => Array.ConvertAll(materials, static material => new Material(material));

    private void ShowMaterials()
    {
        materialsChanged = false;
        pagesRenderer.Materials = pagesMaterialsInstance;
        flippingPageRenderer.Materials = flippingPageMaterialsInstance;
        if (!activateFlippingPages)
            return;
        activateFlippingPages = false;
        flippingPageGo.Active = shadow.SceneObject.Active = true;
    }
}
