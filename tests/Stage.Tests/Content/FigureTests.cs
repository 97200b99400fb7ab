/*
 * Checks how a layered SVG drawing becomes a figure: a tree of scene objects with pivots,
 * variants, worn pieces and fading. Most tests write drawings into a PackedFolder, build and open
 * it as a host, and get the figure through Load, which loads the folder, runs a frame and adds the
 * figure to the scene. Two make their FigureData by hand and need no packs. Positions follow from
 * the drawings at 100 pixels a unit with y turned upward, so the numbers expected in the tests
 * hang on the coordinates in the two drawings at the top.
 */
using static Stage.Tests.PackedFolder;

namespace Stage.Tests;

public sealed class FigureTests
{
    /// <summary>Runs before, between and behind child parts, nested parts, variants in two places, and a clip around all.</summary>
    private static readonly string _bear = Drawn(
        "<defs><clipPath id=\"all\"><circle cx=\"20\" cy=\"10\" r=\"15\"/></clipPath></defs>" +
        "<g id=\"tail\" data-pivot=\"30 10\">" + Box("brown", 26, 6, 14, 8) + "</g>" +
        "<g clip-path=\"url(#all)\" fill-opacity=\".8\"><g id=\"head\" data-pivot=\"20 15\">" +
        Box("orange", 10, 2, 20, 16) +
        "<g id=\"eye-left\"><g id=\"lids.open\">" + Box("white", 12, 5, 4, 4) + "</g><g id=\"lids.closed\">" + Box("black", 12, 7, 4, 1)
            + "</g></g>" +
        Box("red", 13, 4, 10, 3) +
        "<g id=\"eye-right\"><g id=\"lids.open\">" + Box("white", 22, 5, 4, 4) + "</g><g id=\"lids.closed\">" + Box("black", 22, 7, 4, 1)
            + "</g></g>" +
        "<g id=\"hat\" data-pivot=\"20 2\"/>" +
        Box("pink", 18, 10, 4, 4) +
        "</g></g>");

    /// <summary>
    /// The brim's pivot lies 6 pixels below the middle of the drawing, so placing a hat by its own
    /// origin instead of the brim's pivot would show up as a distance of 0.06, ten times what Near
    /// allows.
    /// </summary>
    private static readonly string _hat = Drawn("<g id=\"brim\" data-pivot=\"20 16\">" + Box("blue", 10, 14, 20, 4) + "</g>");

    [Fact]
    public void Parts_stand_on_their_pivots_in_drawing_order()
    {
        using var folder = new PackedFolder(("shared/bear.svg", _bear));
        using var host = folder.Open();
        var bear = Load(host, "bear");

        Assert.Equal(["tail", "head"], Names(bear));
        // The orange box is drawn by the head itself. The red and pink boxes come after child
        // parts, so they become children of their own, head~2 and head~3; merged into the head
        // they would lie behind the eyes.
        Assert.Equal(["eye-left", "head~2", "eye-right", "hat", "head~3"], Names(bear.Child("head")!));
        // The drawing's middle is (20, 10) and the head's pivot (20, 15), 5 pixels lower, which
        // gives -0.05. The hat's pivot at y 2 is 13 pixels above the head's, hence 0.13 in local
        // terms.
        Near(new Vector2(0, -0.05f), bear.Child("head")!.Transform.Position);
        Near(new Vector2(0, 0.13f), bear.Child("head/hat")!.Transform.LocalPosition);
        // Without a pivot of its own, an eye turns about the middle of what it draws.
        Near(new Vector2(-0.06f, 0.08f), bear.Child("head/eye-left")!.Transform.LocalPosition);
    }

    /// <summary>
    /// The second case doubles the pixels of the drawing, the third moves the viewBox so that its
    /// corner is no longer zero. Both would shift parts against the whole if pivots ignored them.
    /// </summary>
    [Theory]
    [InlineData("", "0 0")]
    [InlineData("scale 2", "0 0")]
    [InlineData("", "3 -2")]
    public void Its_parts_together_look_like_the_whole_drawing(string settings, string corner)
    {
        var bear = _bear.Replace("viewBox=\"0 0", $"viewBox=\"{corner}");
        using var folder = new PackedFolder(("shared/bear.svg", bear), ("shared/pack.txt", settings));
        using var host = folder.Open();
        var pack = folder.Read("shared");
        // A single & runs both searches whatever the first one finds, which the compiler needs to
        // accept that picture is assigned further down.
        Assert.True(pack.Figures.TryFind("bear", "", out var figure) & pack.Pictures.TryFind("bear", "", out var picture));
        var parts = Flat.Draw(Figure.Make(figure!), 80, 60);
        var whole = Flat.Draw(new SceneObject("whole", new SpriteRenderer { Sprite = picture }), 80, 60);

        // Two empty pictures would also be equal, so the whole must show something before the
        // comparison counts.
        Assert.Contains(whole, value => value != 0);
        // Parts are blended one after another and rounded to whole bytes at each step, so a
        // difference of up to 3 in a byte is let through.
        for (var i = 0; i < whole.Length; i++)
            Assert.InRange(parts[i] - whole[i], -3, 3);
    }

    [Fact]
    public void Its_body_is_all_that_shows_at_first_but_for_light_and_smoke()
    {
        // 100 pixels make a square of one unit, reaching half a unit to each side of the part's
        // position.
        var picture = new Sprite(new Texture(100, 100));
        // The second value is the index of the parent, -1 for none, and positions are relative to
        // that parent. The head thus stands at (0, 1) + (0.5, 1) = (0.5, 2) and covers x from 0 to
        // 1 and y from 1.5 to 2.5, which sets the right and upper edges of the expected body.
        FigurePart[] parts =
        [
            new("feet", -1, default, picture),
            new("body", 0, (0, 1), picture),
            new("head", 1, (0.5f, 1), picture),
            new("crown", 2, (0, 1), picture) { Hidden = true },
            new("glow-left", 0, (-5, 0), picture),
            new("smoke", 2, (0, 5), picture),
        ];

        Assert.Equal(Rect.Between((-0.5f, -0.5f), (1, 2.5f)), new FigureData(parts).Body);
        // With no sprite on the feet, the glow is all there is to see, and then it does count: its
        // square around (-5, 0) is the body.
        Assert.Equal(Rect.Between((-5.5f, -0.5f), (-4.5f, 0.5f)), new FigureData([parts[0] with { Sprite = null }, parts[4]]).Body);
    }

    [Fact]
    public void A_part_that_is_not_drawn_is_told_once_and_empty()
    {
        using var folder = new PackedFolder(("shared/bear.svg", _bear));
        using var host = folder.Open();
        var part = Load(host, "bear").Get<Figure>()!.Part("wing");
        Assert.Same(part, part.Parent!.Get<Figure>()!.Part("wing"));
        Assert.Equal("\"bear\" has no part called \"wing\"", Assert.Single(host.Errors));

        // The missing figure is reported once; asking that figure for a part must not add a
        // complaint about the part, which Single would catch.
        Content.Figure("dragon").Get<Figure>()!.Part("wing");
        Assert.StartsWith("Figure \"dragon\" is missing", host.Errors.Skip(1).Single());
    }

    [Fact]
    public void A_variant_changes_in_all_of_its_places()
    {
        using var folder = new PackedFolder(("shared/bear.svg", _bear));
        using var host = folder.Open();
        var bear = Load(host, "bear");
        var figure = bear.Get<Figure>()!;

        Assert.Equal("lids.open", figure.Shown("lids"));
        Assert.True(figure.Show("lids.closed"));
        Assert.Equal("lids.closed", figure.Shown("lids"));
        // Each eye has its own pair of lids, open before closed, so one call to Show has to switch
        // both pairs to false, true.
        foreach (var eye in new[] { "head/eye-left", "head/eye-right" })
            Assert.Equal([false, true], bear.Child(eye)!.Transform.Children.Select(c => c.SceneObject.Active));

        Assert.False(figure.Show("lids.wide"));
        // The copy opens its lids while the figure it came from keeps them closed, so the two
        // share no variant state.
        Assert.True(bear.Copy().Get<Figure>()!.Show("lids.open"));
        Assert.Equal("lids.closed", figure.Shown("lids"));
    }

    [Fact]
    public void A_hat_stands_in_its_place_with_its_first_parts_pivot()
    {
        using var folder = new PackedFolder(("shared/bear.svg", _bear), ("shared/hat.svg", _hat));
        using var host = folder.Open();
        var bear = Load(host, "bear");
        // The hat is twice as large and the bear is moved after the hat was made, so the place has
        // to be worked out in Put from the pivots as they stand then.
        var hat = Content.Figure("hat", scale: 2);
        bear.Transform.Position = (3, 4);

        bear.Get<Figure>()!.Put("hat", hat);
        Near(bear.Child("head/hat")!.Transform.Position, hat.Child("brim")!.Transform.Position);

        bear.Get<Figure>()!.Clear("hat");
        // The cleared hat is looked at only after a frame has run.
        host.Frame();
        Assert.True(hat.IsGone);
    }

    [Fact]
    public void A_hat_glides_from_a_list_onto_the_head()
    {
        using var folder = new PackedFolder(("shared/bear.svg", _bear), ("shared/hat.svg", _hat));
        using var host = folder.Open();
        var bear = Load(host, "bear");
        bear.Transform.Scale = new Vector3(2, 2, 1);
        var hat = Content.Figure("hat");
        // The list's scale of 80 against the bear's 2 makes a jump in size easy to see when the
        // hat changes hands.
        host.Root.Add("List", (5, 5), hat).Transform.Scale = new Vector3(80, 80, 1);
        hat.Transform.Angle = 30;

        bear.Get<Figure>()!.Put("hat", hat, 0.5f);
        // Right after Put the hat must look as it did in the list, at the same place and world
        // scale, or the glide would begin with a leap.
        Near((5, 5), hat.Transform.Position);
        Assert.Equal(80, hat.Transform.WorldScale.X, 0.01f);

        // 0.6 seconds outlast the glide of 0.5. By then the hat's own scale is 1 and its angle 0,
        // so it takes its size and turn from the head.
        host.Play(0.6f);
        Near(bear.Child("head/hat")!.Transform.Position, hat.Child("brim")!.Transform.Position);
        Assert.Equal((Vector3.One, 0f), (hat.Transform.Scale, hat.Transform.Angle));
    }

    [Fact]
    public void A_figure_fades_with_all_that_it_wears()
    {
        using var folder = new PackedFolder(("shared/bear.svg", _bear), ("shared/hat.svg", _hat));
        using var host = folder.Open();
        var bear = Load(host, "bear");
        bear.Get<Figure>()!.Put("hat", Content.Figure("hat"));

        bear.Get<Figure>()!.FadeTo(0.5f, 0.1f);
        host.Play(0.2f);

        // Search.All widens the search that the next line makes without it. The brim is found
        // there, so the fading is checked on the hat as well as on the bear.
        Assert.All(bear.GetAllBelow<SpriteRenderer>(Search.All), part => Assert.Equal(0.5f, part.Color.A));
        Assert.Contains(bear.Find("brim")!.Get<SpriteRenderer>()!, bear.GetAllBelow<SpriteRenderer>());
    }

    [Fact]
    public void Stretched_drawings_are_one_picture_whose_corners_keep_their_size()
    {
        var panel = Drawn("<g id=\"board\">" + Box("tan", 0, 0, 40, 20) + "</g>").Replace("<svg ", "<svg data-slice=\"5 6 7 8\" ");
        using var folder = new PackedFolder(("shared/panel.svg", panel), ("shared/pack.txt", "scale 2 panel"));
        using var host = folder.Open();
        Load(host, "panel");

        var sprite = Content.Art("panel");
        // Scale 2 doubles the slices 5 6 7 8 to 10 12 14 16, and the border holds the second and
        // fourth the other way round. The size stays 40 by 20, while a unit takes 200 pixels.
        Assert.Equal(new Vector4(10, 16, 14, 12), sprite.Border);
        Assert.Equal(new Vector2(40, 20), sprite.Size);
        Assert.Equal(200, sprite.PixelsPerUnit);
    }

    [Fact]
    public void A_picture_that_scrolls_has_a_texture_of_its_own_that_repeats()
    {
        using var folder = new PackedFolder(
            ("shared/waves.svg", Drawn(Box("teal", 0, 0, 40, 20))), ("shared/bear.svg", _bear), ("shared/pack.txt", "repeat waves"));
        using var host = folder.Open();
        Load(host, "bear");

        var waves = Content.Art("waves");
        Assert.True(waves.Texture.Repeat);
        // Repeating works on a whole texture, so the picture has to fill it exactly; any neighbour
        // on the same texture would scroll into view.
        Assert.Equal(waves.Source.Size, new Vector2(waves.Texture.Width, waves.Texture.Height));
        Assert.False(Content.Art("bear").Texture.Repeat);
    }

    [Fact]
    public void A_copy_keeps_the_fading_of_each_part()
    {
        using var host = new TestHost();
        var picture = Pictures.Plain(Color.White);
        var bear = host.Root.Add(Figure.Make(new FigureData([new("bear", -1, default, picture), new("hat", 0, default, picture)])));
        bear.Get<Figure>()!.Alpha = 0.5f;
        // Alpha has set both renderers to 0.5. Clearing the first one afterwards makes them
        // differ, so a copy that gave each part the figure's Alpha again would show 0.5 twice.
        bear.Get<SpriteRenderer>()!.Color = Color.Clear;

        var copy = bear.Copy();
        Assert.Equal([0, 0.5f], copy.GetAllBelow<SpriteRenderer>().Select(r => r.Color.A));
        Assert.Equal(0.5f, copy.Get<Figure>()!.Alpha);
    }

    /// <summary>
    /// The frame between loading and asking for the figure is enough only because PackedFolder.Open
    /// makes hosts with WaitForContent.
    /// </summary>
    private static SceneObject Load(TestHost host, string name)
    {
        Content.Load("shared");
        host.Frame();
        return host.Root.Add(Content.Figure(name));
    }

    private static string[] Names(SceneObject of) => [.. of.Transform.Children.Select(c => c.SceneObject.Name)];

    /// <summary>
    /// 0.006 units are a little over half a pixel at 100 pixels a unit.
    /// </summary>
    private static void Near(Vector2 expected, Vector2 actual) =>
        Assert.True(Vector2.Distance(expected, actual) < 0.006f, $"{expected} or near, not {actual}");
}
