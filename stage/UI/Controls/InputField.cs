/*
 * Edits one line of text by keys and pointers. Take receives the keys: it holds a composition
 * apart from the typed text and passes other input to Edit, wrapped in Change, which redraws and
 * tells listeners if the text came out different. Presses and drags only move the caret, by the
 * letter places measured when the text was last shown. The focus itself is kept by the host's
 * keyboard, so HasFocus asks there, and FocusChanged brings the display in line with it.
 */
namespace Stage;

/// <summary>
/// A line that is typed with the keyboard. A press gives it the focus, and then all keys go to it; Tab leads to the other fields of its
/// canvas.
/// </summary>
public sealed partial class InputField : UiControl, IDrag
{
    private readonly EditableText _typed = new();
    /// <summary>
    /// Shown at the caret but not yet part of Text, so Changed is not raised for it.
    /// </summary>
    private string _composition = "";

    /// <summary>What was typed.</summary>
    public string Text
    {
        get => _typed.Text;
        set => Change(() => _typed.Set(value));
    }

    /// <summary>In characters; what is longer is cut off.</summary>
    public int MaxLength
    {
        get => _typed.MaxLength;
        set
        {
            _typed.MaxLength = value;
            // Runs the present text through Set again, so that a lower limit cuts it at once and
            // listeners hear of it.
            Text = Text;
        }
    }

    /// <summary>Shows dots in place of the letters, and lets nobody copy them.</summary>
    public bool IsPassword
    {
        get;
        set
        {
            field = value;
            ShowText();
        }
    }

    /// <summary>Raised with every letter.</summary>
    public SceneEvent<string> Changed { get; set; } = new();

    /// <summary>Enter was pressed in it.</summary>
    public SceneEvent Submitted { get; set; } = new();

    public bool HasFocus => IsAttached && SceneObject.Host.Keyboard.Focused == this;

    internal Rect PlaceInPicture
    {
        get
        {
            var bounds = SceneObject.Rect.WorldBounds;
            // Below an overlay canvas the world bounds already are picture pixels; elsewhere the
            // main camera has to project both corners.
            if (SceneObject.GetAbove<Canvas>()?.Root is { IsOverlay: true } || Camera.Main is not { } camera)
                return Rect.Between(bounds.Min, bounds.Max);
            return Rect.Between(camera.ToScreen(bounds.Min), camera.ToScreen(bounds.Max));
        }
    }

    /// <summary>All keys go to it from now on. Does nothing while it is switched off.</summary>
    public void Focus()
    {
        if (IsInteractable)
            SceneObject.Host.Keyboard.Focus(this);
    }

    /// <summary>Ends typing, if it was here.</summary>
    public void Unfocus()
    {
        if (HasFocus)
            SceneObject.Host.Keyboard.Focus(null);
    }

    public void SelectAll()
    {
        _typed.SelectAll();
        ShowText();
    }

    public override void OnPointerDown(PointerEvent pointer)
    {
        base.OnPointerDown(pointer);
        Focus();
        // Comes after Focus, because MoveCaret does nothing without the focus.
        MoveCaret(pointer, selects: false);
    }

    public void OnDrag(PointerEvent pointer) => MoveCaret(pointer, selects: true);

    internal override void Enter()
    {
        base.Enter();
        FocusChanged();
    }

    internal override void Leave()
    {
        Unfocus();
        base.Leave();
    }

    internal void FocusChanged()
    {
        _composition = "";
        if (Mark.Alive() is { } mark)
            mark.Active = HasFocus;
        ShowText();
    }

    internal void Take(KeyInput input)
    {
        // While something is composed, only a new composition or finished text gets through:
        // Backspace during "ka" leaves the typed text alone.
        if (input.Kind == KeyInputKind.Composition)
        {
            _composition = input.Text;
            ShowText();
        }
        else if (input.Kind == KeyInputKind.Text || _composition == "")
        {
            // Emptied before the edit, since Change redraws and would show the composition beside
            // the text that replaces it.
            _composition = "";
            Change(() => Edit(input));
            if (input.Kind == KeyInputKind.Enter)
                Submitted.Raise();
        }
    }

    private void Edit(KeyInput input)
    {
        switch (input.Kind)
        {
            case KeyInputKind.Text: _typed.Insert(input.Text); break;
            case KeyInputKind.Left: _typed.MoveLeft(input.Selects); break;
            case KeyInputKind.Right: _typed.MoveRight(input.Selects); break;
            case KeyInputKind.Home: _typed.MoveTo(0, input.Selects); break;
            case KeyInputKind.End: _typed.MoveTo(Text.Length, input.Selects); break;
            case KeyInputKind.Backspace: _typed.DeleteBefore(); break;
            case KeyInputKind.Delete: _typed.DeleteBehind(); break;
            case KeyInputKind.SelectAll: _typed.SelectAll(); break;
            case KeyInputKind.Copy: Copy(); break;
            // The guard does the copying. Where it refuses, for a password or an empty selection,
            // nothing is deleted either.
            case KeyInputKind.Cut when Copy(): _typed.Insert(""); break;
            case KeyInputKind.Paste: _typed.Insert(SceneObject.Host.Window.Clipboard); break;
        }
    }

    private bool Copy()
    {
        if (IsPassword || _typed.Selected == "")
            return false;
        SceneObject.Host.Window.Clipboard = _typed.Selected;
        return true;
    }

    private void Change(Action edit)
    {
        // Comparing the text keeps mere caret moves from raising Changed.
        var before = Text;
        edit();
        ShowText();
        if (Text != before)
            Changed.Raise(Text);
    }

    private void MoveCaret(PointerEvent pointer, bool selects)
    {
        if (!HasFocus || Display == null || !Display.Rect.PointUnder(pointer, out var point))
            return;
        // Places count from the left edge, the point from the pivot: with Shape.X at -100, a point
        // at -60 becomes 40.
        _typed.MoveTo(_places.Nearest(point.X - Display.Rect.Shape.X), selects);
        ShowCaret();
    }
}
