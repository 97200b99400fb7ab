/*
 * Checks the "Coloring" action in its two ways of working: a tap that fills whole sheets with the
 * chosen color, and a brush that paints into a layer above the picture. Open builds a page with
 * two sheets and the actions for coloring (1), color (2) and brush (3). The tests then press and
 * move through the driver and read the result from the materials, or pixel by pixel through At.
 * Radius and hardness of the brush are static, so tests set them after Open, as showing a page
 * resets them.
 */
using Director;
using Playhouse.Books;
using Playhouse.Core;
using static Playhouse.Tests.Books.TinyBook;

namespace Playhouse.Tests.Books;

public sealed class ColoringTests : IDisposable
{
    private const string AllExits = "Start>99.start Changed>99.changed Complete>99.end";

    /// <summary>Pixels of the screen for one of a layer: half of 100 pixels for 10 units, each 1080 / 29 pixels.</summary>
    private const float Scale = 10 * 1080 / 29f / 50;

    private static readonly Vector2 _middle = new(Screen.Width / 2, Screen.Height / 2);

    private static readonly Color32 _red = new(255, 0, 0);

    private readonly Driver _driver = new();
    /// <summary>
    /// Open sets it, so a test has to call Open first; Dispose relies on that too.
    /// </summary>
    private TinyBook _book = null!;

    public void Dispose() => _book.Dispose();

    /// <summary>
    /// Without unique, one tap turns both sheets red, and a second changes nothing, so "changed" is
    /// missing from its round. With unique, only the upper sheet, 6, is filled, and a second tap on
    /// it reports a change again.
    /// </summary>
    [Theory]
    [InlineData(false, "start changed end start end", "red red")]
    [InlineData(true, "start changed end start changed end", "white red")]
    public void A_tap_fills_all_or_only_what_it_meets(bool unique, string heard, string colors)
    {
        Open(("unique", unique));
        _book.Call("2.Start");
        // Small fingers slip.
        _driver.Press(_middle);
        // A slip of 40 pixels between press and release must still count as a tap.
        _driver.Move(_middle + new Vector2(40, 0));
        _driver.Release();
        _book.Host.Play(0.1f);
        // After 0.1 s the fill is on its way from the old color to the new one; 0.3 s later it
        // must have reached 1 exactly.
        Assert.InRange(Material(6).GetNumber("_Transition"), 0.2f, 0.9f);
        Assert.Equal(Color.White, Material(6).GetColor("_OldColor"));
        _book.Host.Play(0.3f);
        Assert.Equal(1, Material(6).GetNumber("_Transition"));
        _driver.Tap(_middle);
        Assert.Equal(heard, _book.Heard);
        Assert.Equal(colors, Colors());

        // Taken off the wall, it feels no more; another visit begins in white.
        _book.Call("1.Stop 2.Start");
        Assert.Equal(1, Material(6).GetNumber("_Transition"));
        _driver.Tap(_middle);
        Assert.Equal("", _book.Heard);
        _book.Show(_book.Player.CurrentScene!);
        Assert.Equal("white white", Colors());
    }

    /// <summary>
    /// The radius is in screen pixels: with 50, a point 40 away is painted and one 55 away is not.
    /// Hardness 0 leaves even the middle pale, and a radius of 0.5, far below the 7.4 screen pixels
    /// of one layer pixel, leaves no mark.
    /// </summary>
    [Theory]
    [InlineData(50, 10, 0, "red")]
    [InlineData(50, 10, 40, "red")]
    [InlineData(50, 10, 55, "white")]
    [InlineData(50, 0, 0, "pink")]
    [InlineData(0.5f, 10, 0, "white")]
    public void A_press_paints_a_dot_of_the_brush(float radius, float hardness, int away, string expected)
    {
        Open(("brush", true));
        _book.Call("2.Start");
        (SetBrushAction.Radius, SetBrushAction.Hardness) = (radius, hardness);
        _driver.Tap(_middle);
        var pixel = At(_middle + new Vector2(away, 0));
        // "pink" stands for anything that is neither full red nor pure white, that is, for paint
        // that covers only in part.
        Assert.Equal(expected, pixel == _red ? "red" : pixel == new Color32(255, 255, 255) ? "white" : "pink");
        Assert.Equal("", _book.Heard);
    }

    [Fact]
    public void Fingers_paint_lines_without_gaps_each_its_own_and_the_paint_stays_until_the_page_has_gone()
    {
        Open(("brush", true));
        _book.Call("2.Start");
        (SetBrushAction.Radius, SetBrushAction.Hardness) = (12, 10);
        _driver.Press(_middle + new Vector2(-150, 100));
        _driver.Press(_middle + new Vector2(-150, -100), finger: 1);
        // Each finger covers 300 pixels in a single move, so the brush has to fill in the way
        // between two positions. The two lines are 200 pixels apart.
        _driver.Move(_middle + new Vector2(150, 100));
        _driver.Move(_middle + new Vector2(150, -100), finger: 1);
        _driver.Release();
        _driver.Release(finger: 1);
        // Steps of 5 screen pixels are finer than a layer pixel of about 7.4, so no gap can hide
        // between them. The row in the middle stays white, which shows that one finger's line is
        // never joined to the other's.
        for (var x = -150; x <= 150; x += 5)
            Assert.Equal((_red, new Color32(255, 255, 255), _red),
                (At(_middle + new Vector2(x, 100)), At(_middle + new Vector2(x, 0)), At(_middle + new Vector2(x, -100))));

        var scene = _book.Player.CurrentScene!;
        // Stopping alone keeps the paint, so that it can still be seen while the page leaves. Only
        // after the page was inactive and is shown again is the layer white.
        scene.StopPlaying();
        Assert.Equal(_red, At(_middle + new Vector2(0, 100)));
        scene.SceneObject.Active = false;
        _book.Show(scene);
        Assert.Equal(new Color32(255, 255, 255), At(_middle + new Vector2(0, 100)));
    }

    [Fact]
    public void A_soft_line_is_even_and_rubbing_makes_it_stronger()
    {
        Open(("brush", true));
        _book.Call("2.Start");
        (SetBrushAction.Radius, SetBrushAction.Hardness) = (30, 3);
        _driver.Press(_middle + new Vector2(-150, 0));
        _driver.Move(_middle + new Vector2(150, 0));
        // Takes 25 points from -120 to 120, which keeps one radius of 30 away from the ends of the
        // line, where the paint may be thinner. Green falls from 255 for white to 0 for red.
        var greens = Enumerable.Range(-12, 25).Select(i => (int)At(_middle + new Vector2(i * 10, 0)).G).ToArray();
        Assert.InRange(greens.Max() - greens.Min(), 0, 8);
        Assert.InRange(greens[0], 165, 185);
        _driver.Move(_middle + new Vector2(-150, 0));
        // Each pass leaves about 0.69 of the green: 255 becomes about 175 after the first and
        // about 120 after the second.
        Assert.InRange(At(_middle).G, 115, 135);
        _driver.Release();
    }

    [Fact]
    public void Each_page_with_brushes_begins_with_the_usual_one_and_a_brush_changes_only_what_it_names()
    {
        Open();
        Assert.Equal((50, 5), (SetBrushAction.Radius, SetBrushAction.Hardness));
        // This brush names only a radius of 20, so the hardness of 5 has to stay as it was.
        _book.Call("3.Start");
        Assert.Equal((20, 5), (SetBrushAction.Radius, SetBrushAction.Hardness));
        _book.Show(_book.Player.CurrentScene!);
        Assert.Equal((50, 5), (SetBrushAction.Radius, SetBrushAction.Hardness));
    }

    /// <summary>Two sheets of 10 units, the second above the first, and a picture of 100 pixels on both.</summary>
    private void Open(params (string, object?)[] settings)
    {
        _book = new TinyBook(Page([Sheet(5), Sheet(6), Node(9, ("components", new Table { ["camera"] = new Table() }))],
            Action(1, "Coloring", AllExits, [("objects", new[] { 5, 6 }), ("autostart", true), .. settings]),
            Action(2, "SetColor", "", ("color", _red)),
            Action(3, "SetBrush", "", ("radius", 20f))));
        var picture = new Texture(100, 100);
        foreach (var id in new[] { 5, 6 })
        {
            _book.Get<Node>(id).Reset();
            Material(id).SetTexture("_MainTex", picture);
        }
        // The book showed the page once when it was made, before the sheets had a picture. It is
        // shown anew so that coloring begins with the pictures in place.
        _book.Show(_book.Player.CurrentScene!);
    }

    private static Table Sheet(int id) =>
        Node(id, ("components", new Table { ["mesh"] = new Table { ["width"] = 10f, ["height"] = 10f } }));

    private Material Material(int id) => _book.Get<Node>(id).meshComponent!.Materials[0];

    /// <summary>
    /// Lists sheet 5 first and then 6. Whatever isn't exactly red counts as "white".
    /// </summary>
    private string Colors() =>
        string.Join(' ', new[] { 5, 6 }.Select(id => Material(id).GetColor("_Color") == (Color)_red ? "red" : "white"));

    private Color32 At(Vector2 screen)
    {
        var paint = (Bitmap)Material(6).GetTexture("_AnimationTex")!;
        // The middle of the screen is pixel (25, 25) of the layer. A point 150 pixels to the right
        // is 150 / 7.45, about 20 pixels further, so x is 45. Points more than about 186 pixels
        // from the middle lie outside the layer.
        var place = (screen - _middle) / Scale + new Vector2(25, 25);
        return paint[(int)place.X, (int)place.Y];
    }
}
