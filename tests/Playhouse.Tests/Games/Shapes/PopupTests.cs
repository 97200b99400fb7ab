using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

/// <summary>How popups come and go, and what the back key closes.</summary>
public sealed class PopupTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly FormManager _forms;

    public PopupTests()
    {
        Layers.Define();
        _host.Root.Add("Camera", new Camera());
        _host.Root.Add("Back", new PopupsContainer());
        _forms = FormManager.GetInstance(new FormSettings { _items = [Recipe("A"), Recipe("B"), Recipe("C"), Document()] });
        IoC.AddInstance(_forms);
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Touches_count_only_while_it_rests()
    {
        var ready = 0;
        var popup = Show("A");
        popup.PopupReadyEvent.Add(_ => ready++);
        Assert.Equal((false, 0f, popup._hidePosition), (Pointers.Enabled, popup._fadeScreen!.Alpha, popup._content!.AnchoredPosition));

        _host.Play(0.35f);
        Assert.Equal((false, 0), (Pointers.Enabled, ready));
        _host.Play(0.1f);
        Assert.Equal((true, 1, 1f, Vector2.Zero), (Pointers.Enabled, ready, popup._fadeScreen.Alpha, popup._content.AnchoredPosition));

        popup.Hide();
        _host.Play(0.35f);
        Assert.Equal((false, true), (Pointers.Enabled, popup.Activated));
        _host.Play(0.1f);
        Assert.Equal((true, false), (Pointers.Enabled, popup.Activated));
    }

    [Fact]
    public void One_that_has_come_leaves_input_to_the_one_that_still_slides()
    {
        Show("A");
        _host.Play(0.2f);
        Show("B");
        _host.Play(0.3f);
        Assert.False(Pointers.Enabled);
        _host.Play(0.2f);
        Assert.True(Pointers.Enabled);
    }

    [Fact]
    public void The_back_key_closes_what_is_on_top()
    {
        Assert.False(PopupsContainer.HideActive());
        var lower = Show("A");
        Show("B");
        _forms.Activate("Document");
        _host.Play(0.5f);

        Assert.True(PopupsContainer.HideActive());
        Assert.Equal("A, B", Shown());
        PopupsContainer.HideActive();
        _host.Play(0.5f);
        Assert.Equal("A", Shown());

        Show("B");
        lower.Hide();
        PopupsContainer.HideActive();
        _host.Play(0.5f);
        Assert.Equal("", Shown());
        Assert.False(PopupsContainer.HideActive());
    }

    [Theory]
    [InlineData("taken off")]
    [InlineData("destroyed")]
    [InlineData("destroyed while it hides")]
    public void One_that_is_gone_is_no_longer_closed(string way)
    {
        Show("A");
        _host.Play(0.5f);
        var popup = Show("B");
        _host.Play(0.2f);

        if (way == "destroyed while it hides")
            popup.Hide();
        if (way == "taken off")
            _forms.Deactivate("B");
        else
            popup.SceneObject.Destroy();
        _host.Frame();

        Assert.True(Pointers.Enabled);
        Assert.True(PopupsContainer.HideActive());
        Assert.False(PopupsContainer.HideActive());
    }

    [Fact]
    public void A_scene_change_takes_slides_to_their_end()
    {
        var (going, coming) = (Show("A"), Show("B"));
        _host.Play(0.5f);
        going.Hide();
        coming.Show();
        _host.Play(0.2f);

        Tweens.KillAll();

        Assert.True(Pointers.Enabled);
        Assert.Equal("B", Shown());
        Assert.Equal((1, Vector2.Zero), (coming._fadeScreen!.Alpha, coming._content!.AnchoredPosition));
    }

    [Fact]
    public void However_wildly_they_are_opened_and_closed_input_returns_and_each_comes_once()
    {
        for (var i = 0; i < 500; i++)
        {
            if (Chance.Half())
                PopupsContainer.HideActive();
            else
                PopupForm.Show(Chance.Pick(["A", "B", "C"]));
            Assert.Equal(Names().Distinct(), Names());
            for (var frames = Chance.Range(0, 12); frames > 0; frames--)
                _host.Frame();
        }
        _host.Play(0.5f);
        Assert.True(Pointers.Enabled);

        while (PopupsContainer.HideActive())
            _host.Frame();
        _host.Play(0.5f);
        Assert.True(Pointers.Enabled);
        Assert.Equal("", Shown());
    }

    private static PopupForm Show(string name) => PopupForm.Show(name)!;

    private string Shown() => string.Join(", ", Names());

    private IEnumerable<string> Names() =>
        from form in _forms.Container.Transform.Children where form.SceneObject.Active select form.SceneObject.Name;

    private static Template Recipe(string name) => new(name, () =>
    {
        var form = new SceneObject(name, new Canvas());
        form.Add(new PopupForm
        {
            mType = FormType.Dialog,
            _fadeScreen = form.Add("Veil", LayoutRect.Fill()).Add(new UiGroup()),
            _content = form.Add("Content", LayoutRect.At(Alignment.Center)).Rect,
        });
        return form;
    });

    private static Template Document() => new("Document", () =>
        new SceneObject("Document", new Canvas(), new TermsOfUseDialog { mType = FormType.Dialog }));
}
