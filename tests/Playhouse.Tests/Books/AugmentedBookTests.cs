/*
 * Opens small books marked as augmented and checks how a painted sheet gets onto a page's mesh:
 * the shader and texture of its material, the place of its second UVs on the sheet, and the grey
 * copy of a sheet that is written to disk. Page builds the table of a page with one painted mesh,
 * and Open sets the flags for painting before it hands such tables to the shared OpenBook. The
 * tests then look at node ThingId, after InitChildren on its page or after a turn to it. The grey
 * copy needs only the book's folder, not an open book.
 */
extern alias maker;

using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

public sealed class AugmentedBookTests : IDisposable
{
    private const int ThingId = 20;

    private readonly OpenBook _book = new();

    private Player Player => _book.Player;

    private Material Material => Assert.Single(Player.project.Find<Node>(ThingId)!.meshComponent!.Materials);

    public void Dispose() => _book.Dispose();

    /// <summary>
    /// The first row has both a painting and autofill, and the painting decides. Autofill counts in
    /// the second and third rows, where there is none. The popup row repeats the flags of the
    /// first, so its shader differs by the page's type alone.
    /// </summary>
    [Theory]
    [InlineData("scene2d", true, true, "BookPlayer/DefaultARPaintDefault")]
    [InlineData("scene2d", false, true, "BookPlayer/DefaultARPaintAutoFill")]
    [InlineData("scene2d", false, false, "BookPlayer/DefaultARPaint")]
    [InlineData("popup", true, true, "BookPlayer/DefaultPopup")]
    public void What_is_painted_has_a_look_of_its_own(string type, bool hasPainting, bool fills, string shader)
    {
        Open(hasPainting, Page(type, new Table { ["autofill"] = fills }), TinyBook.Page([]));
        // scenes[1] is the first table given to Open, the page that Turn(to: 0) shows.
        // InitChildren is called directly, so its mesh can be looked at without a turn.
        Player.project.scenes[1].InitChildren();
        Assert.Equal(shader, Material.Shader.Name);
    }

    [Fact]
    public void The_painting_that_comes_with_a_page_shows_at_each_visit()
    {
        // The asserts below recognise this picture by its width of 8, both in the material and in
        // its clone.
        _book.Folder.Add("2-ar-paint-default.png", PlayedBookFolder.Picture(size: 8));
        Open(hasPainting: true, Page("scene2d", new Table()), TinyBook.Page([]));
        // Turning away clears the page's defaultArTexture, so only a second visit shows that the
        // painting is brought back.
        for (var visit = 1; visit <= 2; visit++)
        {
            _book.Turn(to: 0);
            Assert.Equal(8, Material.GetTexture("_ARTex")!.Width);
            Assert.Equal(8, Player.project.Find<Node>(ThingId)!.meshComponent!.MaterialsClone[0].GetTexture("_ARTex")!.Width);
            _book.Turn(to: 1);
            Assert.Null(Player.project.scenes[1].defaultArTexture);
        }
    }

    [Fact]
    public void Without_paintings_nothing_is_shown_until_somebody_asks_and_pages_have_no_camera()
    {
        Open(hasPainting: false, Page("scene2d", new Table()));
        Assert.Equal((true, null), (Player.Loaded, Player.CurrentScene));

        _book.Turn(to: 0);
        // Page gives node 10 a camera component, so the render camera isn't missing for want of
        // one in the data.
        Assert.Null(Player.CurrentScene!.sceneCamera!.renderCamera);
        _book.Host.Play(0.5f);
        _book.Close();
        Assert.Empty(_book.Host.Errors);
    }

    /// <summary>Its part of the sheet, which is 1000 x 500 pixels, is 101 x 51 large and begins at (10, 20) from the upper left.</summary>
    [Theory]
    [InlineData(0, 1, 0, 1, 0.01f, 0.96f)]
    [InlineData(1, 0, 0, 1, 0.11f, 0.86f)]
    [InlineData(1, 0, 90, 1, -0.04f, 0.76f)]
    [InlineData(1, 0, 0, 2, 0.21f, 0.76f)]
    public void Its_places_lie_on_the_whole_sheet(float u, float v, float angle, float scale, float x, float y)
    {
        // The corner at u 0, v 1 lies at 10 / 1000 = 0.01 and 1 - 20 / 500 = 0.96. The opposite
        // corner is size minus one away, 100 right and 50 down: 110 / 1000 = 0.11 and 1 - 70 / 500
        // = 0.86. Angle and scale work around the first corner: 90 degrees turn (100, 50) into
        // (-50, 100), which gives -0.04 and 0.76, and scale 2 makes it (200, 100), which gives
        // 0.21 and 0.76.
        Open(hasPainting: true, Page("scene2d", new Table
        {
            ["scale"] = new Vector2(scale, scale),
            ["angle"] = angle,
            ["position"] = new Vector2(10, 20),
            ["size"] = new Vector2(101, 51),
        }, (u, v)));
        Player.project.scenes[1].InitChildren();
        var place = Player.project.Find<Node>(ThingId)!.meshComponent!.GetMesh()!.Vertices[0].SecondUv;
        Assert.Equal((x, y), (MathF.Round(place.X, 4), MathF.Round(place.Y, 4)));
    }

    [Theory]
    [InlineData("../fox-ar-paint.png missing-ar-paint.png fox.png", false)]
    [InlineData("../fox-ar-paint.png broken-ar-paint.png fox-ar-paint.png", true)]
    public void The_first_sheet_that_can_be_read_is_saved_in_grey(string files, bool isSaved)
    {
        var folder = _book.Folder.Path;
        var sheet = new Bitmap(2, 2);
        // The grey expected below is 200, the largest of the three channels and no average of
        // them; alpha stays 128.
        sheet.Edit().Fill(new Color32(10, 20, 200, 128));
        File.WriteAllBytes(Path.Combine(folder, "fox-ar-paint.png"), PictureFile.ToPng(sheet));
        File.WriteAllBytes(Path.Combine(folder, "broken-ar-paint.png"), [1, 2, 3]);
        var project = new Table { ["files"] = files.Split(' ').ToList<object?>() };
        File.WriteAllBytes(Path.Combine(folder, "out.datalzf"), maker::Bookmaker.LzfWriter.Pack(BOR.Encode(project)));

        var output = Path.Combine(folder, "saved", "sheet.png");
        // Names that lead to no readable picture are passed over: in the second row the three
        // bytes of the broken file don't end the search. The folder "saved" doesn't exist yet, so
        // the call has to create it.
        Assert.Equal(isSaved, PlayerMisc.GetARColoringImage(folder, output));
        Assert.Equal(isSaved, File.Exists(output));
        if (isSaved)
            Assert.Equal(new Color32(200, 200, 200, 128), PictureFile.Read(File.ReadAllBytes(output))[0, 0]);
        Assert.False(PlayerMisc.GetARColoringImage(Path.Combine(folder, "nowhere"), output));
    }

    private void Open(bool hasPainting, params Table[] pages)
    {
        _book.Folder.IsAugmented = true;
        _book.Folder.Add("fur.png", PlayedBookFolder.Picture());
        Player.arDefaultPainting = hasPainting;
        _book.Open(pages);
    }

    /// <summary>
    /// The three vertices share one UV, so that Vertices[0] alone tells where the place ended up on
    /// the sheet.
    /// </summary>
    private static Table Page(string type, Table paint, Vector2 place = default)
    {
        var mesh = new Table
        {
            ["materials"] = new List<object?> { new Table { ["key"] = "fur" } },
            ["vertices"] = new Vector3[] { (0, 0, 0), (1, 0, 0), (0, 1, 0) },
            ["uv1"] = new Vector2[] { place, place, place },
            ["indices"] = new List<object?> { new[] { 0, 1, 2 } },
            ["augmented_paint"] = paint,
        };
        var page = TinyBook.Page(
        [
            TinyBook.Node(10, ("components", new Table { ["camera"] = new Table() })),
            TinyBook.Node(ThingId, ("components", new Table { ["mesh"] = mesh })),
        ]);
        (page["type"], page["augmented_paint_size"]) = (type, new Vector2(1000, 500));
        return page;
    }
}
