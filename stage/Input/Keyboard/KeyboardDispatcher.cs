namespace Stage;

/// <summary>Takes what is typed to the one field that has the focus. While none has it, keys mean nothing.</summary>
internal sealed class KeyboardDispatcher(Host host)
{
    private readonly List<KeyInput> _waiting = [];

    public InputField? Focused { get; private set; }

    /// <summary>From the window or a script; answered in the next frame, after the pointers.</summary>
    public void Enqueue(KeyInput input) => _waiting.Add(input);

    public void Dispatch()
    {
        if (Focused != null && (!Focused.IsInteractable || IsTouchedElsewhere(Focused)))
            Focus(null);
        // A listener may move the focus, and what was typed next is for the new field.
        for (var i = 0; i < _waiting.Count; i++)
            Take(_waiting[i]);
        _waiting.Clear();
        Focused?.Blink();
    }

    /// <param name="field">Null when nobody types any more.</param>
    public void Focus(InputField? field)
    {
        if (Focused == field)
            return;
        var left = Focused;
        Focused = field;
        if (left != null)
        {
            host.Window.StopTextInput();
            left.FocusChanged();
        }
        if (field != null)
        {
            host.Window.StartTextInput(field.PlaceInPicture, field.IsPassword);
            field.FocusChanged();
        }
    }

    private void Take(KeyInput input)
    {
        if (Focused is not { IsInteractable: true })
            return;
        if (input.Kind is KeyInputKind.Tab or KeyInputKind.BackTab)
            FocusNext(Focused, input.Kind == KeyInputKind.Tab ? 1 : -1);
        else
            Focused.Take(input);
    }

    /// <summary>In the order of the tree, and round from the last to the first.</summary>
    private void FocusNext(InputField from, int step)
    {
        var canvas = from.SceneObject.GetAbove<Canvas>()?.SceneObject ?? from.SceneObject;
        var fields = canvas.GetAllBelow<InputField>().FindAll(static field => field.IsInteractable);
        var next = fields[(fields.IndexOf(from) + step + fields.Count) % fields.Count];
        next.Focus();
        next.SelectAll();
    }

    private bool IsTouchedElsewhere(InputField field)
    {
        foreach (var touch in host.Pointers.Touches.All)
            if (touch.Phase == TouchPhase.Began && !field.IsPressed)
                return true;
        return false;
    }
}
