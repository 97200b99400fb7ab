namespace Bookmaker;

// Pages on which paper figures stand up. Points are those of every page, with a third way: z, away from the reader.
public abstract partial class Page
{
    /// <summary>Puts what was moved to another thing in front of that.</summary>
    private const float Hair = 0.02f;

    /// <summary>How far a foot may sink into the paper.</summary>
    private const float Sink = 0.05f;

    /// <summary>So many pixels above its point, a drawing still belongs to its foot.</summary>
    private const float FootHeight = 16;

    /// <summary>Where the reader sees the feet of the paper banner, in units of 100 pixels.</summary>
    private const float BannerY = -5.25f;

    /// <summary>The middle of the text above the banner's feet.</summary>
    internal const float BannerTextY = 1.37f;

    /// <summary>How near the banner is to the camera that has flown somewhere, compared with home.</summary>
    private const float BannerNearness = 0.8f;

    private readonly List<(Plain Camera, Vector3 Eye, float Zoom, float Seconds)> _flights = [];

    /// <summary>How much larger than in their records things are in the world.</summary>
    internal float WorldScale => Kind == PageKind.Page3D ? ReadersView.Scale : 1;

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
    protected internal Thing PathOnPaper(string name, (float X, float Z)[] points)
    {
        // Closely enough that none of it leaves the paper.
        var way = points.Zip(points.Skip(1)).SelectMany(step =>
        {
            var (from, to) = ((Vector2)step.First, (Vector2)step.Second);
            var count = Math.Max(1, (int)MathF.Ceiling(Vector2.Distance(from, to) / 0.4f));
            return Enumerable.Range(0, count).Select(i => from + (to - from) * ((float)i / count));
        }).Append(points[^1]);
        Vector3[] places = [.. way.Select(point => OnPaper(point.X, point.Y).OnPage)];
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
        var (left, right) = FootOf(figure.Flat());
        var highest = Enumerable.Range(0, 21).Max(i => HeightOfPaper(place.X + scale * (left + (right - left) * i / 20)));
        return place.WithY(MathF.Max(place.Y, highest - Sink));
    }

    /// <summary>From where to where it reaches the ground, in units of 100 pixels.</summary>
    private static (float Left, float Right) FootOf(Shape shape)
    {
        var (picture, pivot, _) = shape;
        var ground = Math.Clamp((int)((pivot.Y - FootHeight - picture.Corner.Y) * picture.Scale), 0, picture.Height - 1);
        var columns = Enumerable.Range(0, picture.Width).Where(x =>
        {
            for (var y = ground; y < picture.Height; y++)
                if (picture.Pixels[(y * picture.Width + x) * 4 + 3] >= 128)
                    return true;
            return false;
        }).DefaultIfEmpty().ToArray();
        return (At(columns[0]), At(columns[^1] + 1));

        float At(int column) => (column / picture.Scale + picture.Corner.X - pivot.X) / 100;
    }

    private float HeightOfPaper(float x) => PaperSurface.HeightAt(x * WorldScale * Unit) / (WorldScale * Unit);

    /// <summary>Where a thing goes that is told to go there, from what it stands in.</summary>
    internal Vector3 GoalOf(Thing thing, Spot to) => thing.Parent is null ? GoalOnPage(thing, to)
        : Kind == PageKind.Page3D && thing.Parent == Screen && !to.IsPlain ? ReadersView.SeenAt(to.Middle * Unit * WorldScale) / 100
        : to.In(thing.Parent);

    /// <summary>The same from the middle of the page.</summary>
    internal Vector3 GoalOnPage(Thing thing, Spot to) =>
        to.IsPlain ? to.OnPage.WithZ(thing.DepthOnPage) : to.IsThing && Kind == PageKind.Page3D ? to.OnPage - (0, 0, Hair) : to.OnPage;

    /// <summary>
    /// Takes the camera to a point of a stand-up page, from where it always looks. What stands there rises in the middle of the picture.
    /// </summary>
    private Plain FlyTo(Spot at, float zoom, float seconds)
    {
        var to = zoom == 1 ? ReadersView.Eye : at.OnPage * Unit * WorldScale + (ReadersView.Eye - ReadersView.Middle) / zoom;
        var flight = Eased(new Plain(this, "Camera", "Start", "Complete", "Stop"), Ease.InOutSine).Set("time", seconds)
            .Set("object", new Reference(_ => CameraId))
            .Set("target_zoom", 1f)
            .Set("target_vector", to)
            .Set("target_rotation", new Vector3(-ReadersView.Pitch, 0, 0));
        _flights.Add((flight, to, zoom, seconds));
        return flight;
    }

    /// <summary>A paper that stands before the book and leans back, so that its text is seen as on every other page.</summary>
    private Thing Banner()
    {
        var feet = ReadersView.TableAt(BannerY * Unit);
        var scale = ReadersView.ScaleAt(Vector3.Dot(feet - ReadersView.Eye, ReadersView.Ahead)) / WorldScale;
        return new Thing(this, "Banner", null, feet / (Unit * WorldScale))
        {
            Look = new PictureLook(Load(IsNight ? "banner-night" : "banner", 1).Flat()),
            Scale = scale,
            Lean = ReadersView.Pitch,
        }.InLayer(PaperLayer);
    }

    /// <summary>The banner stands so that its own pixels are those of the screen, so all that is seen there can stand in its plane.</summary>
    private Thing ScreenBeforeBanner() => new(this, "On-screen", Paper(), (0, -BannerY));

    /// <summary>The banner goes where the camera goes, so that it seems to stay where it is on the screen.</summary>
    private void HoldBannerStill()
    {
        if (Kind != PageKind.Page3D || _paper is null)
            return;
        var feet = new Vector3(_paper.At.X, _paper.At.Y, _paper.Depth) * Unit * WorldScale - ReadersView.Eye;
        var moves = _flights.ConvertAll(flight =>
        {
            // Nearer than the paper that it would sink into.
            var share = flight.Zoom == 1 ? 1 : BannerNearness / flight.Zoom;
            var to = Spot.InSpace((flight.Eye + feet * share) / (Unit * WorldScale));
            return (Move: Move(_paper, to, flight.Seconds), Size: Resize(_paper, _paper.Scale * share, flight.Seconds));
        });
        Order[] stopAll = [.. moves.SelectMany(move => (Order[])[move.Move.Off, move.Size.Off])];
        foreach (var (flight, move) in _flights.Zip(moves))
            flight.Camera.With([.. stopAll, move.Move, move.Size]);
    }
}
