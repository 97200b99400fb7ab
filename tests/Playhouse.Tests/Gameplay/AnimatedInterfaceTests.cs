using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class AnimatedInterfaceTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(Axis.X)]
    [InlineData(Axis.Y)]
    public void Children_get_their_sizes_at_once_glide_to_their_places_and_come_to_rest(Axis axis)
    {
        var group = MakeGroup(axis == Axis.X ? new AnimatedHorizontalLayoutGroup() : new AnimatedVerticalLayoutGroup());
        var second = group.SceneObject.Child(1).Rect;
        float Inset() => MathF.Abs(second.AnchoredPosition.On(axis)) - second.Size.On(axis) / 2;
        _host.Play(0.5f);
        Assert.Equal(205, Inset(), 0.01f);

        AddChild(group);
        _host.Play(0.15f);
        Assert.Equal(126.67f, second.Size.On(axis), 0.01f);
        Assert.InRange(Inset(), 160, 220);

        _host.Play(0.2f);
        Assert.Equal(136.67f, Inset(), 0.01f);
        group.spacing = 10;
        group.childForceExpandWidth = true;
        group.childForceExpandHeight = true;
        _host.Frame();
        Assert.False(TweenUI.IsRunning(second, null));
        Assert.Equal(0, Garbage.Of(_host.Frame));
    }

    [Theory]
    [InlineData(true, 0.5f)]
    [InlineData(false, 0.02f)]
    public void A_change_during_a_glide_leads_to_the_latest_place(bool animate, float seconds)
    {
        var group = MakeGroup(new AnimatedHorizontalLayoutGroup());
        var second = group.SceneObject.Child(1).Rect;
        _host.Play(0.15f);
        var onTheWay = second.AnchoredPosition.X;

        group.animate = animate;
        AddChild(group);
        second.RebuildLayout();
        Assert.Equal(animate ? onTheWay : 200, second.AnchoredPosition.X, 0.01f);
        _host.Play(seconds);
        Assert.Equal(200, second.AnchoredPosition.X, 0.01f);
    }

    [Fact]
    public void The_cover_plays_only_once_it_has_gone_and_holds_pointers_until_it_is_stopped()
    {
        var group = new UiGroup();
        var cover = _host.Root.Add("cover", group).Add(new CustomLoadingScreen());
        cover.Play(disableEventSystem: true);
        Assert.True(Pointers.Enabled);
        cover.Stop();
        _host.Play(1.1f);
        Assert.False(cover.SceneObject.Active);

        cover.Play(disableEventSystem: true);
        Assert.Equal((true, 0, false), (cover.SceneObject.Active, group.Alpha, Pointers.Enabled));
        _host.Play(0.15f);
        Assert.Equal(1, group.Alpha);
        cover.Stop();
        _host.Play(0.5f);
        Assert.True(Pointers.Enabled);
        Assert.Equal(0.5f, group.Alpha, 0.05f);
    }

    [Fact]
    public void The_mirror_fades_out_from_where_it_is_and_stays_when_it_is_shown_meanwhile()
    {
        var material = new Material(Mirror.Glass);
        var mirror = _host.Root.Add("mirror").Add(new Mirror { material = material });
        (bool, float, float) Look() => (mirror.SceneObject.Active, material.GetNumber("_Blur"), material.GetNumber("_Mirror"));
        mirror.SceneObject.Active = false;

        mirror.Show();
        _host.Play(0.07f);
        var halfway = Look();
        mirror.Hide();
        Assert.Equal(halfway, Look());
        mirror.Show();
        _host.Play(1);
        Assert.Equal((true, 0.004f, 0.01f), Look());
        mirror.Hide();
        _host.Play(0.25f);
        Assert.Equal((false, 0, 0), Look());
    }

    private AnimatedHorizontalOrVerticalLayoutGroup MakeGroup(AnimatedHorizontalOrVerticalLayoutGroup group)
    {
        group.spacing = 10;
        _host.Root.Add("group", LayoutRect.At(Alignment.Center, size: (400, 400)), group);
        AddChild(group);
        AddChild(group);
        return group;
    }

    private static void AddChild(LayoutGroup group) =>
        group.SceneObject.Add("child", new LayoutOverrides { PreferredWidth = 100, PreferredHeight = 100 });
}
