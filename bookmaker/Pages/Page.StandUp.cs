namespace Bookmaker;

// Pages on which paper figures stand up. Points are those of every page, with a third way: z, away from the reader.
public abstract partial class Page
{
    /// <summary>Puts what was moved to another thing in front of that.</summary>
    private const float Hair = 0.02f;

    /// <summary>How far a foot may sink into the paper.</summary>
    private const float Sink = 0.05f;

    /// <summary>How much larger than in their records things are in the world.</summary>
    internal float WorldScale =>
        Kind == PageKind.Page3D ? ReadersView.Scale : IsPrinted ? 100 * SpreadWriter.PixelSize / Unit : 1;

    /// <summary>Where the middle of the page lies in the world.</summary>
    internal Vector3 WorldPlace => Kind == PageKind.Page3D ? ReadersView.BookPlace : default;

    /// <summary>Units of the world for 100 pixels.</summary>
    private float WorldUnit => Unit * WorldScale;

    /// <summary>Holds all things of a stand-up page.</summary>
    internal int SpaceId { get; set; }

    /// <summary>
    /// A point of a stand-up page on the paper, where a figure can stand: <c>Put("tree", at: OnPaper(3, 1.5f))</c>. The paper goes from -6
    /// to 6 across, and from -4.5, near the reader, to 4.5.
    /// </summary>
    /// <param name="z">Away from the reader.</param>
    /// <param name="up">Above the paper.</param>
    protected internal Spot OnPaper(float x, float z, float up = 0)
    {
        if (Kind != PageKind.Page3D)
            throw Fault("figures stand on the ground of stand-up pages only: those of the kind Page3D");
        return Spot.InSpace((x, HeightOfPaper(x) + up, z), isOnPaper: up == 0);
    }

    /// <summary>A way along the ground of a stand-up page, through points with x and z.</summary>
    /// <param name="up">Above the paper, as for <see cref="OnPaper"/>.</param>
    protected internal Thing PathOnPaper(string name, (float X, float Z)[] points, float up = 0)
    {
        // Closely enough that none of it leaves the paper.
        var way = points.Zip(points.Skip(1)).SelectMany(step =>
        {
            var (from, to) = ((Vector2)step.First, (Vector2)step.Second);
            var count = Math.Max(1, (int)MathF.Ceiling(Vector2.Distance(from, to) / 0.4f));
            return Enumerable.Range(0, count).Select(i => from + (to - from) * ((float)i / count));
        }).Append(points[^1]);
        Vector3[] places = [.. way.Select(point => OnPaper(point.X, point.Y, up).OnPage)];
        var path = new Thing(this, name, null, default) { PathEnd = Spot.InSpace(places[^1]) };
        path.Extras["spline"] = new Table { ["points"] = Array.ConvertAll(places, place => place * Unit), ["smooth"] = 1 };
        return path;
    }

    /// <summary>Where a figure stands. Beside the spine the paper rises, and a wide foot lies on it like a bridge.</summary>
    private Vector3 PlaceOf(Figure figure, float scale, Spot at, Thing? inside)
    {
        var place = at.In(inside);
        if (!at.IsOnPaper)
            return place;
        var (left, right) = Foot.Of(figure.Flat());
        var highest = Enumerable.Range(0, 21).Max(i => HeightOfPaper(place.X + scale * (left + (right - left) * i / 20)));
        return place.WithY(MathF.Max(place.Y, highest - Sink));
    }

    private float HeightOfPaper(float x) => PaperSurface.HeightAt(x * WorldUnit) / WorldUnit;

    /// <summary>Where a thing goes that is told to go there, from what it stands in.</summary>
    internal Vector3 GoalOf(Thing thing, Spot to) => thing.Parent is null ? GoalOnPage(thing, to)
        : Kind == PageKind.Page3D && thing.Parent == Screen && !to.IsPlain ? ReadersView.SeenAt(to.Middle * WorldUnit) / 100
        : to.In(thing.Parent);

    /// <summary>Where a thing goes that is told to go there, from the middle of the page.</summary>
    internal Vector3 GoalOnPage(Thing thing, Spot to) =>
        to.IsPlain ? to.OnPage.WithZ(thing.DepthOnPage) : to.IsThing && Kind == PageKind.Page3D ? to.OnPage - (0, 0, Hair) : to.OnPage;
}
