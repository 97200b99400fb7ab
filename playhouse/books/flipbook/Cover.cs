namespace Playhouse.Books.FlipBook;

/// <summary>The shape of a book that lies on the table: its covers, its pages, and the one that is being turned.</summary>
public sealed partial class Cover : Component
{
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
    internal float flipPageAngle;

    public void UpdateLeftPageCollider() { }

    public void UpdateRightPageCollider() { }
}
