using Playhouse.Gameplay;
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

public sealed class MarkTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_mark_grows_with_more_of_the_same_begins_anew_after_another_and_covers_all_in_the_end()
    {
        var pancake = _host.Root.Add("Pancake");
        var applier = pancake.Add(new DecalApplier { _target = pancake.Transform });
        var (honey, cocoa) = (MakeDecal("honey"), MakeDecal("cocoa"));
        var (made, shown, covered) = (0, new List<string>(), new List<string>());
        applier._decalApplied.Add(decal =>
        {
            made++;
            decal.Get<Decal>()!._overlapped.Add(() => covered.Add(decal.Transform.Children[0].SceneObject.Name));
        });
        applier._decalStateApplied.Add(state => shown.Add(state.Name));

        foreach (var decal in (SceneObject[])[honey, honey, cocoa, honey, honey, honey, honey])
            applier.Apply(decal);
        Assert.Equal(["honey 0", "honey 1", "cocoa 0", "honey 0", "honey 1", "honey 2"], shown);
        Assert.Equal(["cocoa 0"], covered);
        Assert.Equal(2, made);
    }

    [Fact]
    public void Soup_takes_the_color_of_the_last_of_a_quick_series_and_forgets_it_when_it_is_emptied()
    {
        var pot = _host.Root.Add(new SoupContainerVisualization { _paintActionDelay = 0.5f });
        pot.SetData(Taste.Colors(Taste.Vegetables));
        List<Color> painted = [];
        pot._colorEvent.Add(painted.Add);

        Add(CafeId.Carrot);
        _host.Play(0.3f);
        Add(CafeId.Tomato);
        _host.Play(0.6f);
        Add(CafeId.Peas);
        pot.ResetVisualization();
        _host.Play(1);
        Assert.Equal([Taste.Of(CafeId.Tomato).Color, new Color(1, 0.92156863f, 0.015686275f)], painted);

        void Add(CafeId taste) => pot.CollectIdentifier(new VisualIdentifier(0, [(int)taste]));
    }

    [Fact]
    public void Colors_follow_each_other_without_repeating_as_far_as_there_are_others()
    {
        var two = new NonRepeatableColorData { _colors = [Color.White, Color.Black, Color.White] };
        var one = new NonRepeatableColorData { _colors = [Color.White, Color.White] };
        var last = two.GetValue();
        for (var i = 0; i < 20; i++)
        {
            var next = two.GetValue();
            Assert.NotEqual(last, next);
            last = next;
            Assert.Equal(Color.White, one.GetValue());
        }
    }

    [Fact]
    public void Splashes_have_all_colors_of_a_juice_and_none_between_them()
    {
        Color[] colors = [new(1, 0, 0), new(0, 1, 0), new(0, 0, 1)];
        var splashes = new ParticleEmitter();
        var painter = new ParticleGradientSetter { _particleSystems = [splashes] };
        painter.SetGradient(new(colors));
        painter.SetColorParticle();
        float[] shares = [0, 0.33f, 0.34f, 0.66f, 0.67f, 1];
        Assert.Equal([0, 0, 1, 1, 2, 2], shares.Select(share => Array.IndexOf(colors, splashes.StartColor.FromGradient!.At(share))));
    }

    [Fact]
    public void Every_second_blot_is_mirrored()
    {
        var mirror = new ScaleMultiplier { _blotIds = 5, _scaleMultiplier = (-1, 1) };
        var blot = _host.Root.Add("Blot", new ObjectIdentifier { _identifiersData = 5 });
        var other = _host.Root.Add("Other", new ObjectIdentifier { _identifiersData = 6 });
        List<float> widths = [];
        for (var i = 0; i < 4; i++)
        {
            mirror.ChangeState(other);
            mirror.ChangeState(blot);
            widths.Add(blot.Transform.Scale.X);
        }
        Assert.Equal([1, -1, -1, 1], widths);
        Assert.Equal(1, other.Transform.Scale.X);
    }

    private static SceneObject MakeDecal(string name)
    {
        var decal = new SceneObject(name);
        SceneObject[] states = [.. Enumerable.Range(0, 3).Select(i => decal.Add($"{name} {i}"))];
        decal.Add(new Decal { _states = states, _actions = [new Nothing(), new Nothing(), new Nothing()] });
        return decal;
    }

    private sealed class Nothing : IAction
    {
        public void DoAction() { }
    }
}
