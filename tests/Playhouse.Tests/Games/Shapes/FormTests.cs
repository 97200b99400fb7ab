using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

/// <summary>The stack of forms, and what each form hears.</summary>
public sealed class FormTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _told = [];
    private readonly FormManager _forms;

    public FormTests()
    {
        Layers.Define();
        _host.Root.Add("Camera", new Camera());
        _forms = FormManager.GetInstance(new FormSettings
        {
            _items =
            [
                Recipe("A"), Recipe("B"), Recipe("C"),
                Recipe("Dialog", FormType.Dialog), Recipe("Hint", FormType.Undefined),
                new("Bare", () => new SceneObject("Bare", new Canvas())),
                new("Flat", () => new SceneObject("Flat", new ToldForm())),
            ],
        });
    }

    public void Dispose() => _host.Dispose();

    [Fact]
    public void The_newest_form_is_the_top_one_and_drawn_last()
    {
        var lower = _forms.Activate("A")!;
        var upper = _forms.Activate("B")!;

        Assert.Equal("A activated, A shown, A got top, B activated, B shown, A lost top, B got top", Told());
        Assert.Equal((0, 1), (lower.Canvas!.Order, upper.Canvas!.Order));
        Assert.Equal(("Popup", Camera.Main), (upper.Canvas.SortingLayer, upper.Canvas.Camera));
        Assert.Equal((upper, false, true), (_forms.TopForm, lower.HasTop, upper.HasTop));

        Assert.True(_forms.Deactivate("A"));
        Assert.Equal("A lost top, B got top, A hidden, A deactivated", Told());
        Assert.Equal(0, upper.Canvas.Order);
        Assert.False(_forms.Deactivate("A"));
    }

    [Fact]
    public void A_form_that_was_taken_off_is_used_again()
    {
        var first = _forms.Activate("A")!;
        first.DeactivateSelf();
        Assert.True(first.Disposed && _forms.IsFormInCache("A") && !first.SceneObject.Active);
        Told();

        Assert.Same(first, _forms.Activate("A"));
        Assert.Equal("A activated, A shown, A got top", Told());

        _forms.Deactivate("A");
        _forms.ClearPool();
        _host.Frame();
        Assert.NotSame(first, _forms.Activate("A"));
    }

    [Fact]
    public void A_form_that_destroys_itself_is_made_anew()
    {
        var first = _forms.Activate("A")!;
        first.AutoDestroy = true;
        _forms.Deactivate("A");
        _host.Frame();

        Assert.True(first.IsGone && !_forms.IsFormInCache("A"));
    }

    [Theory]
    [InlineData("A", "it is shown already")]
    [InlineData("a", "names are exact")]
    [InlineData("Bare", "its template has no form")]
    [InlineData("Flat", "its template has no canvas")]
    public void Nothing_comes_up_when(string name, string because)
    {
        _forms.Activate("A");
        Assert.True(_forms.Activate(name) == null, because);
        Assert.Equal("A", _forms.TopFormObject!.Name);
    }

    [Fact]
    public void Handlers_of_one_showing_run_once()
    {
        for (var i = 0; i < 2; i++)
        {
            _forms.Activate("A", _ => _told.Add("before"), _ => _told.Add("after"))!.OnDeactivateAction(() => _told.Add("action"));
            _forms.Deactivate("A");
            Assert.Equal("before, A activated, A shown, A got top, A lost top, A hidden, A deactivated, after, action", Told());
        }
    }

    [Fact]
    public void Destroyed_forms_leave_the_stack()
    {
        var form = _forms.Activate("A")!;
        _forms.Activate("B");
        form.SceneObject.Destroy();
        _host.Frame();
        Assert.False(_forms.Contains("A"));

        _forms.DestroyAll();
        _host.Frame();
        Assert.Null(_forms.TopForm);
        Assert.NotNull(_forms.Activate("A"));
        Assert.Equal("UI", _forms.Container.Name);
    }

    [Fact]
    public void The_top_is_also_known_by_kind()
    {
        foreach (var name in (string[])["A", "Dialog", "B", "Hint"])
            _forms.Activate(name);
        Assert.Equal(["Hint", "B", "Dialog"],
            new[] { _forms.TopFormObject, _forms.TopNormalFormObject, _forms.TopDialogFormObject }.Select(form => form!.Name));
        Told();

        _forms.DeactivateAll();

        Assert.Equal(["B got top", "Dialog got top", "A got top"], _told.Where(line => line.EndsWith("got top", StringComparison.Ordinal)));
    }

    [Fact]
    public void The_focus_goes_with_its_form()
    {
        var form = _forms.Activate("A")!;
        _forms.FocusObject = form.SceneObject.Add("Field").Add("Letter");
        Assert.True(form.HasFocus);

        _forms.Deactivate("A");
        Assert.Null(_forms.FocusObject);
        _forms.FocusObject = form.SceneObject;
        Assert.Null(_forms.FocusObject);
    }

    [Fact]
    public void A_resolver_chooses_other_templates()
    {
        _forms.SetTemplateResolver((string name, out string? template) => (template = name == "Welcome" ? "A" : null) != null);

        Assert.Equal("Welcome", _forms.Activate("Welcome")!.SceneObject.Name);
        Assert.Equal("B", _forms.Activate("B")!.SceneObject.Name);
    }

    private Template Recipe(string name, FormType type = FormType.Basic) =>
        new(name, () => new SceneObject(name, new Canvas(), new ToldForm { mType = type, _told = _told }));

    private string Told()
    {
        var told = string.Join(", ", _told);
        _told.Clear();
        return told;
    }

    private sealed class ToldForm : Form
    {
        internal List<string> _told = [];

        protected override void OnActivate() => Tell("activated");

        protected override void OnDeactivate() => Tell("deactivated");

        protected override void OnShow() => Tell("shown");

        protected override void OnHide() => Tell("hidden");

        public override void GotTop() => Tell("got top");

        public override void LostTop() => Tell("lost top");

        private void Tell(string what) => _told.Add($"{SceneObject.Name} {what}");
    }
}
