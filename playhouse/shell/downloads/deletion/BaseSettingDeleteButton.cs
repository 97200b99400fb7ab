namespace Playhouse.Shell;

/// <summary>Something in a list that can be chosen to be deleted.</summary>
public abstract class BaseSettingDeleteButton : Component
{
    internal SceneObject SelectedMark = null!;
    internal SceneObject _selectedPanel = null!;

    internal Label? _nameText;

    private bool _isSelected;

    /// <summary>Tells a parent who is asked whether to delete it what it is.</summary>
    internal virtual string? Name => _nameText?.Text;

    protected override void OnEnable() => SelectedMark.Active = false;

    /// <summary>What nobody sees any more isn't deleted.</summary>
    protected override void OnDisable()
    {
        if (_isSelected)
            OnClickButton();
    }

    public void OnClickButton()
    {
        if (_isSelected)
            UnSelected();
        else
            Selected();
        _isSelected = !_isSelected;
    }

    public void Selected()
    {
        (SelectedMark.Active, _selectedPanel.Active) = (true, true);
        OnSelected();
    }

    public void UnSelected()
    {
        (SelectedMark.Active, _selectedPanel.Active) = (false, false);
        OnUnSelected();
    }

    protected virtual void OnSelected() { }

    protected virtual void OnUnSelected() { }
}
