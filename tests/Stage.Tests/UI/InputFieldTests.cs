namespace Stage.Tests;

public sealed class InputFieldTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly TestWindow _window = new();
    private readonly SceneObject _canvas;
    private readonly InputField _name;
    private readonly InputField _password;

    public InputFieldTests()
    {
        _host.Host.Window = _window;
        _canvas = _host.Root.Add("Canvas", new Canvas());
        _name = Add("Name", y: 100, new InputField());
        _password = Add("Password", y: -100, new InputField { IsPassword = true });
        _host.Frame();
    }

    public void Dispose() => _host.Dispose();

    // "|" is the caret.
    [Theory]
    [InlineData("Zoë Left Left -", "Z-|oë")]
    [InlineData("abc Home Delete x End Backspace", "xb|")]
    [InlineData("ab Home Left Backspace End Right Delete c", "abc|")]
    [InlineData("👩‍🚀e\u0301 Backspace x Left Left Delete", "|x")]
    [InlineData("abc SelectAll d", "d|")]
    [InlineData("abc SelectAll Left d", "d|abc")]
    [InlineData("abc SelectAll Copy End Paste Paste", "abcabcabc|")]
    [InlineData("abc SelectAll Cut x Paste", "xabc|")]
    public void Keys_edit_a_line(string keys, string edited)
    {
        Tap(_name);
        Type(keys);
        Type("|");
        Assert.Equal(edited, _name.Text);
        Assert.Equal(edited, _name.Display!.Text);
    }

    [Fact]
    public void A_password_shows_dots_and_is_never_copied()
    {
        _window.Clipboard = "safe";
        Tap(_password);
        Type("secret SelectAll Copy SelectAll Cut");
        Assert.Equal(("secret", "••••••", "safe"), (_password.Text, _password.Display!.Text, _window.Clipboard));
        Assert.Equal("password", _window.Typing);
    }

    [Fact]
    public void What_is_pasted_becomes_one_line_and_keeps_to_the_longest_length()
    {
        _name.MaxLength = 6;
        _window.Clipboard = "ab\r\nc\tde\u0301f";
        Tap(_name);
        Type("Paste");
        Assert.Equal("abcde\u0301", _name.Text);
        Type("g");
        Assert.Equal(6, _name.Text.Length);
    }

    [Fact]
    public void Composed_letters_are_seen_before_they_are_typed()
    {
        Tap(_name);
        Type("ab Left");
        Send(new KeyInput(KeyInputKind.Composition, "ni"));
        Send(new KeyInput(KeyInputKind.Backspace));
        Assert.Equal(("ab", "anib"), (_name.Text, _name.Display!.Text));
        Send(new KeyInput(KeyInputKind.Composition));
        Send(new KeyInput(KeyInputKind.Text, "你"));
        Assert.Equal(("a你b", "a你b"), (_name.Text, _name.Display!.Text));
    }

    [Fact]
    public void Tab_goes_round_the_fields_that_are_open_and_selects_what_is_there()
    {
        Add("Off", y: -300, new InputField { Interactable = false });
        _password.Text = "old";
        Tap(_name);
        Type("Ann Tab new Tab Eve BackTab BackTab Zoe");
        Assert.Equal(("Zoe", "new"), (_name.Text, _password.Text));
    }

    [Fact]
    public void Only_the_field_with_the_focus_is_typed_into_and_the_text_input_ends_with_it()
    {
        Type("lost");
        Tap(_name);
        Assert.True(_name.Mark!.Active);
        Assert.Equal("text", _window.Typing);
        Assert.Equal(0, Garbage.Of(_host.Frame));

        var submitted = 0;
        _name.Submitted.Add(() => submitted++);
        Type("a Enter");
        _host.Tap((10, 10));
        Type("b Enter");
        Assert.Equal(("a", 1, false, null), (_name.Text, submitted, _name.Mark.Active, _window.Typing));

        Tap(_name);
        _name.Interactable = false;
        Type("c");
        Assert.Equal(("a", null), (_name.Text, _window.Typing));

        Tap(_password);
        Scenes.Register("Other", () => new Empty());
        Scenes.Load("Other");
        _host.Play(0.1f);
        Assert.Null(_window.Typing);
    }

    [Fact]
    public void A_long_text_scrolls_with_its_caret_and_a_press_finds_its_letter()
    {
        Tap(_name);
        Type(new string('m', 40));
        var display = _name.Display!.Rect;
        var caret = _name.Caret!;
        Assert.InRange(caret.AnchoredPosition.X + display.AnchoredPosition.X, 290, 300);

        Type("Home");
        Assert.Equal(0, display.AnchoredPosition.X, 0.01f);
        Type("Right Right Right");
        var third = caret.WorldBounds.Center;
        Type("End Home");
        _host.Tap(third);
        Type("|");
        Assert.Equal(3, _name.Text.IndexOf('|'));
    }

    /// <summary>Letters, and the names of other keys, with spaces between them.</summary>
    private void Type(string keys)
    {
        foreach (var key in keys.Split(' '))
            Send(Enum.TryParse<KeyInputKind>(key, out var kind) ? new KeyInput(kind) : new KeyInput(KeyInputKind.Text, key));
    }

    private void Tap(InputField field) => _host.Tap(field.Transform.Position);

    private void Send(KeyInput input)
    {
        _host.Host.Keyboard.Enqueue(input);
        _host.Frame();
    }

    private InputField Add(string name, float y, InputField field)
    {
        var room = _canvas.Add(name, LayoutRect.At(Alignment.Center, (0, y), (300, 80)), new ClipRect());
        field.Display = room.Add("Text", LayoutRect.Fill()).Add(new Label { Alignment = Alignment.Left });
        field.Caret = field.Display.SceneObject.Add("Caret", LayoutRect.At(Alignment.Left, size: (3, 50)), new Image()).Rect;
        field.Selection = field.Display.SceneObject.Add("Selection", LayoutRect.At(Alignment.Left, size: (0, 50)), new Image()).Rect;
        field.Mark = room.Add("Mark");
        return room.Add(field);
    }

    private sealed class Empty : SceneDefinition
    {
        protected internal override void Build(SceneObject root) { }
    }
}
