/*
 * Checks the shape of a book's cover, its pages and the page that turns, by reading vertices out
 * of their meshes. Show sets how far the book is shut, how much of it is read and how far a page
 * has turned, and then plays one frame, in which the cover brings its meshes up to date. The span
 * properties cut the boards and pages out of those meshes by the sizes in CoverMeshes, so they are
 * read after Show.
 */
using Playhouse.Books.FlipBook;
using static Playhouse.Books.FlipBook.Cover;

namespace Playhouse.Tests.Books;

public sealed class CoverTests : IDisposable
{
    /// <summary>
    /// Four strips come first in the mesh of the pages. The grid of the left page follows, then
    /// that of the right one, with ALL_ROWS vertices each.
    /// </summary>
    private const int GridStart = 4 * CoverMeshes.StripSize;

    private readonly TestHost _host = new();
    private readonly Cover _cover;

    public CoverTests()
    {
        // Without its room and its reader.
        _cover = FlipBookTemplate.Make().MakeAsleep().Get<Book>()!.cover;
        _cover.SceneObject.SetParent(_host.Root, Keep.Local);
    }

    private ReadOnlySpan<MeshVertex> Boards => MeshOf(_cover.coverObject).Vertices;

    private ReadOnlySpan<MeshVertex> LeftPage => MeshOf(_cover.pagesGo).Vertices.Slice(GridStart, CoverMeshes.ALL_ROWS);

    private ReadOnlySpan<MeshVertex> RightPage =>
        MeshOf(_cover.pagesGo).Vertices.Slice(GridStart + CoverMeshes.ALL_ROWS, CoverMeshes.ALL_ROWS);

    private ReadOnlySpan<MeshVertex> TurningPage => MeshOf(_cover.flippingPageGo).Vertices[..CoverMeshes.ALL_ROWS];

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// At 0 both boards lie flat, 3.4 to either side. At 0.5 the front one stands almost upright,
    /// at x -0.12 and z -3.53, and at 1 it lies over the back one, at z -0.545. Negative values
    /// shut the back board instead, and 7 counts as 1.
    /// </summary>
    [Theory]
    [InlineData(0, -3.4f, -0.015f, 3.4f, -0.015f)]
    [InlineData(0.5f, -0.1186f, -3.5336f, 3.4f, -0.015f)]
    [InlineData(1, 3.4f, -0.545f, 3.4f, -0.015f)]
    [InlineData(7, 3.4f, -0.545f, 3.4f, -0.015f)]
    [InlineData(-0.5f, -3.4f, -0.015f, 0.1186f, -3.5336f)]
    [InlineData(-1, -3.4f, -0.015f, -3.4f, -0.545f)]
    public void A_board_shuts_over_the_other_one(float progress, float frontX, float frontZ, float backX, float backZ)
    {
        Show(progress, 0.5f);
        Assert.Equal(0, Vector3.Distance((frontX, 0, frontZ), Boards[1].Position.WithY(0)), 3);
        Assert.Equal(0, Vector3.Distance((backX, 0, backZ), Boards[CoverMeshes.PanelSize].Position.WithY(0)), 3);
    }

    [Fact]
    public void In_the_middle_of_the_book_both_sides_are_alike()
    {
        Show(0, 0.5f);
        Assert.Equal(0, Vector3.Distance(LeftPage[0].Position, (0, -2.25f, -0.03f)), 3);
        // Vertices with the same index mirror each other across the spine, so turning the sign of
        // X has to bring them together.
        for (var i = 0; i < CoverMeshes.ALL_ROWS; i++)
            Assert.Equal(0, Vector3.Distance(LeftPage[i].Position, RightPage[i].Position with { X = -RightPage[i].Position.X }), 3);
        Assert.Equal(0, _cover.bookCenter.X, 3);
    }

    [Fact]
    public void No_page_comes_through_a_cover()
    {
        for (var progress = -1f; progress <= 1; progress += 0.05f)
            for (var read = 0f; read <= 1; read += 0.125f)
            {
                Show(progress, read);
                // The flat part of the insides, which look at the pages.
                AssertAbove(Boards[(2 * CoverMeshes.PanelSize + 4)..], LeftPage);
                AssertAbove(Boards[(3 * CoverMeshes.PanelSize + 4)..], RightPage);
            }

        void AssertAbove(ReadOnlySpan<MeshVertex> board, ReadOnlySpan<MeshVertex> page)
        {
            // The corners are taken in an order that makes the normal point to the pages. The dot
            // product is then the height of a vertex over the board, and less than -0.001 would be
            // inside it.
            var normal = Vector3.Cross(board[3].Position - board[0].Position, board[2].Position - board[0].Position).Normalized;
            foreach (var vertex in page)
                Assert.True(
                    Vector3.Dot(vertex.Position - board[0].Position, normal) > -0.001f,
                    $"{vertex.Position} at {_cover.progress}, {_cover.bookProgress}");
        }
    }

    [Theory]
    [InlineData(FlipSide.right2left)]
    [InlineData(FlipSide.left2right)]
    public void A_page_rises_from_one_side_and_lands_on_the_other(FlipSide side)
    {
        _cover.flipSide = side;
        // At exactly 0 the turning page is hidden, so the start is looked at just after it, and
        // the end just before 1.
        Show(0, 0.5f, turned: 0.0001f);
        var isFromRight = side == FlipSide.right2left;
        AssertLies(isFromRight ? RightPage : LeftPage, 0.2f);

        Show(0, 0.5f, turned: 0.5f);
        Assert.InRange(TurningPage[^1].Position.Z, -4, -1);
        // The first ROWS + 1 vertices are the edge at the spine, which must not move while the
        // rest of the page swings over. It is the same for both sides, as it lies at x 0.
        for (var row = 0; row <= CoverMeshes.ROWS; row++)
            Assert.Equal(LeftPage[row].Position, TurningPage[row].Position);

        Show(0, 0.5f, turned: 0.9999f);
        AssertLies(isFromRight ? LeftPage : RightPage, 0.01f);

        void AssertLies(ReadOnlySpan<MeshVertex> page, float most)
        {
            for (var i = 0; i < page.Length; i++)
                Assert.InRange(Vector3.Distance(page[i].Position, TurningPage[i].Position), 0, most);
        }
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(0.0001f, true)]
    [InlineData(0.9999f, true)]
    [InlineData(1, false)]
    public void Only_a_turning_page_shows_with_its_shadow(float turned, bool isShown)
    {
        Show(0, 0.5f, turned);
        Assert.Equal((isShown, isShown), (_cover.flippingPageGo.Get<Renderer>()!.Enabled, _cover.shadow.Get<Renderer>()!.Enabled));
    }

    [Fact]
    public void At_rest_nothing_is_made_anew_and_turning_makes_no_garbage()
    {
        Show(0, 0.5f);
        // A vertex is moved to a place where no mesh would put it. If the mark is still there
        // after 0.2 seconds, the mesh was not written again.
        Vector3 mark = (9, 9, 9);
        Mesh[] meshes = [MeshOf(_cover.coverObject), MeshOf(_cover.pagesGo), _cover.leftPageCollider.Mesh!];
        foreach (var mesh in meshes)
            mesh.Vertices[0].Position = mark;
        _host.Play(0.2f);
        Assert.All(meshes, mesh => Assert.Equal(mark, mesh.Vertices[0].Position));

        // The value depends on the last one, 1 and then 0.91 and 0.829, so the page has moved
        // however often the call is repeated.
        Assert.Equal(0, Garbage.Of(() => Show(0.3f, 0.2f, turned: _cover.pagesProgress * 0.9f + 0.01f)));
        Assert.All(meshes[..2], mesh => Assert.NotEqual(mark, mesh.Vertices[0].Position));
    }

    private static Mesh MeshOf(SceneObject part) => part.Get<MeshRenderer>()!.Mesh!;

    /// <summary>
    /// With turned left at 1 no page is in the air.
    /// </summary>
    private void Show(float progress, float read, float turned = 1)
    {
        _cover.progress = progress;
        _cover.bookProgress = read;
        _cover.pagesProgress = turned;
        _host.Frame();
    }
}
