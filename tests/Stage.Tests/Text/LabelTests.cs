/*
 * Checks Label, the fonts and the glyph atlas behind it. The label tests put a label into the
 * scene of a TestHost that already has a camera, run frames, and then read either the label's own
 * lines, letters and rectangle or the vertices that the painter was given. Drawn runs a frame
 * itself before it measures, while LetterPixels reads the frame that ran last. The atlas tests
 * need no scene and ask a GlyphAtlas of their own for pictures.
 */
namespace Stage.Tests;

public sealed class LabelTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Camera _camera = new();

    public LabelTests() => _host.Root.Add("camera", _camera);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_text_stands_in_its_rectangle_by_its_alignment()
    {
        var label = new Label { Text = "bear", FontSize = 50 };
        _host.Root.Add("sign", at: (1, 2), new LayoutRect { Size = (400, 200) }, label);

        foreach (var alignment in Enum.GetValues<Alignment>())
        {
            label.Alignment = alignment;
            var drawn = Drawn();
            var share = alignment.Share();

            // The rectangle reaches from -1 to 3 and from 1 to 3; letters keep a little off their line's ends.
            var middle = new Vector2(drawn.Center.X, drawn.Center.Y);
            Assert.Equal(-1 + drawn.Size.X / 2 + (4 - drawn.Size.X) * share.X, middle.X, 0.05f);
            // The line counts as 0.68 high, so its middle can move within 2 - 0.68 = 1.32. A share
            // of 0 puts it at 1.34, on the bottom edge, and a share of 1 at 2.66, under the top
            // edge.
            Assert.Equal(1 + 0.34f + (2 - 0.68f) * share.Y, middle.Y, 0.1f);
            Assert.True(label.WorldBounds.Contains(drawn.Min) && label.WorldBounds.Contains(drawn.Max));
        }
    }

    [Fact]
    public void Without_a_stated_size_the_rectangle_follows_the_text()
    {
        var label = new Label { Text = "one two" };
        _host.Root.Add("sign", label);
        var (width, height) = (label.Rect.Size.X, label.Rect.Size.Y);

        label.Text = "one two\none two one two";
        // The second line is the first one twice with a space between, hence a little more than
        // double the width.
        Assert.InRange(label.Rect.Size.X, width * 2, width * 2.2f);
        Assert.Equal(height * 2, label.Rect.Size.Y, 0.1f);

        // This width holds "one two" but not "one two one two", so the second line wraps and there
        // are three. Once a size is stated, larger letters must leave it alone.
        label.Rect.Size = (width + 1, 500);
        label.Wraps = true;
        Assert.Equal(height * 3, label.PreferredHeight, 0.1f);
        label.FontSize *= 2;
        Assert.Equal((width + 1, 500), label.Rect.Size);
    }

    [Fact]
    public void Letters_have_the_color_of_their_marks_faded_with_the_label()
    {
        var label = new Label { Text = "a<color=#ff0000>b</color>", Color = new Color(0, 0, 1, 0.5f) };
        _host.Root.Add("sign", label);
        _host.Frame();

        var colors = _host.Host.Painter.Picture.Vertices.ToArray().Select(v => v.Color.ToString()).Distinct();
        // The vertex colors are multiplied by their alpha: blue at half alpha becomes 80 in both
        // channels. The marked red gets the same alpha although its mark names none, so fading a
        // label fades its marked letters too.
        Assert.Equal(["#00008080", "#80000080"], colors);
    }

    [Theory]
    [InlineData(null)]
    [InlineData(-1)]
    [InlineData(1)]
    public void Letters_are_as_sharp_as_the_display_once_the_closest_camera_rests(int? depthOfFarOne)
    {
        if (depthOfFarOne is { } depth)
            _host.Root.Add("map", new Camera { Depth = depth, Size = 40 });
        _host.Root.Add("sign", new Label { Text = "o", FontSize = 40 });
        _host.Play(0.1f);
        var pixels = LetterPixels();

        // A third of the camera's size shows the letter three times as large, so its picture in
        // the atlas must become three times as tall. Time is played before each measurement
        // because the sharpness only follows a camera that has come to rest.
        _camera.Size /= 3;
        _host.Play(0.1f);

        Assert.Equal(pixels * 3, LetterPixels(), 2f);
    }

    [Fact]
    public void A_label_can_grow_from_nothing()
    {
        var sign = _host.Root.Add("sign", new Label { Text = "boat" });
        for (var scale = 0f; scale < 0.2f; scale += 0.002f)
        {
            // The scale starts at exactly 0, where a letter has no size on the display, and each
            // scale is shown for two frames, once as a change and once at rest.
            sign.Transform.Scale = new Vector3(scale, scale, 1);
            _host.Frame();
            _host.Frame();
        }
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void A_steady_picture_makes_no_garbage_even_while_labels_move_and_fade()
    {
        var labels = new List<Label>();
        for (var i = 0; i < 50; i++)
            labels.Add(_host.Root.Add($"sign {i}", at: (0, i * 0.1f),
                new Label { Text = "Once upon <color=#ff0000>a</color> time" }).Get<Label>()!);
        // What is allocated once, such as glyph pictures and buffers, has to be made before the
        // measurement starts. The loop then changes only places and colors, not the text.
        _host.Play(0.5f);

        Assert.Equal(0, Garbage.Of(() =>
        {
            for (var frame = 0; frame < 100; frame++)
            {
                foreach (var label in labels)
                {
                    label.Transform.LocalPosition += new Vector3(0.01f, 0);
                    label.Color = Color.Black.WithAlpha(1 - frame * 0.005f);
                }
                _host.Frame();
            }
        }));
    }

    [Fact]
    public void Lines_and_letters_tell_where_they_stand()
    {
        var label = new Label { Text = "A b\n<size=80>cd</size>", FontSize = 40, Alignment = Alignment.TopLeft };
        _host.Root.Add("sign", new LayoutRect { Size = (400, 200), Pivot = (0, 0) }, label);

        Assert.Equal(["A b", "cd"], label.Lines.ToArray().Select(TextOf));
        string TextOf(TextLine line) => string.Concat(label.Letters[line.First..line.End].ToArray().Select(l => l.Character));
        var (first, last) = (label.Letters[0], label.Letters[^1]);
        // With its pivot at (0, 0) the rectangle starts at the origin and y points up, so the top
        // of the first letter is at 200. A baseline is measured downwards from that top, which is
        // why it is subtracted below.
        Assert.Equal((0, 200), (first.Cell.X, first.Cell.Top));
        Assert.Equal(label.Lines[1].Width, last.Cell.Right, 0.01f);
        Assert.Equal(first.Cell.Height * 2, last.Cell.Height, 0.01f);
        Assert.Equal(200 - label.Lines[1].Baseline, last.Foot.Y, 0.01f);
    }

    [Fact]
    public void What_code_makes_of_letters_lasts_until_there_is_another_text()
    {
        var label = new Label { Text = "ox", FontSize = 40, Outline = 4 };
        _host.Root.Add("sign", label);
        var before = Drawn();
        label.Letters[1].Offset = (0, 300);
        label.Letters[1].Color = Color.White.WithAlpha(0.5f);
        // The new size forces another layout, which must keep the offset and color set by hand. An
        // offset of 300 moves the letter by 3 in the world, and the tolerance takes up the slight
        // growth from 40 to 41.
        label.FontSize = 41;
        var drawn = Drawn();
        Assert.Equal(before.Max.Y + 3, drawn.Max.Y, 0.1f);
        Assert.True(label.WorldBounds.Contains(drawn.Max));
        // The untouched letter gives opaque white with a black outline. The other gives both at
        // half alpha, which shows that a letter's own alpha fades its outline as well.
        Assert.Equal(["#00000080", "#000000FF", "#80808080", "#FFFFFFFF"],
            _host.Host.Painter.Picture.Vertices.ToArray().Select(v => v.Color.ToString().ToUpperInvariant()).Distinct().Order());

        Assert.Equal(0, Garbage.Of(() =>
        {
            // The letters are turned by reference, in the label's own storage; a copy would leave
            // the label as it was.
            foreach (ref var letter in label.Letters)
                letter.Angle++;
            _host.Frame();
        }));

        label.Text = "xo";
        Assert.Equal(before.Max.Y, Drawn().Max.Y, 0.1f);
    }

    [Fact]
    public void For_a_missing_font_the_next_one_steps_in()
    {
        Fonts.Add(Fonts.Names[0], "nowhere.ttf");
        Assert.Same(Fonts.Get(Fonts.Names[1]), Fonts.Get(""));
        Assert.Same(Fonts.Get(""), Fonts.Get("Unheard of"));
        Assert.Same(Fonts.Get(Fonts.Names[2]), Fonts.Get(Fonts.Names[2].ToUpperInvariant()));
        // One entry is for the file that is missing and one for the unknown name. Asking for the
        // same font again adds none.
        Assert.Equal(2, _host.Entries.Count);
    }

    [Fact]
    public void The_atlas_grows_by_pages()
    {
        var atlas = new GlyphAtlas();
        var font = Fonts.Get("");
        var pictures = new List<GlyphPicture>();
        for (ushort id = 40; id < 70; id++)
            pictures.Add(atlas.Get(new GlyphKey(font, id, 300 * 4, 0)));

        Assert.InRange(atlas.PageCount, 2, 6);
        Assert.Equal(pictures[0], atlas.Get(new GlyphKey(font, 40, 300 * 4, 0)));
        // Pictures without a texture take no room on a page and are left out. The others may share
        // a page but not a pixel of it.
        foreach (var page in pictures.Where(p => p.Texture != null).GroupBy(p => p.Texture))
            Assert.DoesNotContain(page, a => page.Any(b => a != b && a.Source.Overlaps(b.Source)));
    }

    [Fact]
    public void The_atlas_forgets_sizes_that_were_shown_long_ago()
    {
        var atlas = new GlyphAtlas();
        var font = Fonts.Get("");
        var first = atlas.Get(new GlyphKey(font, 40, 1200, 0));
        // These 400 pictures are all of other sizes, so the first key is not asked for again until
        // the end. By then the atlas must have dropped it to stay within 8 pages, yet the texture
        // that the caller still holds must not be gone.
        for (ushort size = 1100; size < 1120; size++)
            for (ushort id = 40; id < 60; id++)
                atlas.Get(new GlyphKey(font, id, size, 0));

        Assert.InRange(atlas.PageCount, 1, 8);
        Assert.False(first.Texture!.IsGone);
        Assert.NotSame(first.Texture, atlas.Get(new GlyphKey(font, 40, 1200, 0)).Texture);
    }

    /// <summary>
    /// Takes the height of the first letter in the picture from the texture coordinates of its
    /// first two corners, scaled from shares of a page to pixels. It needs a letter to have been
    /// drawn.
    /// </summary>
    private float LetterPixels()
    {
        var corners = _host.Host.Painter.Picture.Vertices;
        return (corners[0].Uv.Y - corners[1].Uv.Y) * GlyphPage.Side;
    }

    private Bounds Drawn()
    {
        _host.Frame();
        var corners = _host.Host.Painter.Picture.Vertices;
        // The box starts at a real corner because one that starts at zero would take in the
        // origin. All vertices of the picture count, so the scene should show just the label in
        // question, with at least one letter.
        var drawn = new Bounds(corners[0].Position, Vector3.Zero);
        foreach (ref readonly var corner in corners)
            drawn = drawn.With(corner.Position);
        return drawn;
    }
}
