namespace Stage;

/// <summary>Something that a tap switches on and off.</summary>
public class Toggle : UiControl, IPointerClick
{
    private bool _isOn;

    public bool IsOn
    {
        get => _isOn;
        set
        {
            if (Switch(value))
                Switched.Raise(_isOn);
        }
    }

    /// <summary>Seen only while it is on.</summary>
    public SceneObject? Mark
    {
        get;
        set
        {
            field = value;
            ShowMark();
        }
    }

    /// <summary>Of the toggles of a group at most one is on.</summary>
    public ToggleGroup? Group
    {
        get;
        set
        {
            field?.Remove(this);
            field = value;
            field?.Add(this);
        }
    }

    public SceneEvent<bool> Switched { get; set; } = new();

    /// <summary>Switches it without telling its listeners; others of its group still tell theirs.</summary>
    public void SetQuietly(bool isOn) => Switch(isOn);

    public virtual void OnPointerClick(PointerEvent pointer)
    {
        if (IsInteractable)
            IsOn = !_isOn;
    }

    private bool Switch(bool isOn)
    {
        if (_isOn == isOn || (!isOn && Group?.Needs(this) == true))
            return false;
        _isOn = isOn;
        ShowMark();
        if (isOn)
            Group?.SwitchOffOthers(this);
        return true;
    }

    private void ShowMark()
    {
        if (Mark.Alive() is { } mark)
            mark.Active = _isOn;
    }
}
