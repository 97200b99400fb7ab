/*
 * Tests components that change how things are drawn: sorting, colors, material values, fades and
 * the measured rectangle of an image. Each test builds its objects under the root of a TestHost,
 * wires a changer to its targets through proxies or fields, calls it and then reads the targets
 * themselves. Changes that take time advance as the host plays some seconds, so a test can also
 * look at them halfway. xUnit makes a new instance of the class for each test, so the host, the
 * shared object and the list of heard events start fresh.
 */
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class RenderingBlockTests : IDisposable
{
    private static readonly Color _red = new(1, 0, 0);
    private static readonly Color _blue = new(0, 0, 1);
    private static readonly Color _green = new(0, 1, 0);

    private readonly TestHost _host = new();
    private readonly SceneObject _thing;
    private readonly List<string> _heard = [];

    public RenderingBlockTests() => _thing = _host.Root.Add("Thing");

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Things_move_together_in_the_order_of_drawing_and_back()
    {
        SortingLayers.Define("Default", "Front");
        var (sprite, group) = (new SpriteRenderer { Order = 1 }, new SortingGroup { Order = 5, SortingLayer = "Front" });
        var sprites = new SpriteRendererSortingSetterProxy { _renderer = sprite };
        var groups = new SortingGroupSetterProxy { _sortingGroup = group };
        _host.Root.Add("Both", sprite, group, sprites, groups);
        // Layer id 1 is the second name defined above, "Front". The order 3 is what AppendOrder
        // adds, so 1 becomes 4 and 5 becomes 8.
        var data = new SortingLayerData { _sortingLayerID = 1, _sortingOrder = 3 };
        var changer = _thing.Add(new RendererSortingChanger { _renderers = [sprites, groups], _sortingData = data });

        changer.AppendOrder();
        changer.SetLayer();
        Assert.Equal((4, 8, "Front", "Front"), (sprite.Order, group.Order, sprite.SortingLayer, group.SortingLayer));
        // SetOrder puts its number in place of the old one instead of adding it, so both targets
        // end at the same order.
        changer.SetOrder(7);
        Assert.Equal((7, 7), (sprite.Order, group.Order));
        // The reset returns each target to its own values from before the first change. The group
        // was on "Front" from the start, so it stays there.
        changer.ResetToDefault();
        Assert.Equal((1, 5, "Default", "Front"), (sprite.Order, group.Order, sprite.SortingLayer, group.SortingLayer));
    }

    [Fact]
    public void One_draw_colors_all_and_a_reset_gives_each_its_own_back()
    {
        SpriteRenderer[] sprites = [new() { Color = _red }, new() { Color = _blue }, new()];
        var colorizers = Array.ConvertAll(sprites, sprite => new SpriteColorProxy { _sprite = sprite });
        var data = new RandomizerColorData { _colors = [new(0.1f, 0, 0), new(0.2f, 0, 0), new(0.3f, 0, 0), new(0.4f, 0, 0)] };
        var changer = _thing.Add(new ColorsChanger { _colorizers = colorizers, _colorData = data });

        changer.ChangeColor();
        // Distinct leaves one color only if a single draw was shared by all three sprites. Which
        // of the four it is stays open, so being one of the data's colors is enough.
        Assert.Contains(Assert.Single(sprites.Select(sprite => sprite.Color).Distinct()), data._colors);
        changer.ResetToDefault();
        Assert.Equal([_red, _blue, Color.White], sprites.Select(sprite => sprite.Color));
    }

    [Fact]
    public void A_new_color_replaces_the_change_that_runs_and_a_reset_leaves_it_where_it_is()
    {
        var sprite = new SpriteRenderer { Color = Color.Black };
        var changer = _thing.Add(new SmoothColorChanger { _colorSetter = new SpriteColorProxy { _sprite = sprite }, _duration = 1 });
        changer.SetColor(_red);
        _host.Play(0.5f);
        Assert.InRange(changer.GetColor().R, 0.1f, 0.9f);
        // The red change is still halfway here. If it went on beside the blue one, both would
        // write to the sprite, and it might not end at exactly blue.
        changer.SetColor(_blue);
        _host.Play(1.1f);
        Assert.Equal(_blue, sprite.Color);

        changer.SetColor(_red);
        _host.Play(0.5f);
        // The reset stops the change without finishing it or going back: a full second later the
        // red part is still between the two ends.
        changer.ResetToDefault();
        _host.Play(1);
        Assert.InRange(sprite.Color.R, 0.1f, 0.9f);
    }

    [Fact]
    public void Both_ends_of_a_range_of_particle_colors_change_by_themselves_also_after_they_have_met()
    {
        var emitter = _thing.Add(new ParticleEmitter { StartColor = (_red, _blue) });
        var (low, top) = (_thing.Add(new ParticleColorProxy()), _thing.Add(new ParticleColorProxy { _topColor = true }));
        Assert.Equal((_red, _blue), (low.GetColor(), top.GetColor()));

        // Both ends are now red. The next call must still change the lower end alone, so equal
        // ends may not be taken for a single color.
        top.SetColor(_red);
        low.SetColor(_green);
        Assert.Equal((_green, _red), (emitter.StartColor.From, emitter.StartColor.To));

        // A single color has no separate ends, so setting the top one replaces the whole color and
        // both ends read blue.
        emitter.StartColor = _red;
        top.SetColor(_blue);
        Assert.Equal((_blue, _blue), (emitter.StartColor.From, emitter.StartColor.To));
    }

    [Fact]
    public void A_particle_gradient_gets_one_key_recolored_and_keeps_its_alphas()
    {
        // The gradient's one alpha key is 0.5, so its colors are expected with that alpha at both
        // times, and still after the recoloring.
        var shared = new Gradient(_red, _blue) { Alphas = [(0, 0.5f)] };
        var emitter = _thing.Add(new ParticleEmitter { StartColor = (new Gradient(_green, _green), shared) });
        var end = _thing.Add(new ParticleColorProxy { _topColor = true, _timeOfGradient = 1 });

        // The key at time 1 of the upper gradient turns green. The key at time 0, the lower
        // gradient and the gradient object handed in by the test must all stay as they were, so
        // the change goes to a copy.
        end.SetColor(_green);

        Assert.Equal(_green.WithAlpha(0.5f), end.GetColor());
        Assert.Equal(_red.WithAlpha(0.5f), emitter.StartColor.ToGradient!.At(0));
        Assert.Equal(_green, emitter.StartColor.FromGradient!.At(0));
        Assert.Equal(_blue.WithAlpha(0.5f), shared.At(1));

        // With one gradient in place of a range, recoloring must leave one gradient: both ends
        // have to be the same instance, not two equal ones.
        emitter.StartColor = shared;
        end.SetColor(_green);
        Assert.Same(emitter.StartColor.FromGradient, emitter.StartColor.ToGradient);
    }

    [Fact]
    public void A_material_takes_a_row_of_colors_or_refuses_it_whole()
    {
        var material = new Material(
            new Shader("Row", "", new("_Colors", ShaderPropertyKind.Colors), new("_ColorsCount", 0f)));
        var setter = _thing.Add(new MaterialColorArraySetter
        {
            _colorArrayData = new()
            {
                _material = material,
                _colorArrayName = "_Colors",
                _colorArrayCountName = "_ColorsCount",
                _materialArrayDefaultSize = 4,
            },
        });
        setter.SetValue([_red, _blue, _green]);
        Assert.Equal(3, material.GetNumber("_ColorsCount"));

        // Five colors exceed the size of 4 given above. The count still reads 3 afterwards, so the
        // length must be checked before anything is written.
        Assert.Throws<ArgumentException>(() => setter.SetValue(new Color[5]));
        Assert.Equal(3, material.GetNumber("_ColorsCount"));
    }

    [Fact]
    public void Only_the_fade_that_comes_to_its_end_is_told()
    {
        var group = _thing.Add(new UiGroup());
        var fader = _thing.Add(new RendererSmoothFader
        {
            _alphaChannel = new CanvasAlphaChannelProxy { _canvasGroup = group },
            _fadeData = new FadeData { _duration = 1, _minValue = 0.2f, _maxValue = 0.9f },
        });
        fader._fadedIn.Add(() => _heard.Add("in"));
        fader._fadedOut.Add(() => _heard.Add("out"));

        fader.FadeOut();
        _host.Play(0.5f);
        // Turning around halfway drops the fade out, so its event must not be heard. The new fade
        // runs its full second and ends at the maximum of 0.9.
        fader.FadeIn();
        _host.Play(1.1f);
        Assert.Equal((0.9f, "in"), (group.Alpha, string.Join(' ', _heard)));

        fader.FadeOut();
        _host.Play(0.5f);
        // EndFade stops the fade where it is. The alpha stays clear of both 0.2 and 0.9, and no
        // second event joins the "in" from before.
        fader.EndFade();
        _host.Play(1);
        Assert.InRange(group.Alpha, 0.21f, 0.89f);
        Assert.Single(_heard);
    }

    [Fact]
    public void The_rectangle_of_an_image_is_measured_around_any_pivot_and_only_when_asked()
    {
        var canvas = _host.Root.Add("Canvas", new Canvas());
        var image = canvas.Add("Image", LayoutRect.At(Alignment.BottomLeft, (100, 50), (40, 20)), new Image());
        // A pivot at a quarter of the width of 40 lies 10 to the right of the left edge, which is
        // the 10 subtracted in the last check.
        image.Rect.Pivot = (0.25f, 0);
        var bounds = image.Add(new ImageShapeBounds());
        var before = bounds.GetValue();
        image.Rect.AnchoredPosition += (1000, 0);

        // The image has moved by 1000, yet the same object comes back: GetValue hands out the
        // stored measurement until InitializeShapeBounds takes a new one.
        Assert.Same(before, bounds.GetValue());
        bounds.InitializeShapeBounds();
        Assert.Equal(new Vector2(1000, 0), bounds.GetValue().MinValues - before.MinValues);
        Assert.Equal(new Vector2(40, 20), before.MaxValues - before.MinValues);
        Assert.Equal(image.Transform.Position.X - 1000 - 10, before.MinValues.X, 0.01f);
    }
}
