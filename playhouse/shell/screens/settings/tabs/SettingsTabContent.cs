namespace Playhouse.Shell;

/// <summary>One page of a <see cref="SettingsTabController"/>; it opens at its top.</summary>
public sealed class SettingsTabContent : Component
{
    internal TitleButton _titleButton = null!;
    internal SceneObject _content = null!;

    /// <summary>Null for a page that doesn't scroll.</summary>
    internal ScrollView? _scrollRect;

    /// <summary>Null until it is first told, however the scene left its panel.</summary>
    private bool? _isActive;
    private Vector3? _initialPosition;

    protected override void OnStart() => _initialPosition = _content.Transform.LocalPosition;

    protected override void OnDisable()
    {
        if (_initialPosition is { } position)
            _content.Transform.LocalPosition = position;
    }

    public void SetState(bool active)
    {
        if (_isActive == active)
            return;
        _isActive = active;
        _content.Active = active;
        _titleButton.SetLook(active);
        _scrollRect?.VerticalShare = 1;
    }
}
